import { showToast } from '../../core/messages';
import { answerOf } from '../../platform/otherApp';
import { wechat } from '../../platform/wechat';

/** The user's WeChat code; nothing when refused, which the user is told as long as he waits for it. */
export async function authorise(isAwaited = () => true) {
  const code = await answerOf(wechat.authorise());
  if (!code && isAwaited()) showToast({ msg: '授权失败' });
  return code;
}
