import { lessonListAsCaller } from '../../../../components/live/callers';
import { playRecorded } from '../../../../components/live/playRecorded';
import type { Lesson } from '../../../../services/lessons';
import type { LessonListParams } from '../params';

/** The parts of an office lesson: texts, spreadsheets, slides. */
export type OfficePart = 0 | 1 | 2;

const videos = ['video_url', 'courseware_url', 'handout_url'] as const;

/** Plays one part of an office lesson; nothing happens where it is missing. */
export function openOfficePart(lesson: Lesson, part: OfficePart, listparams: LessonListParams) {
  const caller = lessonListAsCaller(listparams);
  playRecorded(
    { ...lesson, video_url: lesson[videos[part]], show_que_popup: undefined },
    { ...caller, recorded: { ...caller.recorded, courseId: listparams.courseid, part } },
  );
}
