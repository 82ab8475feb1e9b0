import type { SliderProps } from '@react-native-community/slider';
import { lazy, Suspense } from 'react';
import { View } from 'react-native';

/** Its library is large: it is loaded with the first slider. */
const Loaded = lazy(() => import('@react-native-community/slider'));

/** The phone's own slider. */
export const Slider = (props: SliderProps) => (
  <Suspense fallback={<View style={props.style} />}>
    <Loaded {...props} />
  </Suspense>
);
