import { showToast } from '../../core/messages';
import { appConfig } from '../../core/settings';
import { wechat } from '../../platform/wechat';
import { cancelled } from './share';

interface MiniProgramPage {
  /** Its path, with what it needs to know. */
  page: string;
  title: string;
  /** Address of the picture on the card. */
  thumbnail: string;
  /** Opened where WeChat knows no mini programs; the picture unless given. */
  webpageUrl?: string;
}

/** What the student hears; nothing where a text is null. */
interface Words {
  withoutWeChat: string;
  done: string | null;
  failed: (reason: string) => string;
}

const usual: Words = {
  withoutWeChat: '请安装微信',
  done: '分享成功',
  failed: (reason) => `分享失败-${reason}`,
};

/**
 * Shares a page of the school's mini program to a WeChat chat: whoever opens it is signed in there first. Says whether
 * it was sent.
 */
export async function shareMiniProgramPage(
  { page, title, thumbnail, webpageUrl = thumbnail }: MiniProgramPage,
  { withoutWeChat, done, failed }: Words = usual,
): Promise<boolean> {
  let reason = '请稍后重试';
  try {
    if (!(await wechat.isInstalled())) {
      showToast({ msg: withoutWeChat });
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
      if (done) showToast({ msg: done });
      return true;
    }
    reason = errStr || (errCode === cancelled ? '已取消' : reason);
  } catch (error) {
    console.log(error);
  }
  showToast({ msg: failed(reason) });
  return false;
}
