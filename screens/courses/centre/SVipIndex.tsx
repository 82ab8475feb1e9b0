import { useEffect, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet } from 'react-native';
import { aboveGlobalModal, GlobalModal } from '../../../components/adverts/GlobalModal';
import { Label } from '../../../components/Label';
import { HeldRoom, HeldRooms } from '../../../components/loading/HeldRoom';
import { PressArea, reach } from '../../../components/PressArea';
import { SubjectFrame } from '../../../components/subjects/SubjectFrame';
import { ModalDropdown } from '../../../components/tabHeader/ModalDropdown';
import { colors, font, size } from '../../../components/theme';
import { UniversalBar } from '../../../components/UniversalBar';
import { navigate } from '../../../core/navigation';
import { dispatch, useSelector } from '../../../core/store';
import { sameId } from '../../../models/ids';
import { CourAdvertisement } from './CourAdvertisement';
import { CourseLearningCenter } from './CourseLearningCenter';
import { CourseRecord } from './CourseRecord';
import { CoursesSection } from './CoursesSection';
import { CentreWindows } from './functions/CentreWindows';
import { functionJump } from './functions/functionJump';
import { jumps } from './functions/jumps';
import { useCentreAdverts } from './functions/useCentreAdverts';
import { NewLivePublicList } from './NewLivePublicList';
import { useCentreData } from './useCentreData';
import { useContinue } from './useContinue';

/** The major that has courses alone. */
const majorWithoutFunctions = 14;

/** The learning centre: what the school has for the student's courses, and these themselves. */
export function SVipIndex() {
  const content = useRef<ScrollViewInstance>(null);
  const barHeight = useSelector((state) => state.app.barHeight);
  const { majorId } = useSelector((state) => state.app.currentMajor);
  const [isAnnouncing, setIsAnnouncing] = useState(false);
  const taskCount = useSelector((state) => state.tiku.notDoneTaskCount);
  const { loaded, notices, service, notFoundCourse } = useCentreAdverts();
  const { presses, courses, publicLessons, record, closeRecord } = useCentreData();
  const continueLesson = useContinue();
  // biome-ignore lint/correctness/useExhaustiveDependencies: another subject begins at the top.
  useEffect(() => content.current?.scrollTo({ y: 0, animated: false }), [courses.visit]);
  /** How far the last lesson's bar, and the button above it, make room for the announcement. */
  const raised = isAnnouncing ? aboveGlobalModal : 0;
  return (
    <UniversalBar barHeight={barHeight} bgColor={colors.page}>
      <ModalDropdown consultation={jumps.headerService} originalPage="课程" rightServiceInfo={service} />
      <SubjectFrame presses={presses}>
        <HeldRooms>
          <ScrollView
            contentContainerStyle={[styles.content, record && { paddingBottom: size(80) + raised }]}
            ref={content}
          >
            <HeldRoom loaded={loaded} name="notices" usual={34}>
              {notices.length > 0 && <CourAdvertisement goNoticeImg={jumps.notice} noticeData={notices} />}
            </HeldRoom>
            {!sameId(majorId, majorWithoutFunctions) && (
              <CourseLearningCenter functionJump={functionJump} notDoneTaskCount={taskCount} />
            )}
            <HeldRoom loaded={publicLessons.loaded} name="publicLessons" usual={164}>
              {publicLessons.list.length > 0 && (
                <NewLivePublicList
                  goPublicList={() => dispatch(navigate('PublicDetails', { sourcePage: 'xueIndex' }))}
                  goPublicReservation={({ lesson_id: lessonId }) =>
                    dispatch(navigate('PublicReservation', { lessonId }))
                  }
                  publicCourseList={publicLessons.list}
                />
              )}
            </HeldRoom>
            <CoursesSection courses={courses} />
            {notFoundCourse && !courses.isLoading && courses.yearList.length > 0 && (
              <PressArea
                accessibilityRole="link"
                element="课程首页-底部找不到课程按钮广告跳转"
                hitSlop={reach(size(16))}
                onPress={() => jumps.notFoundCourse(notFoundCourse)}
              >
                <Label style={styles.notFound}>
                  若找不到已购买课程，请<Label style={styles.link}>点击查看</Label>
                </Label>
              </PressArea>
            )}
          </ScrollView>
        </HeldRooms>
        {record && (
          <CourseRecord
            courseRecord={record}
            onClose={closeRecord}
            onContinue={() => {
              closeRecord();
              continueLesson(record);
            }}
            style={{ bottom: size(6) + raised }}
          />
        )}
        <GlobalModal goPop={jumps.notice} onShown={setIsAnnouncing} pageName="NewLive" />
        <CentreWindows presses={presses} raised={raised} />
      </SubjectFrame>
    </UniversalBar>
  );
}

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    paddingHorizontal: size(16),
    paddingTop: size(10),
    paddingBottom: size(24),
    gap: size(24),
  },
  notFound: { fontSize: font(12), color: colors.textFaint, textAlign: 'center' },
  link: { color: colors.brand },
});
