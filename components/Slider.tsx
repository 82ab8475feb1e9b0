import { View } from 'react-native';
import { loadedLater } from './loading/loadedLater';

/** The phone's own slider. Its library is large: it is loaded with the first one. */
export const Slider = loadedLater(
  async () => (await import('@react-native-community/slider')).default,
  ({ style }) => <View style={style} />,
);
