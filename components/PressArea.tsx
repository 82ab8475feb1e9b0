import { useContext, useId } from 'react';
import {
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { trackTap } from '../core/analytics';
import { useFrontCheck } from '../core/navigation';
import { isStray, MovesContext } from './strayTap';

export interface PressAreaProps extends Omit<PressableProps, 'style'> {
  style?: StyleProp<ViewStyle>;
  /** Of what it holds, while it is pressed. */
  activeOpacity?: number;
  /** The name under which analytics counts its taps. */
  element?: string;
  /** To WeChat or a window of the phone: nothing lies over the page then, and a double tap would go out twice. */
  leadsOut?: boolean;
  /** It holds further touch areas, which a screen reader would not get to if this were a button. */
  holdsButtons?: boolean;
}

const passedOver = { accessible: false, accessibilityRole: 'none', tabIndex: -1 } as const;

/** The touch area under the client's buttons. The second tap of a double tap does nothing on what the first has brought. */
export function PressArea(props: PressAreaProps) {
  const { style, activeOpacity = 0.8, element, leadsOut, holdsButtons, onPress, ...rest } = props;
  const id = useId();
  const isInFront = useFrontCheck();
  const moves = useContext(MovesContext);
  function press(event: GestureResponderEvent) {
    if (!isInFront() || isStray(event, id, { leadsOut, moves })) return;
    if (element) trackTap(element);
    onPress?.(event);
  }
  return (
    <Pressable
      accessibilityRole="button"
      {...(holdsButtons && passedOver)}
      {...rest}
      onPress={onPress && press}
      style={({ pressed }) => [style, pressed && { opacity: activeOpacity }]}
    />
  );
}

/** What a control that is drawn lower than a finger needs adds above and below itself. */
export const reach = (height: number) => {
  const vertical = Math.max(0, (40 - height) / 2);
  return { top: vertical, bottom: vertical };
};
