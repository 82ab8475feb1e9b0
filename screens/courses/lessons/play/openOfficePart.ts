import type { LessonListParams } from '../params';
import type { Lesson } from '../records';

/** The parts of an office lesson: texts, spreadsheets, slides. */
export type OfficePart = 0 | 1 | 2;

/** Plays one part of an office lesson. */
export function openOfficePart(_lesson: Lesson, _part: OfficePart, _listparams: LessonListParams) {}
