import { parse } from '../parse';
import { local } from '../storage';

const key = 'isShowPower';

/** True, its text, or a record whose `isPower` is true; each also as JSON text. */
export function isConsent(value: unknown): boolean {
  if (typeof value === 'string') return isConsent(parse(value));
  return value === true || (value as { isPower?: unknown } | null)?.isPower === true;
}

/** The user's consent to the privacy agreements, which an Android phone asks for once. */
export const consent = {
  read: async () => isConsent(await local.get(key)),
  /** A consent that cannot be kept still holds for this run. */
  give: () => local.set(key, true).catch((error) => console.log('保存隐私协议状态失败', error)),
};
