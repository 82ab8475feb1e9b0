import type { Reply } from '../../core/requests';
import type { Id } from '../../services/records';

export interface Call<Fields> {
  send(fields: Fields): Promise<Reply>;
  /** The field that names what is answered. */
  about: string;
  /** The answer to a question; a whole test; or what stands beside answers: a star, a place in a lesson. */
  kind: 'answer' | 'test' | 'mark';
  /** Shared by calls that are about the same things: their answers keep their order among one another. */
  subject?: string;
  /** Whether what waits needn't go out any more once there is a newer one about the same. Without it, each does. */
  isOutdated?(waiting: Fields, newer: Fields): boolean;
}

/**
 * What a student has given. Data alone: it is kept on the phone, and may be sent by a later run of the client. No page shows
 * it, and the queue knows it by itself: what is noted of it on its way is written into it.
 */
export interface Entry {
  call: string;
  /** All that is sent; `user_id` tells whose answer it is. */
  fields: { user_id?: Id } & Record<string, unknown>;
  /** A test that went out and got no answer: the school may have it. */
  mayBeThere?: boolean;
  /** How often the school has failed at it, others having got through in between, and when last. */
  failures?: { count: number; time: number };
}
