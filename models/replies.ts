import type { Envelope, Reply } from '../core/requests/types';

/** For the calls that count only the number 200 as a success, not its text. */
export const strictlySucceeded = <T>(reply: Reply<T>): reply is Envelope<T> & { ret: 200 } => reply?.ret === 200;
