import { showToast } from '../../core/messages';
import { navigate, push } from '../../core/navigation';
import { pageTitle } from '../../core/pages';
import { dispatch, getState } from '../../core/store';
import { currentSubject } from '../../models/app/currentSubject';
import { isGranted } from '../../models/app/rights';
import type { AdvJumpItem } from '../../services/adverts';
import {
  newRoutePushMiniProgram,
  openWeChatChat,
  openWorkWeChatUrl,
  routePushConsult,
  routePushConsultWeChat,
} from '../customerService';

/** How one place's jumps differ from another's. */
export interface JumpPlace {
  /** Type 2: the chat page's title, the item's own unless given, and the page that analytics counts. */
  consult?: { title?: string; page?: string };
  /** Type 3: the page's title, in place of the item's own. */
  linkTitle?: string;
  /** Type 4: where the goods page says it was opened from, and whether it gets the goods' soft id. */
  goods: { originalPage: string; withSoftId?: boolean };
  /** Type 8. */
  chat(link: string, corpId?: string | null): unknown;
  /** Type 9: a page of the client. */
  inApp(item: AdvJumpItem): void;
}

type Jump = (item: AdvJumpItem, place: JumpPlace, value: string) => unknown;

/** Without a target, these do nothing. What they open is opened anew: one that is open below stays as it is. */
const withTarget: Record<number, Jump> = {
  3: ({ title }, { linkTitle = title }, value) => openWorkWeChatUrl('swiper', value, linkTitle || '咨询'),
  4({ softids }, { goods: { originalPage, withSoftId } }, goodsId) {
    const goods = { goodsId, originalPage, ...(withSoftId && { softId: softids }) };
    dispatch(push('newGoodsDetail', { ...goods, sensorsdataparams: pageTitle('商品详情') }));
  },
  5(_item, _place, value) {
    const [infoId = '', accountId] = value.split('_');
    dispatch(push('ArticleDetail', { accountId, infoId, fromPage: 1 }));
  },
  6: (_item, _place, value) => newRoutePushMiniProgram(value.split(',')),
  7: (_item, _place, value) =>
    dispatch({ type: 'app/updateState', payload: { isSavingPictures: { isState: true, inxImg: value } } }),
  8: ({ corporate_id }, { chat }, value) => chat(value, corporate_id),
  14: (_item, _place, infoId) => dispatch(push('AdvertisementModalView', { infoId })),
};

/** Carries out an advert's jump. */
export function jump(item: AdvJumpItem, place: JumpPlace) {
  const type = Number(item.type ?? 1);
  const value = String(item.value ?? '');
  if (type === 2) routePushConsult(item.newValue, place.consult?.title ?? item.title, place.consult?.page);
  else if (type === 9) place.inApp(item);
  else if (value) withTarget[type]?.(item, place, value);
}

/**
 * Opens what an item of type 9 names: a tab, or a page of the client over the one with the item. `answers` is told
 * whether the user may use the questions and answers of the current subject.
 */
export function jumpInApp({ value }: AdvJumpItem, answers?: (allowed: boolean) => void) {
  switch (Number(value ?? 0)) {
    case 1:
      return dispatch(navigate('XueIndex'));
    case 2:
      return dispatch(push('PublicDetails', { sourcePage: 'xueIndex' }));
    case 3:
      return answers?.(isGranted(currentSubject(getState().app)?.has_handle));
    case 5:
      return dispatch(navigate('TiKuIndex'));
    case 6:
      return dispatch(navigate('SVipIndex'));
    case 7:
      return dispatch(push('TeachList'));
  }
}

export const clickAdvData = (item: AdvJumpItem, page?: string, answers?: (allowed: boolean) => void) =>
  jump(item, {
    consult: { page },
    goods: { originalPage: '首页' },
    chat: (link, corpId) => corpId && routePushConsultWeChat(link, '首页快捷功能', corpId),
    inApp: () => jumpInApp(item, answers),
  });

/** The jump of a course list's card. */
export const advJump = (
  item: AdvJumpItem,
  inApp: JumpPlace['inApp'] = () => showToast({ msg: '暂无跳转系统页面数据！' }),
) =>
  jump(item, {
    consult: { title: '课程' },
    goods: { originalPage: '课程列表', withSoftId: true },
    chat: (link) => openWeChatChat(link),
    inApp,
  });
