import type { Id } from '../../../services/records';

/**
 * What is practised: a section ("2"), a chapter ("3"), reciting a chapter ("5"), the subject's often-wrong questions
 * ("7"), a study task, a confusion point of the special practice, a weak chapter of the intelligent atlas.
 */
export type PracticeType = '2' | '3' | '5' | '7' | 'task' | 'specialPracticeList' | 'intelligentAtlas';

export interface PracticeParams {
  typeid: PracticeType;
  /** As analytics calls it: the chapter's name or the kind of practice. */
  examName: string;
  /** The section, confusion point or chapter that the title names; may be empty. */
  chapterName: string;
  chapterid: Id;
  sectionid?: Id;
  /** A confusion point and its section. */
  sectionId?: Id;
  pointId?: Id;
  taskId?: Id;
}
