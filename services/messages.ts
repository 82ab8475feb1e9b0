import { adverRequest } from '../core/requests';
import { post } from './build';
import type { Count, Id, Outcome } from './records';

// Before any sign-in the device's id goes along as `user_id`.

/** A kind of messages; 9 is the customer service. */
export interface MessageType {
  id: Id;
  name: string;
  desc?: string;
  img_url?: string;
  /** Of the list that it opens. */
  title: string;
  unreadNum?: Count;
}

export interface Message {
  id: Id;
  title: string;
  content?: string;
  start_time?: string;
  /** "personal_msg", or where it leads: 1 to 8. */
  link_type: Id;
  value?: string;
  /** The consultation group. */
  newValue?: Id | null;
  softids?: string;
  /** 0 or 1. */
  is_read: Count;
  /** The account that serves the student of a personal message. */
  service_id?: string;
  major_id?: Id;
}

export const GetMessageCenter = post<'user_id' | 'major_id' | 'power_id' | 'client_id'>(
  adverRequest,
  '/?service=NApp.Advmsg.AdvmsgTypeList',
).gives<MessageType[]>([{}]);
export const GetMessageList = post<'user_id' | 'major_id' | 'power_id' | 'client_id' | 'type_id' | 'page' | 'pageSize'>(
  adverRequest,
  '/?service=NApp.Advmsg.getAdvmsgListNew',
).gives<{ list: Message[]; total?: Count }>({ list: [{}] });
/** Code 0 done, 1 failed, 2 no messages, 3 none unread. */
export const GetOneClickRead = post<'user_id' | 'major_id' | 'power_id' | 'client_id' | 'type_id'>(
  adverRequest,
  '/?service=NApp.Advmsg.SetReadAll',
).gives<Outcome>({});
/** `type` "personal_msg" or "adv_msg"; code 0: marked read. */
export const GetOneMsgRead = post<'user_id' | 'msg_id' | 'type'>(
  adverRequest,
  '/?service=NApp.Advmsg.setReadStatusNew',
).gives<Outcome>({});

export interface UnreadCounts {
  allUnreadMsgCt?: Count;
  feedbackUnreadMsgCt?: Count;
}

export const GetUnReadNum = post<'user_id' | 'major_id' | 'power_id' | 'client_id'>(
  adverRequest,
  '/?service=NApp.Advmsg.unreadNewMsgNum',
).gives<UnreadCounts>({});
/** Hands the messages of a device to the user who has signed in on it. */
export const UpdateByUserid = post<'userid' | 'deviceid'>(adverRequest, '/?service=NApp.Advmsg.UpdateByUserid');
