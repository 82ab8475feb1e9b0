import { noted } from './noted.web';

const mode = new URLSearchParams(globalThis.location?.search).get('pays');

/**
 * What the browser's payment services do, false where the user declines, as with `?pays=no`. They tell the school what
 * was paid; with `?pays=silently` they tell nobody else.
 */
export async function playPayment(service: 'wechat' | 'alipay', details: object): Promise<boolean> {
  if (mode === 'no') return false;
  await noted(service, 'paid', details);
  return mode === 'silently' ? new Promise(() => {}) : true;
}
