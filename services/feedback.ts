import { adverRequest } from '../core/requests';
import type { Shape } from '../core/requests/shape';
import { post } from './build';
import type { Count, Id } from './records';

/** What a student can complain about; an `id` of 0 stands for no choice. */
export interface FeedbackType {
  id: Id;
  name: string;
}

/** What a student wrote, with the school's reply. Pictures are joined by ",". */
export interface FeedbackItem {
  id: Id;
  /** The message that brings the reply. */
  msg_id: Id;
  content: string;
  type_name?: string | null;
  img: string;
  add_date: string;
  /** 0 in progress, 1 replied. */
  status: Count;
  /** 0 while the reply is unread. */
  is_read: Count;
  replyinfo?: string | null;
  res_img: string;
  reply_date?: string | null;
}

export interface Feedback {
  feed_back_list: FeedbackItem[];
  feed_type: FeedbackType[];
}

export const feedback: Shape<Feedback> = { feed_back_list: [{ img: '', res_img: '' }], feed_type: [{}] };

/** `img` joins the pictures' addresses by ","; `product` 1 is iOS, 2 Android. */
export const AddFeedback = post<'phone' | 'img' | 'content' | 'product' | 'type'>(
  adverRequest,
  '/?service=App.FeedBack.AddFeedback',
);
export const GetFeedbackByPhone = post<'phone'>(
  adverRequest,
  '/?service=App.FeedBack.GetFeedbackByPhoneNew',
).gives<Feedback>(feedback);
