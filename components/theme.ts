import { fontUtils, widthUtils } from '../core/screen';

/** Colours of the client by what they are for; `night` holds the same names for the answering screens at night. */
export const colors = {
  brand: '#00CC99',
  /** The gradient of every call to action. */
  gradient: ['#5DD284', '#00CC99'] as const,
  brandSoft: '#E5FAF5',
  text: '#333333',
  textSoft: '#666666',
  textFaint: '#999999',
  textFaintest: '#AAAAAA',
  page: '#F9F9FB',
  card: '#FFFFFF',
  line: '#EEEEEE',
  wrong: '#FF6666',
  dim: 'rgba(0, 0, 0, 0.5)',
};

export type Colors = typeof colors;

export const night: Colors = {
  ...colors,
  brandSoft: '#1F3A35',
  text: '#FFFFFF',
  textSoft: '#CCCCCC',
  textFaint: '#999999',
  textFaintest: '#777777',
  page: '#121212',
  card: '#1F282F',
  line: '#2A333B',
};

/** Lengths and font sizes of the 375-wide design in units of this phone's screen. */
export const size = widthUtils;
export const font = fontUtils;
