import type { Reply } from '../../core/requests';
import { isVisitor } from '../app/rights';
import { calls } from './calls';
import { createAnswerQueue } from './createAnswerQueue';
import { layOver, type Place } from './marks';

export type { OnWait, WaitingTest } from './handIns';
export type { Place } from './marks';
export { type HandInReply, keptMessage, tellHandIn, unsureMessage } from './tellHandIn';

export const answerQueue = createAnswerQueue(calls);

/**
 * Asks the school for questions. What waits on the phone counts: stars and tags everywhere, answers at the place that is
 * named. Without one the questions begin anew, or are those of a test. Each keeps with whom it was loaded (`studentOf`).
 */
export async function askForQuestions<T>(ask: () => Promise<Reply<T>>, at?: Place): Promise<Reply<T>> {
  const { reply, given, user } = await answerQueue.askWithGiven(ask);
  return reply && { ...reply, data: layOver(reply.data, given, at, isVisitor(user) ? undefined : user.id) };
}
