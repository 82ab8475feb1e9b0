import { dispatch, getState } from '../../../core/store';
import { messageReader } from '../../../models/app/messageReader';
import { GetOneClickRead, GetOneMsgRead, type Message } from '../../../services/messages';
import type { Id } from '../../../services/records';

/** Whether the student hasn't opened the message yet. */
export const isUnread = ({ is_read }: Message) => Number(is_read) === 0;

export const isPersonal = ({ link_type }: Message) => link_type === 'personal_msg';

/** The total beside a tab's bell, and the number of each kind. */
export function countUnread() {
  void dispatch({ type: 'app/getUnreadNum' });
  void dispatch({ type: 'app/getAdvmsgTypeList' });
}

/** Gives whether the school has marked the message. */
export async function markRead(message: Message) {
  try {
    const { user_id } = await messageReader(getState().app);
    const type = isPersonal(message) ? 'personal_msg' : 'adv_msg';
    const reply = await GetOneMsgRead({ user_id, msg_id: message.id, type });
    if (reply?.data?.code !== 0) return false;
  } catch (error) {
    console.log(error);
    return false;
  }
  countUnread();
  return true;
}

export const markAllRead = async (type_id: Id) =>
  GetOneClickRead({ ...(await messageReader(getState().app)), type_id });

const outcomes = ['成功', '失败', '列表没有消息', '当前没有未读消息'];

/** What the student is told of the outcome. */
export const messageTxt = (code?: Id) => outcomes[Number(code ?? 0)] ?? '成功';
