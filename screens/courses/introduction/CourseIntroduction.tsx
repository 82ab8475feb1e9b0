import { useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GradientButton } from '../../../components/buttons';
import { question } from '../../../components/richText/filters';
import { RichText } from '../../../components/richText/RichText';
import { StackHeader } from '../../../components/shell/StackHeader';
import { colors, font, size } from '../../../components/theme';
import { back, replace, useBackButton, useParams } from '../../../core/navigation';
import { pageTitle } from '../../../core/pages';
import { dispatch } from '../../../core/store';
import { isGranted } from '../../../models/app/rights';
import { os } from '../../../platform/os';
import { InlineVideo } from '../../../player/InlineVideo';
import { noteShown } from './shown';

const inset = size(16);

/** 课程详情: what a course is about, in a video and a text. */
export function CourseIntroduction() {
  const { courseId, desc, video, isShowPopFlag, lessonParams } = useParams<'CourseIntroduction'>();
  const { bottom } = useSafeAreaInsets();
  const content = useRef<ScrollViewInstance>(null);
  const [isFull, setFull] = useState(false);
  const isFirstTime = isGranted(isShowPopFlag);

  function showFull(next: boolean) {
    content.current?.scrollTo({ y: 0, animated: false });
    setFull(next);
  }
  function leave() {
    if (isFirstTime) noteShown(courseId);
    dispatch(back());
  }
  function study() {
    if (isFirstTime) noteShown(courseId);
    if (lessonParams) dispatch(replace('Livelist', { ...lessonParams, sensorsdataparams: pageTitle('课程列表') }));
  }
  useBackButton(() => {
    if (isFull) return false;
    leave();
  });

  return (
    <View style={styles.page}>
      {!isFull && <StackHeader backColor="#777777" onBack={leave} title="课程详情" />}
      <ScrollView contentContainerStyle={!isFull && styles.content} ref={content} scrollEnabled={!isFull}>
        {video ? <InlineVideo onFullScreen={showFull} style={styles.video} url={video} /> : null}
        {desc && !isFull ? (
          <View style={styles.text}>
            <RichText
              color={colors.text}
              fontSize={font(12)}
              html={desc}
              look={question}
              room={(window) => window - 2 * inset}
            />
          </View>
        ) : null}
      </ScrollView>
      {isFirstTime && lessonParams && !isFull && (
        <View style={[styles.foot, { paddingBottom: bottom }]}>
          <GradientButton
            btnText="立即学习"
            customBtnStyle={styles.button}
            customTextStyle={styles.buttonText}
            onClickBtn={study}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingBottom: size(24) },
  video: { height: size(os === 'ios' ? 281 : 260), marginTop: size(35), borderRadius: os === 'ios' ? 0 : size(8) },
  text: { paddingHorizontal: inset, paddingTop: size(16) },
  foot: { backgroundColor: colors.card, alignItems: 'center' },
  button: { width: size(311), height: size(42), marginVertical: size(9) },
  buttonText: { fontSize: font(16) },
});
