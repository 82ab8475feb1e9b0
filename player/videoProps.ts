import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoProps {
  url: string;
  /** It starts by itself. */
  autoPlay?: boolean;
  /** It can't be made as large as the window. */
  inlineOnly?: boolean;
  /** Its size, outside full screen. */
  style?: StyleProp<ViewStyle>;
  onFullScreen?: (isFull: boolean) => void;
}
