import { showToast } from '../../core/messages';
import { push } from '../../core/navigation';
import { dispatch } from '../../core/store';
import type { PublicLesson } from '../../services/publicLessons';
import type { Id } from '../../services/records';
import { type LiveLesson, roomAddress } from './liveLaunch';
import type { PublicCaller } from './publicCallers';

/** How the player names a video; the recording of a live lesson is known by its room. */
const kindOf = (classRoomId: Id | null | undefined) =>
  classRoomId
    ? { classRoomId, isLiveStatus: 1, playback: 'pd', isLive: '直播回放' }
    : { classRoomId: null, isLiveStatus: 0, playback: null, isLive: '录播课' };

function play(
  lesson: PublicLesson,
  { player }: ReturnType<PublicCaller>,
  video: { title: string; url: string },
  classroom?: Id | null,
) {
  const place = { lessonId: lesson.lesson_id, oldShiftId: null, isPublic: 1 };
  const handoutUrl = lesson.handout_url || null;
  const videoData = { ...video, id: 0 };
  dispatch(push('NewPlayer', { ...place, handoutUrl, videoData, ...kindOf(classroom), ...player }));
}

/** Plays a lesson that was never live. */
export function playRecordedPublic<Lesson extends PublicLesson>(lesson: Lesson, caller: PublicCaller<Lesson>) {
  const url = lesson.video_url;
  if (url) play(lesson, caller(lesson), { title: lesson.course_name, url });
  else showToast({ msg: '无video_url数据！' });
}

/** A public lesson for `useLiveLaunch`. */
export function publicLive<Lesson extends PublicLesson>(lesson: Lesson, caller: PublicCaller<Lesson>): LiveLesson {
  const opened = caller(lesson);
  const { classroom, query, address, room, count } = opened;
  return {
    classroom,
    address: address ?? ((liveUrl) => roomAddress(liveUrl, lesson.is_new_live, query)),
    room: {
      routeName: lesson.course_name,
      lessonId: lesson.lesson_id,
      classRoomId: classroom ?? undefined,
      teacherName: lesson.teacher_name,
      isPublic: 1,
      courseIndexName: '',
      stageName: '',
      ...room,
    },
    playReplay: (url, { course_name: title = lesson.course_name }) => play(lesson, opened, { title, url }, classroom),
    onRoom: count,
    nothingThere: '暂时没有视频源,请联系客服',
  };
}
