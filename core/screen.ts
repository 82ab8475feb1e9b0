import { lockPortrait } from '../platform/orientation';
import { os } from '../platform/os';
import { startWindow } from '../platform/window';

export const screenW = startWindow.width;
export const screenH = startWindow.height;
export const { pixelRatio, fontScale } = startWindow;

const short = Math.min(screenW, screenH);
const long = Math.max(screenW, screenH);

/** A length of the 375-wide design in units of this phone's screen. */
export const widthUtils = (length: number) => (length * short) / 375;
export const heightUtils = widthUtils;

/** A font size of the design: whole device pixels, whatever text size the phone is set to. */
export function fontUtils(fontSize: number) {
  const scale = Math.min(short / 375, long / 667);
  return Math.round(((fontSize * scale + 0.5) * pixelRatio) / fontScale) / pixelRatio;
}

export const isIphoneX = () => os === 'ios' && short === 375 && long === 812;

export function lockToPortrait() {
  console.log('强制所有设备锁定为竖屏');
  lockPortrait();
}
