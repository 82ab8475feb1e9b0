import { rnSensorsAnalytics } from '../../../../core/analytics';
import { getState } from '../../../../core/store';
import type { VideoPlayerParams } from '../params';

type Properties = Parameters<typeof rnSensorsAnalytics>[1];

/** What analytics is told of a course's lesson. */
export interface TrackedLesson
  extends Pick<
    VideoPlayerParams,
    'lessonId' | 'softName' | 'shiftId' | 'courseIndexId' | 'courseIndexName' | 'stageName'
  > {
  videoData: { title: string };
}

/** Tells analytics what a student did in a lesson of a course; own properties go before those of the lesson. */
export function trackLesson(event: string, lesson: TrackedLesson, own?: Properties) {
  const { majorName, subjectName } = getState().app.currentMajor;
  rnSensorsAnalytics(event, {
    major_name: majorName,
    subject_name: subjectName,
    soft_id: lesson.shiftId,
    soft_name: lesson.softName,
    course_id: lesson.courseIndexId,
    course_name: lesson.courseIndexName,
    stage_name: lesson.stageName,
    lesson_id: lesson.lessonId,
    lesson_name: lesson.videoData.title,
    ...own,
  });
}
