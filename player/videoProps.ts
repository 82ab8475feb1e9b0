import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { PlayerTheme } from './controls/theme';

/** What a page asks of the video that it shows. Times are seconds. */
export interface VideoHandle {
  /** Where the video is, or is going. */
  readonly currentTime: number;
  /** 0 until it has loaded. */
  readonly duration: number;
  readonly fullScreen: boolean;
  seekTo(time: number): void;
  play(): void;
  pause(): void;
  /** Enters or leaves full screen. */
  toggleFS(): void;
}

export interface VideoProps {
  /** Another address is another video: it starts anew, with all that follows. */
  url: string;
  /** Tells videos apart that have the same address. */
  id?: string | number;
  /** Stands in the bar at the top, which has a way back where the page gives one, and in full screen. */
  title?: string;
  /** It starts by itself. */
  autoPlay?: boolean;
  /** Where the student had stopped, in seconds: it goes on from there, and says so. From its end it begins anew. */
  startTime?: number;
  /** Speeds, swipes for volume, brightness and position, and help: for a page that is about this video. */
  hasTools?: boolean;
  /** Something of the page lies over it: it waits, and plays on afterwards. So it does under another page. */
  isCovered?: boolean;
  /** It can't be made as large as the window. */
  inlineOnly?: boolean;
  /** Its size, outside full screen. */
  style?: StyleProp<ViewStyle>;
  /** Colours that differ from the player's own. */
  theme?: Partial<PlayerTheme>;
  /** The arrow in the bar at the top; in full screen it only leaves that. */
  onback?: () => void;
  onFullScreen?: (isFull: boolean) => void;
  onLoad?: (duration: number) => void;
  /** Twice a second while it plays, and after each jump. */
  onProgress?: (currentTime: number) => void;
  onEnd?: () => void;
  /** Without it the video itself offers another try. */
  onError?: () => void;
  ref?: Ref<VideoHandle>;
}
