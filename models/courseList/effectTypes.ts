import type { Reply } from '../../core/requests/types';
import type { Id } from '../app/records';
import type { BaseInfo, FreeCourse, StagedCourse } from './lessons';

// The signed-in user, the current major and subject and the platform are never part of a payload.
declare module '../../core/store/types' {
  interface Effects {
    /** Loads the lessons of a course stage into `newCourseLessonList`. */
    'courseList/newGetCourseLessonList'(payload: { course_id: Id; stage_id: Id }): Promise<Reply>;
    /** Loads a lesson's knowledge points; null when it has none. */
    'courseList/getLessonKnowledge'(payload: { lessonId: Id }): Promise<Reply>;
    /** Loads the figures of the learning centre. */
    'courseList/getCourseIndexGetIndexStat'(): Promise<Reply>;
    /** Tells the server that the user enters or leaves a lesson now. */
    'courseList/courseIndexSaveRecordModels'(payload: { lesson_id: Id; type: 'enter' | 'out' }): Promise<Reply>;

    /** Gathers the lessons of all stages for the download centre. */
    'courseList/newGetDownList'(payload: { fcourseList: StagedCourse }): Promise<void>;
    /** Sets the video to play from a free course: lesson `cindex` of chapter `findex`, or lesson `index`. */
    'courseList/getPlayList'(
      payload: { fcourseList: FreeCourse; stage: number; baseInfo: Partial<BaseInfo> } & (
        | { ischapter: true; findex: number; cindex: number }
        | { ischapter: false; index: number }
      ),
    ): Promise<void>;
    'courseList/getDownList'(payload: {
      fcourseList: FreeCourse;
      stage: number;
      baseInfo: Partial<BaseInfo>;
    }): Promise<void>;
    'courseList/getLessonsBycourse'(payload: { courseid: Id }): Promise<Reply>;
    /** The adverts of one package in an advert slot. */
    'courseList/getAdvBysoft'(payload: { ids: Id; softid: Id }): Promise<void>;
    'courseList/getNewCourseSelect'(): Promise<unknown>;
  }
}
