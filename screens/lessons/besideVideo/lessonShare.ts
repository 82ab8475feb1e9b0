import { schoolPage } from '../../../components/share/schoolPage';
import type { SharedWebPage } from '../../../components/share/share';
import { picture } from '../../../core/settings';
import { getState } from '../../../core/store';
import type { Count, Id } from '../../../services/records';

/** What a shared link says of a lesson. */
export interface SharedLesson {
  /** A lesson of a course, a public one, or one of a special course. */
  position: 'shareRecording' | 'publicClass' | 'topicCourses';
  lessonId?: Id | null;
  courseId?: Id | null;
  oldShiftId?: Id | null;
  /** The public lesson or special course that is advertised. */
  AdvCourseId?: Id | null;
  /** 1: in the live cloud. */
  isLiveStatus?: Count | null;
  /** "pd": a replay. */
  playback?: string | null;
  /** The live room. */
  classRoomId?: Id | null;
  publicClass?: string | null;
}

/** Only what there is becomes part of the link. */
function lessonPath(lesson: SharedLesson) {
  const { position, lessonId, courseId, oldShiftId, AdvCourseId, classRoomId, publicClass } = lesson;
  const isLive = lesson.isLiveStatus === 1;
  const fields = Object.entries({
    oldShiftId,
    courseId: AdvCourseId ? classRoomId : courseId,
    AdvCourseId,
    playback: isLive && lesson.playback,
    classRoomId: isLive && classRoomId,
    isLive: isLive && 1,
    publicClass,
  }).flatMap(([name, value]) => (value ? `&${name}=${value}` : []));
  const { majorId } = getState().app.currentMajor;
  const known = `lessonId=${lessonId}&position=${position}&majorId=${majorId}&isSyncMajor=true`;
  return `/course/course-light-weight-video-play/course-light-weight-video-play?${known}${fields.join('')}`;
}

/** The page under which a lesson is shared. */
export const lessonShare = (name: string | undefined, lesson: SharedLesson): SharedWebPage => ({
  title: name ?? '',
  description: '好友邀请你观看这节高质量财会课程，赶紧点击播放吧！',
  thumbnail: picture('/rn/app/course/lessonShare.png'),
  url: schoolPage(lessonPath(lesson)),
});
