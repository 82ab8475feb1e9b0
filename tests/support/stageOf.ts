import type { LessonListParams } from '../../screens/courses/lessons/params.ts';

/** The list of a stage, as the learning centre opens it. */
export const stageOf = (course: number, stageid: number, stageName: string): LessonListParams => ({
  courseIndexId: course,
  courseIndexName: '中级会计实务VIP全程班',
  lastCourseId: course,
  softName: '会计中级VIP全程班',
  softId: 301,
  shiftid: course + 10,
  courseid: course + 10,
  headName: '精讲班',
  stageid,
  stageName,
  oldShiftId: 90_010 + course,
  isLive: 1,
  xkID: '',
  istype: 1,
  isCourseType: '常规课程',
});
