import { filterDataisNull } from '../../core/checks';
import { hidePhone } from '../../core/hidePhone';
import { showToast } from '../../core/messages';
import { push, useFrontCheck } from '../../core/navigation';
import type { Reply } from '../../core/requests/types';
import { dispatch, getState } from '../../core/store';
import { clientId } from '../../models/app/clientId';
import { newUserRights, powerId } from '../../models/app/rights';
import { sameId } from '../../models/ids';
import { getPublicLiveCloudUserAccess, type LiveCloudAccess } from '../../services/course';
import type { Id } from '../../services/records';
import type { OnFailure } from '../loading/useLoaded';
import { useSubmission } from '../useSubmission';
import type { Caller } from './callers';
import type { CourseLesson } from './courseLesson';
import type { LivePart } from './liveTime';
import { playerParams } from './playRecorded';

/** Asks the live cloud to let the user into a room, or to its recording. */
export function askForAccess(room: Id | undefined, part: LivePart) {
  const { id = '', user_nicename, user_phone, image_icon } = getState().app.user;
  return getPublicLiveCloudUserAccess({
    id,
    nickname: user_nicename || hidePhone(user_phone),
    role: 'user',
    course_id: room,
    avatar: image_icon,
    ...(part === '回放课' && { playback: 'pd' }),
  });
}

/** The new live service wants to know who comes, and to what. */
function roomAddress(liveUrl: string, { id, is_new_live }: CourseLesson, { courseId, oldShiftId }: Caller['room']) {
  if (!sameId(Number(is_new_live), 1)) return `${liveUrl}&app=2`;
  const { app } = getState();
  const query = {
    user_id: app.user.id,
    major_id: app.currentMajor.majorId,
    is_public: 0,
    lesson_id: id,
    course_id: courseId,
    shift_id: oldShiftId,
    client_id: clientId(),
    power_id: powerId(newUserRights(app)),
  };
  return (
    liveUrl +
    Object.entries(query)
      .map(([name, value]) => `&${name}=${value}`)
      .join('')
  );
}

function openRoom(liveUrl: string, lesson: CourseLesson, part: LivePart, { routerName, list, room }: Caller) {
  const isReplay = part === '回放课';
  const payload = {
    type: 'course',
    path: roomAddress(liveUrl, lesson, room),
    routeName: lesson.lesson_name,
    lessonId: lesson.id,
    classRoomId: lesson.classroom_id,
    teacherName: lesson.teacher_name,
    showPopup: lesson.show_popup,
    courseType: '常规课程',
    videoType: part,
    isPublic: 0,
    isLive: !isReplay,
    isLiveStatus: 1,
    playback: isReplay ? 'pd' : null,
    isNewLive: filterDataisNull(lesson.is_new_live) ? lesson.is_new_live : '0',
    ...room,
  };
  dispatch({ type: 'app/updateState', payload: { coursePlayData: { list, routerName, payload } } });
  dispatch(push('LiveWebview', payload));
}

function openReplay(video: { title: string; url: string }, lesson: CourseLesson, part: LivePart, caller: Caller) {
  const replay = {
    isLive: '直播回放',
    isLiveStatus: 1,
    playback: 'pd',
    classRoomId: lesson.classroom_id,
    videoType: part,
  };
  dispatch(push('VideoPlayer', { ...playerParams(lesson, video), ...replay, ...caller.replay }));
}

const nothingToPlay = '暂无法播放,请联系客服';
const tellNothing = () => showToast({ msg: nothingToPlay });

/** Whatever the live cloud has decides: a recording is played, else the room opens. */
function open(access: LiveCloudAccess | undefined, lesson: CourseLesson, part: LivePart, caller: Caller) {
  const { video_url, liveUrl, lesson_name } = access ?? {};
  if (video_url) openReplay({ title: lesson_name ?? lesson.lesson_name, url: video_url }, lesson, part, caller);
  else if (liveUrl) openRoom(liveUrl, lesson, part, caller);
  else tellNothing();
}

interface Outcome {
  /** The live cloud has answered. */
  onAnswer?: () => void;
  onFailure?: OnFailure;
}

/**
 * Takes the student into a live lesson of a course, or to its recording. Until the live cloud has answered, another
 * lesson is not entered, and who has left the page by then stays where they are and hears nothing of a failure.
 */
export function useLiveLaunch() {
  const { isSending, submit } = useSubmission();
  const isInFront = useFrontCheck();
  const enter = (lesson: CourseLesson, part: LivePart, caller: Caller, { onAnswer, onFailure }: Outcome = {}) =>
    void submit(() => askForAccess(lesson.classroom_id, part), {
      isDone: (reply: Reply<LiveCloudAccess>) => !!reply?.data,
      onDone: onAnswer,
      leadOn: (access) => open(access, lesson, part, caller),
      onFailure(reply, error) {
        if (isInFront()) (onFailure ?? tellNothing)(reply, error);
      },
    });
  return { isEntering: isSending, enter };
}
