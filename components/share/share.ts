import { showToast } from '../../core/messages';
import { copyText } from '../../platform/clipboard';
import { type SharedPage, wechat } from '../../platform/wechat';

export type SharedWebPage = Omit<SharedPage, 'scene'>;

/** What WeChat answers when the user turns back. */
export const cancelled = -2;

export async function copyLink(address: string) {
  await copyText(address);
  showToast({ msg: '复制成功' });
}

/**
 * Shares a page to a WeChat chat or to the user's moments; says whether WeChat has taken it. `onStart` is called once it
 * has been asked, whatever comes of that.
 */
export async function shareToWeChat(
  page: SharedWebPage,
  to: 'wx' | 'pyq',
  withoutWeChat = '请安装微信',
  onStart?: () => void,
): Promise<boolean> {
  try {
    if (await wechat.isInstalled()) {
      const sharing = wechat.shareWebPage({ ...page, scene: to === 'wx' ? 0 : 1 });
      onStart?.();
      const { errCode } = await sharing;
      if (errCode === 0) return true;
      if (errCode !== cancelled) showToast({ msg: '分享失败' });
    } else showToast({ msg: withoutWeChat });
  } catch (error) {
    console.log(error);
    showToast({ msg: '分享失败' });
  }
  return false;
}
