import type { Message } from '../../../services/messages';
import type { Id } from '../../../services/records';

/** A kind of messages, and the header's title. */
export interface MessageListParams {
  id: Id;
  title: string;
}

export interface MessageParams {
  data: Message;
  title: string;
}
