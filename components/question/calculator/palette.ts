const light = {
  /** Behind the whole calculator. */
  bg: '#f9f9f9',
  buttonBg: '#f1f3f4',
  /** The result line. */
  previewBg: 'transparent',
  equalsBg: '#4285f4',
  clearBg: '#eb6161',
  numberBg: '#ffffff',
  displayBg: '#ffffff',
  buttonTextColor: '#000000',
  numberButtonTextColor: '#000000',
  clearButtonTextColor: '#ffffff',
  equalsButtonTextColor: '#ffffff',
  previewTextColor: '#000000',
  expressionTextColor: '#000000',
  borderColor: '#f9f9f9',
  borderRadius: 5,
  /** The gap between two keys. */
  spacing: 2,
  fontSize: 16,
  exprFontSize: 30,
};

export type Palette = typeof light;

const dark: Palette = {
  ...light,
  bg: '#21252d',
  buttonBg: '#292d36',
  numberBg: '#393e4a',
  displayBg: '#21252d',
  buttonTextColor: '#ffffff',
  numberButtonTextColor: '#ffffff',
  previewTextColor: '#c3c9d5',
  expressionTextColor: '#ffffff',
  borderColor: '#21252d',
};

export const paletteOf = (theme?: string, customize?: Partial<Palette>): Palette => ({
  ...(theme === 'light' ? light : dark),
  ...customize,
});
