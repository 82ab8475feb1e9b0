import { calls } from './calls';
import { createAnswerQueue } from './createAnswerQueue';

export { tellHandIn } from './tellHandIn';

export const answerQueue = createAnswerQueue(calls);
