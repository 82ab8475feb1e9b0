import { Dimensions, PixelRatio } from 'react-native';

/** Read once, when the client loads; turning the phone afterwards changes nothing. */
const { width, height } = Dimensions.get('window');

export const startWindow = { width, height, pixelRatio: PixelRatio.get(), fontScale: PixelRatio.getFontScale() };
