import { useEffect, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { aboveGlobalModal, GlobalModal } from '../../components/adverts/GlobalModal';
import { PicturePopup } from '../../components/adverts/PicturePopup';
import { ComesOver } from '../../components/ComesOver';
import { PdfDownloadTypeView } from '../../components/documents/PdfDownloadTypeView';
import { HeldRoom, HeldRooms } from '../../components/loading/HeldRoom';
import { PressArea } from '../../components/PressArea';
import { RemotePicture } from '../../components/RemotePicture';
import { ModalDropdown } from '../../components/tabHeader/ModalDropdown';
import { colors, size } from '../../components/theme';
import { UniversalBar } from '../../components/UniversalBar';
import { navigate } from '../../core/navigation';
import { routerNavigateLogin } from '../../core/pages';
import { dispatch, getState, useSelector } from '../../core/store';
import { isSignedIn } from '../../models/app/rights';
import type { SpecialCourseTopic } from '../../services/publicLessons';
import { AdvertisementStrategy } from './essentials/AdvertisementStrategy';
import { ArticleFeed } from './feed/ArticleFeed';
import { jumps } from './jumps';
import { useHomePopup } from './popup/useHomePopup';
import { SopModalView } from './SopModalView';
import { useHomeData } from './useHomeData';
import { XueHeaderSwiper } from './XueHeaderSwiper';
import { XueShortcutsInlet } from './XueShortcutsInlet';
import { XueSpecialSubjectCourse } from './XueSpecialSubjectCourse';

function openSpecialCourse(course?: SpecialCourseTopic) {
  if (!isSignedIn(getState().app)) return void routerNavigateLogin();
  if (!course) return void dispatch(navigate('SpecialCourseList'));
  dispatch(navigate('SpecialCourseDetails', { specialId: course.id, title: course.special_title }));
}

/** The home tab: what the school has for the major. */
export function XueIndex() {
  const content = useRef<ScrollViewInstance>(null);
  const barHeight = useSelector((state) => state.app.barHeight);
  const userId = useSelector((state) => state.app.user.id);
  const signedIn = useSelector((state) => isSignedIn(state.app));
  const { majorId, subjectId } = useSelector((state) => state.app.currentMajor);
  const home = useHomeData();
  const { adverts, courses, documents } = home.loaded;
  const who = `${majorId} ${userId}`;
  const [isAnnouncing, setIsAnnouncing] = useState(false);
  // The school gives its welcome once: a press on the tab asks for another only when that one is over.
  const [welcomed, setWelcomed] = useState({ who: '', presses: 0 });
  const isWelcomed = welcomed.who === who && welcomed.presses === home.presses;
  const isWelcome = signedIn && !!subjectId && !isWelcomed;
  const { popup } = home;
  const { isOpen, close } = useHomePopup(popup, isWelcome);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another major begins at the top.
  useEffect(() => content.current?.scrollTo({ y: 0, animated: false }), [majorId]);
  const followPopup: typeof jumps.popup = (advert) => {
    close();
    jumps.popup(advert);
  };
  return (
    <UniversalBar barHeight={barHeight} bgColor={colors.page}>
      <ModalDropdown
        consultation={jumps.headerService}
        IconColor={colors.text}
        originalPage="首页"
        rightServiceInfo={home.service}
      />
      <View style={styles.all}>
        <HeldRooms>
          <ScrollView
            contentContainerStyle={[styles.content, isAnnouncing && { paddingBottom: aboveGlobalModal }]}
            ref={content}
          >
            <HeldRoom loaded={adverts} name="homeBanners" usual={120}>
              {home.banners.length > 0 && (
                <XueHeaderSwiper swiperInfo={home.banners} watchDetail={(_, advert) => jumps.banner(advert)} />
              )}
            </HeldRoom>
            <HeldRoom loaded={adverts} name="homeShortcuts" usual={80}>
              {home.shortcuts.length > 0 && (
                <XueShortcutsInlet goToTopSwiper={jumps.shortcut} topSwiper={home.shortcuts} />
              )}
            </HeldRoom>
            <View style={styles.blocks}>
              <HeldRoom loaded={courses} name="specialCourses" usual={164}>
                {home.courses.length > 0 && (
                  <XueSpecialSubjectCourse
                    goToSpecialCourseListPage={openSpecialCourse}
                    specialCourseList={home.courses}
                  />
                )}
              </HeldRoom>
              <AdvertisementStrategy
                bannerInfo={home.essentialsBanner}
                fixSwiper={home.essentials}
                loaded={adverts}
                onAdvert={jumps.essential}
              />
              <HeldRoom loaded={documents} name="documents" usual={314}>
                {home.documents.length > 0 && (
                  <PdfDownloadTypeView
                    clickDownloadDetail={({ category_id: categoryId, category_name: categoryName }) =>
                      dispatch(navigate('pdfDownloadDetails', { categoryId, categoryName }))
                    }
                    downloadData={home.documents}
                  />
                )}
              </HeldRoom>
              <ArticleFeed onRetry={home.retry} presses={home.presses} />
            </View>
          </ScrollView>
        </HeldRooms>
        {home.consultation && (
          <ComesOver>
            <PressArea
              accessibilityLabel={home.consultation.title || '咨询'}
              element="首页咨询按钮"
              onPress={() => home.consultation && jumps.consultation(home.consultation)}
              style={[styles.consultation, isAnnouncing && { bottom: aboveGlobalModal }]}
            >
              <RemotePicture source={{ uri: home.consultation.img }} style={styles.consultationPicture} />
            </PressArea>
          </ComesOver>
        )}
        <GlobalModal goPop={followPopup} onShown={setIsAnnouncing} pageName="XueIndex" />
      </View>
      {isWelcome && (
        <SopModalView
          callback={() => setWelcomed({ who, presses: home.presses })}
          key={who}
          majorId={majorId}
          userId={userId}
        />
      )}
      {popup && (
        <PicturePopup
          elements={{ close: '首页弹窗关闭按钮', leadOn: '首页弹窗跳转按钮' }}
          onClose={close}
          onLeadOn={() => followPopup(popup)}
          name={popup.title}
          picture={popup.img}
          visible={isOpen}
        />
      )}
    </UniversalBar>
  );
}

const styles = StyleSheet.create({
  all: { flex: 1 },
  content: { flexGrow: 1, paddingTop: size(10), paddingBottom: size(24), gap: size(16) },
  blocks: { paddingHorizontal: size(16), gap: size(20) },
  consultation: { position: 'absolute', right: '3%', bottom: '15%' },
  consultationPicture: { width: size(64), height: size(64) },
});
