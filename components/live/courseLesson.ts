import type { CourseLesson } from '../../services/lessons';

export type { CourseLesson } from '../../services/lessons';

/** Others are live, at their time. */
export const isRecorded = ({ ishuantuo }: Pick<CourseLesson, 'ishuantuo'>) => String(ishuantuo) === '0';
