import type { Envelope, Reply } from '../core/requests/types';

/** For the calls that count only the number 200 as a success, not its text. */
export const strictlySucceeded = <T>(reply: Reply<T>): reply is Envelope<T> & { ret: 200 } => reply?.ret === 200;

/** The data of a reply when it is a list with entries. */
export const entries = <T>(data: T[] | null | undefined | ''): T[] | null =>
  Array.isArray(data) && data.length > 0 ? data : null;

/** Whether there is a record where one is expected: the servers send an empty list in place of none. */
export const isRecord = <T>(data: T | null | undefined | '' | false): data is T =>
  Boolean(data) && !(Array.isArray(data) && data.length === 0);
