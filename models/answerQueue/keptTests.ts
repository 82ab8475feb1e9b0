import type { Reply } from '../../core/requests';
import type { Id } from '../../services/records';
import { currentStudent } from '../app/currentStudent';
import { sameId } from '../ids';
import { answerQueue } from '.';

type TestCall = 'ChapterTestSave' | 'everyDayTestSave' | 'homeWorkerTestSave' | 'viewExamStageSave' | PaperCall;
type PaperCall = 'ExamSave' | 'wanExamSave';

type Ids = Record<string, Id | null | undefined>;

const newest = (tests: object[], ids: Ids) =>
  (tests as Record<string, Id | undefined>[]).findLast((test) =>
    Object.entries(ids).every(([name, id]) => sameId(test[name], id)),
  );

/**
 * The newest test that was handed in by a call, waits on the phone and has these ids. The school doesn't know it: it would
 * show it as unanswered.
 */
export const findKept = (call: TestCall, ids: Ids) => newest(answerQueue.waitingBy(call), ids);

/**
 * The same, also where the school has it. For what offers tests: it may have been loaded before that, and would offer the
 * test anew.
 */
export const findHandedIn = (call: TestCall, ids: Ids) =>
  newest([...answerQueue.takenBy(call), ...answerQueue.waitingBy(call)], ids);

const paperIds = (paper: Id | undefined) => ({ paper_id: paper });
export const findKeptPaper = (paper: Id | undefined) => findKept('ExamSave', paperIds(paper));
export const findHandedInPaper = (paper: Id | undefined) => findHandedIn('ExamSave', paperIds(paper));

/** All subjects take a league's paper under the same id. */
const leagueIds = (paper: Id | undefined) => ({ paper_id: paper, subject_id: currentStudent().subjectId });
export const findKeptLeague = (paper: Id | undefined) => findKept('wanExamSave', leagueIds(paper));
export const findHandedInLeague = (paper: Id | undefined) => findHandedIn('wanExamSave', leagueIds(paper));

/** Asks for a test's report, unless the test is still kept on the phone. */
export const unlessKept = async <T>(isKept: boolean, ask: () => Promise<Reply<T>>): Promise<Reply<T | 'kept'>> =>
  isKept ? { ret: 200, data: 'kept' } : ask();
