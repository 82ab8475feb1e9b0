import { type JumpPlace, jump } from '../../../components/adverts/jump';
import { openNamedChat } from '../../../components/customerService';
import { push } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import type { Message } from '../../../services/messages';
import { isPersonal } from './reading';

/** Titles of personal messages that lead to a page of their own. */
export const answered = '我的答疑';
export const invoice = '发票开具提醒';

const place: JumpPlace = {
  consult: { title: '资讯' },
  linkTitle: '资讯',
  goods: { originalPage: '资讯', withSoftId: true },
  chat: openNamedChat,
  inApp: () => {},
};

/** Types that lead where an advert's do. */
const asAdverts = [2, 3, 4, 6, 8];

/** Goes where the message's button leads; `title` is that of its list. */
export function openMessage(message: Message, title: string) {
  const { id, link_type, value } = message;
  if (isPersonal(message)) {
    if (message.title === answered) return dispatch(push('AnswerList', { localIndexData: null }));
    if (message.title === invoice) return dispatch(push('MyCourse'));
  }
  const type = Number(link_type);
  if (isPersonal(message) || type === 1) return dispatch(push('MessageDetail', { data: message, title }));
  if (type === 5 && value) return dispatch(push('ArticleDetail', { accountId: id, infoId: value }));
  if (asAdverts.includes(type)) jump({ ...message, type }, place);
}
