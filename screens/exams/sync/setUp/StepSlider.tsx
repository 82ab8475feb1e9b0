import { Slider } from '../../../../components/Slider';
import { colors, size } from '../../../../components/theme';

interface Props {
  /** It rests on 0 and every whole number up to this. */
  last: number;
  value: number;
  text: string;
  onChange: (value: number) => void;
}

export function StepSlider({ last, value, text, onChange }: Props) {
  return (
    <Slider
      accessibilityLabel="题目数量"
      accessibilityValue={{ text }}
      maximumTrackTintColor="#F0F2F7"
      maximumValue={last}
      minimumTrackTintColor={colors.brand}
      minimumValue={0}
      onValueChange={(moved) => onChange(Math.round(moved))}
      step={1}
      style={{ height: size(40) }}
      tapToSeek
      thumbTintColor={colors.brand}
      value={value}
    />
  );
}
