import { showToast } from '../../core/messages';
import { appConfig } from '../../core/settings';
import { wechat } from '../../platform/wechat';

interface MiniProgramPage {
  /** Its path, with what it needs to know. */
  page: string;
  title: string;
  /** Address of the picture on the card. */
  thumbnail: string;
  /** Opened where WeChat knows no mini programs; the picture unless given. */
  webpageUrl?: string;
}

/** What WeChat answers when the user turns back. */
const cancelled = -2;

/**
 * Shares a page of the school's mini program to a WeChat chat: whoever opens it is signed in there first. Says whether
 * it was sent.
 */
export async function shareMiniProgramPage({
  page,
  title,
  thumbnail,
  webpageUrl = thumbnail,
}: MiniProgramPage): Promise<boolean> {
  let reason = '请稍后重试';
  try {
    if (!(await wechat.isInstalled())) {
      showToast({ msg: '请安装微信' });
      return false;
    }
    const { errCode, errStr } = await wechat.shareMiniProgram({
      userName: appConfig.miniProgram,
      type: 0,
      path: `/core/core-auto-login/core-auto-login?targetPageUrl=${encodeURIComponent(page)}`,
      title,
      thumbnail,
      webpageUrl,
      scene: 0,
    });
    if (errCode === 0) {
      showToast({ msg: '分享成功' });
      return true;
    }
    reason = errStr || (errCode === cancelled ? '已取消' : reason);
  } catch (error) {
    console.log(error);
  }
  showToast({ msg: `分享失败-${reason}` });
  return false;
}
