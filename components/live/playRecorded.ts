import { push } from '../../core/navigation';
import { dispatch } from '../../core/store';
import type { Caller } from './callers';
import type { CourseLesson } from './courseLesson';

/** What the player is told of every lesson of a course. */
export const playerParams = (lesson: CourseLesson, video: { title: string; url: string }) => ({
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
