/*
 * Merges the course server's answers into one table from request path to handler. The order of the
 * spreads matters: if two tables define the same path, the one spread later answers it.
 */
import type { Answers } from '../asked.ts';
import { helperVideos } from '../data/helperVideos.ts';
import { evaluations } from './evaluations.ts';
import { learningCentre } from './learningCentre.ts';
import { lessonKnowledge } from './lessonPages.ts';
import { liveRooms } from './liveRooms.ts';
import { teacherBlessings } from './teacherPages.ts';
import { timetablesFor } from './timetables.ts';

export const course: Answers = {
  '/app/v4/getHelper': (asked) => helperVideos[asked.number('major_id')] ?? [],
  '/app/adjust/getTimeTable': timetablesFor,
  ...learningCentre,
  ...evaluations,
  ...liveRooms,
  ...lessonKnowledge,
  ...teacherBlessings,
};
