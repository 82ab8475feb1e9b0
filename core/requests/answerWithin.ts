import { within } from '../delay';

/**
 * What a request gives, which has to include reading the answer. One that takes longer is ended: Android has five requests
 * to a server under way at most, and one that was only given up would keep its place for good.
 */
export async function answerWithin<T>(ms: number, ask: (signal: AbortSignal) => Promise<T>): Promise<T> {
  const ending = new AbortController();
  const answer = await within(ms, ask(ending.signal));
  if (answer !== undefined) return answer;
  ending.abort();
  throw new Error('No answer came');
}
