import { modelHide, modelShow } from '../core/messages';
import { push } from '../core/navigation';
import { routerNavigateLogin } from '../core/pages';
import { dispatch, getState } from '../core/store';
import { currentSubject } from '../models/app/currentSubject';
import { isGranted, isSignedIn } from '../models/app/rights';
import { handleCustomerService } from './customerService';
import { looks } from './dialogs/CardButton';
import { TipCard } from './dialogs/TipCard';
import { tipPicture } from './dialogs/tipPictures';
import { waitsForRights } from './question/home/waitsForRights';

interface Prompt {
  title?: string;
  content: string;
  confirmText?: string;
  canCancel?: boolean;
  onConfirm: () => unknown;
}

/** The tips dialog above all screens; its buttons close it and act at once. */
export function prompt({ title = '提醒', content, confirmText = '确认', canCancel, onConfirm }: Prompt) {
  const confirm = () => {
    modelHide();
    onConfirm();
  };
  modelShow(
    { onBack: modelHide },
    <TipCard
      buttons={[
        ...(canCancel ? [{ id: 'cancel' as const, text: '取消', look: looks.outline, onPress: modelHide }] : []),
        { id: 'confirm', text: confirmText, look: looks.gradient, onPress: confirm },
      ]}
      content={content}
      onClose={modelHide}
      picture={{ uri: tipPicture() }}
      title={title}
    />,
  );
}

/** For what the student is to read; there is nothing to decide. */
export const explain = (content: string) => prompt({ content, confirmText: '知道了', onConfirm() {} });

export const askToSignIn = () =>
  prompt({
    title: '温馨提示',
    content: '您没有使用权限，请登录后进行体验！',
    canCancel: true,
    onConfirm: routerNavigateLogin,
  });

// Customer service opens a feature to the user; it is told the page that the user comes from.

export const askToActivate = (page: string) =>
  prompt({
    content: '请联系客服开通此功能哦！',
    confirmText: '点击开通',
    onConfirm: () => handleCustomerService(page),
  });

export const askToContact = (page: string) =>
  prompt({
    title: '温馨提示',
    content: '您没有使用权限，请联系客服！',
    canCancel: true,
    onConfirm: () => handleCustomerService(page),
  });

export const askToUpgrade = (page: string) =>
  prompt({
    content: '本功能VIP学员可以使用哦!',
    confirmText: '点击升级',
    onConfirm: () => handleCustomerService(page),
  });

/** Opens the questions to the teachers, if the user may use them in the current subject, whether signed in or not. */
export function enterAnswers(isAllowed: boolean, page: string) {
  const isWaiting = waitsForRights(() => enterAnswers(isGranted(currentSubject(getState().app)?.has_handle), page));
  if (isWaiting) return;
  if (isAllowed) dispatch(push('AnswerList', { index: null }));
  else askToUpgrade(page);
}

/** The same for who is signed in. */
export function openAnswers(isAllowed: boolean, page: string) {
  if (isSignedIn(getState().app)) enterAnswers(isAllowed, page);
  else askToSignIn();
}
