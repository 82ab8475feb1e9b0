import { NativeModules } from 'react-native';
import { os } from './os';

/** The height of an iPhone's status bar. */
export const statusBarHeight = () =>
  new Promise<number>((resolve) => {
    if (os !== 'ios') return;
    NativeModules.StatusBarManager?.getHeight(({ height }: { height: number }) => resolve(height));
  });
