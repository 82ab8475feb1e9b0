import { succeeded } from '../../../core/requests/succeeded';
import type { Reply } from '../../../core/requests/types';
import type { TestSummary } from '../../../services/questions';
import type { Count } from '../../../services/records';

/** Whether the school has deleted a test: it can refuse that beside a good `ret`. */
export const isTestDeleted = (reply: Reply<{ result?: Count }>) => succeeded(reply) && Number(reply.data?.result) >= 0;

/** The accuracy of a chapter test in per cent, to two decimals; 0 where it cannot be reckoned. */
export function accuracy({ test_value, test_count }: TestSummary) {
  const [right, questions] = [Number(test_value), Number(test_count)];
  return right && questions ? Math.round((right / questions) * 10_000) / 100 : 0;
}

/** The tests as the list shows them, with their accuracy. */
export const withAccuracy = (tests: TestSummary[]) =>
  tests.map((test) => ({ ...test, chaptertest_ans: accuracy(test) }));
