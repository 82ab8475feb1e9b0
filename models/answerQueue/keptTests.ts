import type { Reply } from '../../core/requests';
import type { Id } from '../../services/records';
import { currentStudent } from '../app/currentStudent';
import { sameId } from '../ids';
import { answerQueue } from '.';

type TestCall = 'ChapterTestSave' | 'everyDayTestSave' | 'homeWorkerTestSave' | 'viewExamStageSave' | PaperCall;
type PaperCall = 'ExamSave' | 'wanExamSave';

/**
 * The newest test that was handed in by a call, waits on the phone and has these ids. The school doesn't know it: it would
 * offer the test anew, or show it as unanswered.
 */
export const findKept = (call: TestCall, ids: Record<string, Id | null | undefined>) =>
  (answerQueue.waitingBy(call) as Record<string, Id | undefined>[]).findLast((test) =>
    Object.entries(ids).every(([name, id]) => sameId(test[name], id)),
  );

export const findKeptPaper = (paper: Id | undefined) => findKept('ExamSave', { paper_id: paper });

/** All subjects take a league's paper under the same id. */
export const findKeptLeague = (paper: Id | undefined) =>
  findKept('wanExamSave', { paper_id: paper, subject_id: currentStudent().subjectId });

/** Asks for a test's report, unless the test is still kept on the phone. */
export const unlessKept = async <T>(isKept: boolean, ask: () => Promise<Reply<T>>): Promise<Reply<T | 'kept'>> =>
  isKept ? { ret: 200, data: 'kept' } : ask();
