import { lazy, Suspense } from 'react';
import { View } from 'react-native';
import { size } from '../theme';

// The slider's library is large: it comes with the first slider.
const NativeSlider = lazy(() => import('./NativeSlider'));

export interface StepSliderProps {
  /** It rests on 0 and every whole number up to this. */
  last: number;
  value: number;
  /** What it sets, and its value, for who can't see it. */
  label: string;
  text: string;
  color?: string;
  onChange: (value: number) => void;
}

/** As long as it is still loading, its place is kept. */
export const StepSlider = (props: StepSliderProps) => (
  <View style={{ height: size(40) }}>
    <Suspense>
      <NativeSlider {...props} />
    </Suspense>
  </View>
);
