/*
 * Loads one public lesson and puts its page together: picture with countdown, tabs and foot. The
 * play button and the foot's button both go through `press`, which checks for a signed-in student
 * and then calls `act`. A reservation made or cancelled here is laid over the loaded lesson, so
 * the page changes without loading again. Header, countdown, tabs and foot all draw from that
 * merged lesson.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { IconFont } from '../../../../components/IconFont';
import { lessonPageAsCaller } from '../../../../components/live/publicCallers';
import { type LessonAction, lessonAction } from '../../../../components/live/publicLesson';
import { usePublicLesson } from '../../../../components/live/usePublicLesson';
import { FailedPage } from '../../../../components/loading/FailedPage';
import { useLoaded } from '../../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../../components/loading/WhenLoaded';
import { PressArea } from '../../../../components/PressArea';
import { askToSignIn } from '../../../../components/prompts';
import { shareMiniProgramPage } from '../../../../components/share/shareMiniProgramPage';
import { StackHeader } from '../../../../components/shell/StackHeader';
import { colors, size } from '../../../../components/theme';
import { useParams } from '../../../../core/navigation';
import { picture } from '../../../../core/settings';
import { getState, useSelector } from '../../../../core/store';
import { clientId } from '../../../../models/app/clientId';
import { isSignedIn } from '../../../../models/app/rights';
import { getPublicCourseDetail, postSaveRecord, type WholeLesson } from '../../../../services/publicLessons';
import { LessonFoot } from './LessonFoot';
import { LessonTabs } from './LessonTabs';
import { PublicCountdown } from './PublicCountdown';

/**
 * Stands in as the thumbnail for a lesson without a picture of its own, and is the web address of
 * every share.
 */
const sharePicture = picture('/rn/app/course/publicLessonShare.png');

/** In the school's mini program whoever opens it finds the lesson in its major. */
const share = ({ lesson_id, name, share_image }: WholeLesson) =>
  shareMiniProgramPage({
    page: `/home/home-pubic-course-adv/home-pubic-course-adv?lessonId=${lesson_id}&majorId=${getState().app.currentMajor.majorId}&isSyncMajor=true`,
    title: name || 'Tarvel',
    thumbnail: share_image || sharePicture,
    webpageUrl: sharePicture,
  });

/** The school counts who has watched; nobody waits for it. */
const saveWatch = ({ lesson_id }: WholeLesson) =>
  void postSaveRecord({ lesson_id, user_id: getState().app.user.id }).catch(console.log);

/** A public lesson, which can be reserved, and watched live or later. */
export function PublicReservation() {
  const { lessonId } = useParams<'PublicReservation'>();
  const userId = useSelector((state) => state.app.user.id);
  const loaded = useLoaded(() => getPublicCourseDetail({ lessonId, userId, clientId: clientId() }), [lessonId, userId]);
  /** What the student has changed of the lesson as it was loaded. */
  const [changed, setChanged] = useState<{ of: unknown; subscribe_status: 1 | 2 }>();
  // The lesson exactly as loaded. This object also serves to tell one loading from the next.
  const held = loaded.data?.lesson;
  // The student's change counts while `held` is the very object it was made on. After a reload or
  // for another lesson the object differs, so an old change drops out by itself and the loaded
  // status holds again. Before anything is loaded the result is undefined.
  const lesson = held && { ...held, ...(changed?.of === held && { subscribe_status: changed.subscribe_status }) };

  const { act, window } = usePublicLesson<WholeLesson>(lessonPageAsCaller, {
    // 1 stands for reserved, the value that the day lists compare with too. `held` is stored along
    // with it, not the merged `lesson`, which is a new object at each drawing and would never
    // match.
    onChange: (_, isReserved) => setChanged({ of: held, subscribe_status: isReserved ? 1 : 2 }),
    isCounted: true,
    onAnswer: saveWatch,
  });
  // A replay plays without signing in; every other action needs it. The state is read at the tap,
  // not at the last drawing.
  const press = (action: LessonAction, shown: WholeLesson) =>
    action === 'play' || isSignedIn(getState().app) ? act(action, shown) : askToSignIn();

  // The share button needs the lesson and is missing until it is there. `WhenLoaded` gets the
  // merged lesson in place of the loaded data, or else a new reservation wouldn't show. The play
  // button works out its action at the tap with the current time. `window` comes from
  // `usePublicLesson` and stands outside `WhenLoaded`, so it doesn't depend on what that shows.
  return (
    <>
      <StackHeader
        right={
          lesson && (
            <PressArea accessibilityLabel="分享" hitSlop={12} leadsOut onPress={() => void share(lesson)}>
              <IconFont color={colors.text} name="fenxiang2" size={18} />
            </PressArea>
          )
        }
        title={lesson?.name}
      />
      <WhenLoaded empty={<FailedPage onRetry={loaded.reload} />} loaded={{ ...loaded, data: lesson }}>
        {(shown) => (
          <View style={styles.page}>
            <View style={styles.cover}>
              <Image
                source={{ uri: shown.video_coverss || picture('/rn/app/course/publicLessonCover.png') }}
                style={StyleSheet.absoluteFill}
              />
              <PublicCountdown
                lesson={shown}
                playBtnClick={() => press(lessonAction(shown, Date.now(), 'reserve'), shown)}
              />
            </View>
            <LessonTabs lesson={shown} />
            <LessonFoot lesson={shown} onAct={(action) => press(action, shown)} />
          </View>
        )}
      </WhenLoaded>
      {window}
    </>
  );
}

/**
 * The cover has a fixed height because its picture and countdown are laid out absolutely and give
 * it none; its colour shows until the picture is there.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  cover: { height: size(230), backgroundColor: colors.brandSoft },
});
