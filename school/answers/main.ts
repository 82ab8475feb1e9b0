/*
 * Answers with the fixed list of teachers and with no public courses.
 */
import type { Answers } from '../asked.ts';
import { teachers } from '../data/teachers.ts';

export const main: Answers = {
  '/?service=Teacher.GetTeachers': () => teachers,
  '/?service=course.getPublicCourse': () => [],
};
