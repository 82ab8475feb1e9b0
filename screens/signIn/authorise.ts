import { showToast } from '../../core/messages';
import { wechat } from '../../platform/wechat';

/** The user's WeChat code; nothing when refused, which the user is told. */
export const authorise = () =>
  wechat.authorise().catch((error) => {
    console.log(error);
    showToast({ msg: '授权失败' });
  });
