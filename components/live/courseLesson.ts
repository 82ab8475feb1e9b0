import type { CourseLesson } from '../../services/course';

export type { CourseLesson } from '../../services/course';

/** Others are live, at their time. */
export const isRecorded = ({ ishuantuo }: Pick<CourseLesson, 'ishuantuo'>) => String(ishuantuo) === '0';
