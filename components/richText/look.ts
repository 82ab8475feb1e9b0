import type { TextStyle } from 'react-native';
import type { ReadingRules } from './blocks';

/** The typography of a kind of text. */
export interface Look extends Omit<ReadingRules, 'fontSize'> {
  lineHeight: number;
  /** Between paragraphs. */
  gap: number;
  selectable?: boolean;
  pictureRadius?: number;
  /** Pictures between the paragraphs stand in the middle, and reach so far over the text's margins. */
  pictureOutset?: number;
  /** Gives the whole address of a picture. */
  address?: (written: string) => string;
  centredCells?: boolean;
}

/** What all that is drawn of one text shares. */
export interface Paper {
  look: Look;
  text: TextStyle & { fontSize: number };
  /** How wide pictures and tables may get in a window of that width. */
  room: (window: number) => number;
  onPicture?: () => void;
}
