import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

export interface PressAreaProps extends Omit<PressableProps, 'style'> {
  style?: StyleProp<ViewStyle>;
  /** Of what it holds, while it is pressed. */
  activeOpacity?: number;
}

/** The touch area under the client's buttons. */
export const PressArea = ({ style, activeOpacity = 0.8, ...rest }: PressAreaProps) => (
  <Pressable
    accessibilityRole="button"
    {...rest}
    style={({ pressed }) => [style, pressed && { opacity: activeOpacity }]}
  />
);

/** What a control that is drawn lower than a finger needs adds above and below itself. */
export const reach = (height: number) => {
  const vertical = Math.max(0, (40 - height) / 2);
  return { top: vertical, bottom: vertical };
};
