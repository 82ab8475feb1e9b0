import type { IconName } from '../../iconNames';
import type { AnsCardProps } from '../card/AnsCard';
import type { Question, QuestionSet } from '../rules';
import type { SetupType } from '../settings/practiceSetup';

/** How one answering screen differs from another. */
export interface AnsweringWay {
  /** Whose automatic switches it obeys and offers. */
  setupType: SetupType;
  /** How long a question stays once the next one is to come by itself, in ms. */
  nextDelay: 100 | 500;
  /** What says how a question is answered. */
  kindFrom: 'question' | 'group';
  /** The options show the right letters in place of the student's, for learning them; mistakes take no tags then. */
  showsRight?: boolean;
  /** What cannot be answered: only the options, or written answers too. */
  locked?: 'options' | 'all';
  /** Whether each question remembers that its analysis is open, or the screen does for all. Without it there is none. */
  analysis?: 'question' | 'screen';
  /** The analysis button opens it only where there is something to read, and says so where there is not. */
  looksForAnalysis?: boolean;
  /** A tap on a multiple choice closes its analysis. */
  multipleHidesAnalysis?: boolean;
  /** Under which kind of set the notes are kept; the set itself where it is not the one that was loaded. */
  notes?: { setType: 'chapter' | 'exam'; setOf?(question: Question, set: QuestionSet): QuestionSet };
  /** The student gives written answers points instead of judging them; tells why he cannot yet. */
  whyNotScored?(question: Question): string | undefined;
  /** Written answers take no photos, whatever the major. */
  withoutPhotos?: boolean;
  /** Said to who judges a written answer before giving one. */
  unanswered?: string;
  /** Said at the first and at the last question. */
  ends?: readonly [first: string, last: string];
  card?: Pick<AnsCardProps, 'hasRules' | 'hasToggle' | 'isFlat' | 'startsMarked' | 'withoutPoints'>;
  /** The header's background by day and by night. */
  header?: readonly [day: string, night: string];
  setupIcon?: IconName;
  /** The page's background by night. */
  nightPage?: string;
}

/** The code of how a question is answered on a screen. */
export const kindCode = ({ kindFrom }: AnsweringWay, question: Question) =>
  kindFrom === 'group' ? question.group.testtype : question.test_type;
