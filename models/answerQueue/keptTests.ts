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
 * The same, also where the school has taken it since a list was loaded (`asOf` of `Loaded`): the list would offer the test
 * anew. What a list says of the tests before it holds, for instance that the student has deleted one.
 */
export const findHandedIn = (call: TestCall, ids: Ids, asOf: number | undefined) =>
  newest([...answerQueue.takenBy(call, asOf), ...answerQueue.waitingBy(call)], ids);

const paperIds = (paper: Id | undefined) => ({ paper_id: paper });
export const findKeptPaper = (paper: Id | undefined) => findKept('ExamSave', paperIds(paper));
export const findHandedInPaper = (paper: Id | undefined, asOf: number | undefined) =>
  findHandedIn('ExamSave', paperIds(paper), asOf);

/** All subjects take a league's paper under the same id. */
const leagueIds = (paper: Id | undefined) => ({ paper_id: paper, subject_id: currentStudent().subjectId });
export const findKeptLeague = (paper: Id | undefined) => findKept('wanExamSave', leagueIds(paper));
export const findHandedInLeague = (paper: Id | undefined, asOf: number | undefined) =>
  findHandedIn('wanExamSave', leagueIds(paper), asOf);

/** Asks for a test's report, unless the test is still kept on the phone. */
export const unlessKept = async <T>(isKept: boolean, ask: () => Promise<Reply<T>>): Promise<Reply<T | 'kept'>> =>
  isKept ? { ret: 200, data: 'kept' } : ask();
