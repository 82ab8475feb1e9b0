import { fontScale, fontUtils, widthUtils } from '../core/screen';

/** Colours of the client by what they are for; `night` holds the same names for the answering screens at night. */
export const colors = {
  brand: '#00CC99',
  /** The gradient of every call to action. */
  gradient: ['#5DD284', '#00CC99'] as const,
  /** Of what is live, or still to be done. */
  gradientUnderWay: ['#FFCC33', '#FF8833'] as const,
  brandSoft: '#E5FAF5',
  text: '#333333',
  textSoft: '#666666',
  textFaint: '#999999',
  textFaintest: '#AAAAAA',
  page: '#F9F9FB',
  card: '#FFFFFF',
  /** Stands in for what is still loading. */
  waiting: '#F1F2F5',
  line: '#EEEEEE',
  wrong: '#FF6666',
  /** Prices, what is unread, and what takes something away. */
  alert: '#FF3333',
  /** What is live, or still to be done. */
  underWay: '#FF8833',
  /** Scores, and what runs out. */
  orange: '#FF4E00',
  dim: 'rgba(0, 0, 0, 0.5)',

  // The views of a question
  /** Cards and bars. */
  panel: '#FFFFFF',
  /** The card of a written answer, and the texts in it. */
  writtenPanel: '#FFFFFF',
  written: '#333333',
  /** A small text beside a larger one. */
  muted: '#848C97',
  chosen: '#DDF9F2',
  divider: '#D8D8D8',
  field: '#F3F6F8',
  fieldText: '#5B6168',
  judgedWrong: '#FFEDE5',
  chip: '#EEEEEE',
  chipText: '#999999',
  strip: '#F6F6F6',
  pointChip: '#FFF1D6',
};

export type Colors = typeof colors;

export const night: Colors = {
  ...colors,
  brandSoft: '#274345',
  text: '#FFFFFF',
  textSoft: '#CCCCCC',
  textFaint: '#999999',
  textFaintest: '#777777',
  page: '#121212',
  card: '#1F282F',
  waiting: '#1F282F',
  line: '#2A333B',

  panel: '#212121',
  writtenPanel: '#2B333B',
  written: '#848C97',
  chosen: '#333333',
  divider: '#FFFFFF',
  field: '#2B333B',
  fieldText: '#848C97',
  judgedWrong: '#413635',
  chip: '#333333',
  chipText: '#FFFFFF',
  strip: '#333333',
  pointChip: '#333333',
};

/** Lengths and font sizes of the 375-wide design in units of this phone's screen. */
export const size = widthUtils;
/** As `fontUtils` gives it once the phone has enlarged it: the client's texts are not enlarged, see `Label`. */
export const font = (fontSize: number) => fontUtils(fontSize) * fontScale;
