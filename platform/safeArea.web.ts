import { startWindow } from './window';

const { width, height } = startWindow;

export const startMetrics = {
  frame: { x: 0, y: 0, width, height },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
