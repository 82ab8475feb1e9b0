/*
 * Draws the community slider from 0 to `last` in steps of 1 and rounds what it reports, so that
 * `onChange` gets a whole number even where a moved value comes as a fraction.
 */
import Slider from '@react-native-community/slider';
import { colors, size } from '../theme';
import type { StepSliderProps } from './StepSlider';

export default function NativeSlider({ last, value, text, label, color = colors.brand, onChange }: StepSliderProps) {
  return (
    <Slider
      accessibilityLabel={label}
      accessibilityValue={{ text }}
      maximumTrackTintColor="#F0F2F7"
      maximumValue={last}
      minimumTrackTintColor={color}
      minimumValue={0}
      onValueChange={(moved) => onChange(Math.round(moved))}
      step={1}
      style={{ height: size(40) }}
      tapToSeek
      thumbTintColor={color}
      value={value}
    />
  );
}
