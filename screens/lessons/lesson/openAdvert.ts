import { type JumpPlace, jump, jumpInApp } from '../../../components/adverts/jump';
import { consultAddress, openWeChatChat } from '../../../components/customerService';
import { enterAnswers } from '../../../components/prompts';
import { push } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import type { AdvJumpItem } from '../../../services/adverts';

const place: JumpPlace = {
  linkTitle: '咨询',
  goods: { originalPage: '录播活动按钮' },
  chat: (link) => openWeChatChat(link),
  inApp: (item) => jumpInApp(item, (isAllowed) => enterAnswers(isAllowed, '我的课程')),
};

const [consultation, savedPicture] = [2, 7];

/** Carries out the advert among a lesson's details; the lesson stays open below what it leads to. */
export function openAdvert(advert: AdvJumpItem) {
  const type = Number(advert.type);
  if (type === consultation) {
    if (!advert.newValue) return;
    dispatch(push('webview', { type: 'zx', routeName: '咨询', path: consultAddress(advert.newValue) }));
  } else if (type !== savedPicture) jump(advert, place);
}
