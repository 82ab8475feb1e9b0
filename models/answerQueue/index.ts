import { calls } from './calls';
import { createAnswerQueue } from './createAnswerQueue';

export type { OnWait, WaitingTest } from './createAnswerQueue';
export { type HandInReply, keptMessage, tellHandIn, unsureMessage } from './tellHandIn';

export const answerQueue = createAnswerQueue(calls);
