import type { Reply } from './types';

/** A reply with what is made of its data, where it has any. */
export const mapData = <T, U>(reply: Reply<T>, map: (data: T) => U | undefined): Reply<U> =>
  reply && { ...reply, data: reply.data ? map(reply.data) : undefined };
