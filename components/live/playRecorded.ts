import { push } from '../../core/navigation';
import { dispatch } from '../../core/store';
import type { Caller } from './callers';
import type { CourseLesson } from './courseLesson';
import { type LiveLesson, nothingToPlay, roomAddress } from './liveLaunch';

/** What the player is told of every lesson of a course. */
const playerParams = (lesson: CourseLesson, video: { title: string; url: string }) => ({
  isPublic: 0,
  courseType: '常规课程',
  lessonId: lesson.id,
  handoutUrl: lesson.handout_url,
  showPopup: lesson.show_popup,
  showQuePopup: lesson.show_que_popup,
  teacherId: lesson.real_teacher_id,
  teacherName: lesson.teacher_name,
  videoData: { ...video, playTime: String(lesson.play_time || 0), id: Number(lesson.id) },
});

/** Plays a lesson that was never live; nothing happens where its video is missing. */
export function playRecorded(lesson: CourseLesson, caller: Caller) {
  const url = lesson.video_url;
  if (!url) return;
  const recorded = { isLive: '录播课', isLiveStatus: 0, videoType: '录播课' };
  const params = playerParams(lesson, { title: lesson.lesson_name, url });
  dispatch(push('VideoPlayer', { ...params, ...recorded, ...caller.recorded }));
}

/** A lesson of a course for `useLiveLaunch`. */
export const courseLive = (lesson: CourseLesson, { room, replay }: Caller): LiveLesson => ({
  classroom: lesson.classroom_id,
  address: (liveUrl) =>
    roomAddress(liveUrl, lesson.is_new_live, {
      is_public: 0,
      lesson_id: lesson.id,
      course_id: room.courseId,
      shift_id: room.oldShiftId,
    }),
  room: {
    routeName: lesson.lesson_name,
    lessonId: lesson.id,
    classRoomId: lesson.classroom_id,
    teacherName: lesson.teacher_name,
    showPopup: lesson.show_popup,
    courseType: '常规课程',
    isPublic: 0,
    ...room,
  },
  playReplay(url, { lesson_name }, videoType) {
    const recording = {
      isLive: '直播回放',
      isLiveStatus: 1,
      playback: 'pd',
      classRoomId: lesson.classroom_id,
      videoType,
    };
    const params = playerParams(lesson, { title: lesson_name ?? lesson.lesson_name, url });
    dispatch(push('VideoPlayer', { ...params, ...recording, ...replay }));
  },
  nothingThere: nothingToPlay,
});
