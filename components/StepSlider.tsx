import { Slider } from './Slider';
import { colors, size } from './theme';

interface StepSliderProps {
  /** It rests on 0 and every whole number up to this. */
  last: number;
  value: number;
  /** What it sets, and its value, for who can't see it. */
  label: string;
  text: string;
  color?: string;
  onChange: (value: number) => void;
}

/** Chooses a whole number. */
export const StepSlider = ({ last, value, text, label, color = colors.brand, onChange }: StepSliderProps) => (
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
    // The library warns of limits that are equal, as they are where there is nothing to choose.
    upperLimit={last ? undefined : 1}
    value={value}
  />
);
