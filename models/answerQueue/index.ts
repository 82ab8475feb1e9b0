import { calls } from './calls';
import { createAnswerQueue } from './createAnswerQueue';

export const answerQueue = createAnswerQueue(calls);
