import type { Reply } from '../../core/requests/types';
import type { Id } from '../../services/records';
import type { DownloadLesson } from '../downloads/records';
import type { FreeCourse, LessonPlace } from './lessons';
import type { CourseListState } from './state';

type BaseInfo = Partial<CourseListState['baseInfo']>;

// The signed-in user, the current major and subject and the platform are never part of a payload.
declare module '../../core/store/types' {
  interface Effects {
    /** Loads a lesson's knowledge points; null when it has none. */
    'courseList/getLessonKnowledge'(payload: { lessonId: Id }): Promise<Reply>;
    /** Loads the figures of the learning centre. */
    'courseList/getCourseIndexGetIndexStat'(): Promise<Reply>;
    /** Tells the server that the user enters or leaves a lesson now. */
    'courseList/courseIndexSaveRecordModels'(payload: { lesson_id: Id; type: 'enter' | 'out' }): Promise<Reply>;

    /** Gathers the lessons of all stages for the download centre. */
    'courseList/newGetDownList'(payload: { fcourseList: { stage: { lesson: DownloadLesson[] }[] } }): Promise<void>;
    /** Takes the video to play, and the lessons around it, from the free course of a stage. */
    'courseList/getPlayList'(
      payload: { fcourseList: FreeCourse; stage: number; baseInfo: BaseInfo } & LessonPlace,
    ): Promise<void>;
    /** Takes the lessons of a stage's free course for fetching. */
    'courseList/getDownList'(payload: { fcourseList: FreeCourse; stage: number; baseInfo: BaseInfo }): Promise<void>;
    'courseList/getLessonsBycourse'(payload: { courseid: Id }): Promise<Reply>;
    /** Loads the adverts of one package from an advert slot. */
    'courseList/getAdvBysoft'(payload: { ids: Id; softid: Id }): Promise<Reply>;
    'courseList/getNewCourseSelect'(): Promise<unknown>;
  }
}
