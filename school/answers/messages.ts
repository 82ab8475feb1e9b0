/*
 * Handles feedback from students and the messages sent to them. The state shared by nearly all
 * handlers is the set of read message ids that readBy gives for a reader: lists and counts look
 * ids up in it, and the handlers that mark things as read add to it. Replies to feedback use the
 * same set, under the id that replyMessage gives them.
 */
import { type Answers, type Asked, Refusal } from '../asked.ts';
import { feedbackTypes } from '../data/feedback.ts';
import { majorsWithoutMessages, messageTypes } from '../data/messages.ts';
import { feedbackOf, feedbackRecord, replyMessage, replyTo } from '../messages/feedback.ts';
import { messageRecord, messagesFor, readBy } from '../messages/mail.ts';

/** What the reader finds, and what of it he has read. */
function mailAsked(asked: Asked) {
  // The reader stays a text, because read marks are also kept under device ids, as UpdateByUserid
  // shows.
  const reader = asked.optional('user_id');
  const major = Number(asked.optional('major_id'));
  return { messages: messagesFor(asked.school, reader, major), read: readBy(asked.school, reader) };
}

/**
 * Feedback is found by account, and the phone sent along has to match that account's own.
 */
function feedbackAsked(asked: Asked) {
  const { user } = asked.account;
  if (asked.text('phone') !== user.user_phone) throw new Refusal('手机号与账号不符');
  return user;
}

/** The message server: what students write to the school, and what it writes to them. */
export const messages: Answers = {
  '/?service=App.FeedBack.GetFeedbackByPhoneNew': (asked) => {
    const { id } = feedbackAsked(asked);
    // Read marks are keyed by text, so the numeric id is turned into one to reach the same set as
    // the mail handlers.
    const read = readBy(asked.school, `${id}`);
    return {
      feed_type: feedbackTypes,
      feed_back_list: feedbackOf(asked.school, id).map((feedback) =>
        feedbackRecord(asked.school, feedback, read.has(replyMessage(feedback))),
      ),
    };
  },
  '/?service=App.FeedBack.AddFeedback': (asked) => {
    const { school } = asked;
    const type = feedbackTypes.find(({ id }) => id === asked.number('type'));
    if (!type) throw new Refusal('没有这个问题类型');
    // Ids count up from 1 with the length of the list. The phone is checked while this object is
    // built, so a mismatch throws before anything is stored. Empty parts of the picture list are
    // dropped: 'a.png,,b.png' gives two pictures.
    const feedback = {
      id: school.feedback.length + 1,
      student: feedbackAsked(asked).id,
      type: type.id,
      text: asked.text('content'),
      pictures: asked.optional('img').split(',').filter(Boolean),
      time: Date.now(),
      isNew: true as const,
    };
    // Added at the front, which keeps the list newest first.
    school.feedback.unshift(feedback);
    return feedback.id;
  },

  '/?service=NApp.Advmsg.unreadNewMsgNum': (asked) => {
    const { messages, read } = mailAsked(asked);
    // Feedback without a reply has nothing to read and is left out of the unread count.
    const answered = feedbackOf(asked.school, Number(asked.optional('user_id'))).filter((one) =>
      replyTo(asked.school, one),
    );
    return {
      allUnreadMsgCt: messages.filter(({ id }) => !read.has(id)).length,
      feedbackUnreadMsgCt: answered.filter((one) => !read.has(replyMessage(one))).length,
    };
  },
  '/?service=NApp.Advmsg.AdvmsgTypeList': (asked) => {
    const { messages, read } = mailAsked(asked);
    if (majorsWithoutMessages.includes(Number(asked.optional('major_id')))) return [];
    return messageTypes.map((type) => ({
      ...type,
      unreadNum: messages.filter((message) => message.type === type.id && !read.has(message.id)).length,
    }));
  },
  '/?service=NApp.Advmsg.getAdvmsgListNew': (asked) => {
    const { messages, read } = mailAsked(asked);
    const ofType = messages.filter(({ type }) => type === asked.number('type_id'));
    const size = asked.number('pageSize');
    // Pages count from 1: page 2 with a size of 10 starts at index 10. The total is taken before
    // the cut.
    const first = (asked.number('page') - 1) * size;
    return {
      total: ofType.length,
      list: ofType.slice(first, first + size).map((message) => messageRecord(message, read.has(message.id))),
    };
  },
  '/?service=NApp.Advmsg.setReadStatusNew': (asked) => {
    const isPersonal = asked.text('type') === 'personal_msg';
    const id = asked.number('msg_id');
    // Ids from 2000 up are personal messages, and the comparison binds tighter than '!=='. Type
    // 'personal_msg' with id 2005 goes on, with id 1999 it gets code 1, and so does another type
    // with id 2005.
    if (isPersonal !== id >= 2000) return { code: 1 };
    readBy(asked.school, asked.text('user_id')).add(id);
    return { code: 0 };
  },
  '/?service=NApp.Advmsg.SetReadAll': (asked) => {
    const { messages, read } = mailAsked(asked);
    const ofType = messages.filter(({ type }) => type === asked.number('type_id'));
    // Picked out before any mark is set, because the code below depends on it: 2 when there are no
    // messages of the type, 3 when all had been read already, 0 when some were marked now.
    const unread = ofType.filter(({ id }) => !read.has(id));
    for (const { id } of unread) read.add(id);
    return { code: ofType.length === 0 ? 2 : unread.length === 0 ? 3 : 0 };
  },
  /** What follows the address of the chat page. */
  '/?service=NApp.Advmsg.GetServiceLink': (asked) => ({ xn_url2: `?u=tarvel&g=5f0000000${asked.number('major_id')}` }),
  /** Who signs in takes over what was read on the device. */
  '/?service=NApp.Advmsg.UpdateByUserid': (asked) => {
    // The marks are merged: what the user had read before stays, and the device's own set is left
    // as it is.
    const read = readBy(asked.school, asked.text('userid'));
    for (const id of readBy(asked.school, asked.text('deviceid'))) read.add(id);
    return 1;
  },
};
