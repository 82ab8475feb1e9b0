/*
 * Two switches that own their state: `defaultStatus` sets it once, and the parent hears of changes
 * through `changeCheckedStatus`. They differ in when they report. `ToggleButton` does so within
 * the press. `SwitchBtn` notes the target in a ref and slides its knob there; it reports and takes
 * on the new state when the knob arrives, or when it is unmounted before that.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { Label } from './Label';
import { reach } from './PressArea';
import { colors, font, night, size } from './theme';

interface ToggleProps {
  /** The state at start; from then on the switch keeps its own. */
  defaultStatus?: boolean;
  isNightPattern?: boolean;
  changeCheckedStatus?: (on: boolean) => void;
  /** Names what is switched, for the screen reader. */
  accessibilityLabel?: string;
}

interface ToggleButtonProps extends ToggleProps {
  /** It shows its state, and keeps it. */
  disabled?: boolean;
}

interface SwitchBtnProps extends ToggleProps {
  leftCheckedText?: string;
  rightCheckedText?: string;
}

/**
 * Both the knob's width and how far it slides, so its two places lie side by side. At a scale of 1
 * it goes from 3 to 53 and ends at 103 of the track's 105.
 */
const way = size(50);

/** A choice between two labels: a knob slides under the chosen one, the right one being "on". */
export function SwitchBtn({
  leftCheckedText = '关',
  rightCheckedText = '开',
  defaultStatus = false,
  isNightPattern = false,
  changeCheckedStatus,
  accessibilityLabel,
}: SwitchBtnProps) {
  const [on, setOn] = useState(defaultStatus);
  // Kept in state and made by a function, so that there is one value for the life of the switch
  // and a new render doesn't put the knob back.
  const [place] = useState(() => new Animated.Value(defaultStatus ? way : 0));
  /** Where the knob is on its way to. */
  const coming = useRef<boolean>(undefined);
  // Clearing `coming` at the end makes this report once for a choice: an unmount after the arrival
  // finds nothing left to tell. As an effect event it calls the latest `changeCheckedStatus`,
  // though the cleanup below was set up at the first render.
  const arrive = useEffectEvent(() => {
    if (coming.current === undefined) return;
    changeCheckedStatus?.(coming.current);
    setOn(coming.current);
    coming.current = undefined;
  });
  // What was chosen holds, also when the switch goes before its knob has arrived.
  useEffect(
    () => () => {
      arrive();
      place.stopAnimation();
    },
    [place],
  );
  // `on` changes only on arrival, so a tap during the slide doesn't turn the knob back: from "on",
  // both taps aim at `false`. Starting anew ends the running animation with `finished` false,
  // which keeps the earlier slide from reporting.
  const slide = () => {
    coming.current = !on;
    Animated.timing(place, { toValue: on ? 0 : way, duration: 300, useNativeDriver: false }).start(
      ({ finished }) => finished && arrive(),
    );
  };
  // Night comes first here, so at night the track looks the same on and off; the knob and the
  // labels' colour tell the state.
  const track = isNightPattern ? night.card : on ? colors.brandSoft : colors.page;
  const label = [styles.label, { color: on ? colors.brand : isNightPattern ? night.text : colors.text }];
  return (
    <Pressable
      accessibilityLabel={accessibilityLabel}
      accessibilityRole="switch"
      aria-checked={on}
      accessibilityValue={{ text: on ? rightCheckedText : leftCheckedText }}
      hitSlop={reach(size(28))}
      onPress={slide}
      style={[styles.track, { backgroundColor: track }]}
    >
      <Animated.View
        style={[styles.knob, isNightPattern && styles.nightKnob, { transform: [{ translateX: place }] }]}
      />
      <Label numberOfLines={1} style={label}>
        {leftCheckedText}
      </Label>
      <Label numberOfLines={1} style={label}>
        {rightCheckedText}
      </Label>
    </Pressable>
  );
}

/** On or off. */
export function ToggleButton({
  defaultStatus = false,
  isNightPattern = false,
  changeCheckedStatus,
  accessibilityLabel = '开关',
  disabled,
}: ToggleButtonProps) {
  const [on, setOn] = useState(defaultStatus);
  // Reports the new state before it is drawn. Starting from `false`, two presses in turn report
  // `true`, then `false`.
  function toggle() {
    changeCheckedStatus?.(!on);
    setOn(!on);
  }
  // Being on comes before night here, as this switch has no labels to show its state.
  const track = on ? colors.brand : isNightPattern ? night.card : colors.page;
  return (
    <Pressable
      accessibilityLabel={accessibilityLabel}
      accessibilityRole="switch"
      aria-checked={on}
      disabled={disabled}
      hitSlop={reach(size(24))}
      onPress={toggle}
      style={[styles.toggle, { backgroundColor: track }, on && styles.toggleOn]}
    >
      {({ pressed }) => (
        <View style={[styles.toggleKnob, isNightPattern && styles.nightKnob, pressed && styles.pressed]} />
      )}
    </Pressable>
  );
}

/** Tells the white knob from the nearly white track. */
const knobShadow = '0 0 3px rgba(0, 0, 0, 0.2)';

/**
 * The sliding knob is absolute, so the two labels share the whole track, and it is drawn before
 * them, so their text stays on top. The toggle's knob isn't animated: `toggleOn` just aligns it to
 * the other end.
 */
const styles = StyleSheet.create({
  track: { width: size(105), height: size(28), borderRadius: size(14), padding: 3, flexDirection: 'row' },
  knob: {
    position: 'absolute',
    left: 3,
    top: 3,
    width: way,
    height: size(22),
    borderRadius: size(11),
    backgroundColor: colors.card,
    boxShadow: knobShadow,
  },
  nightKnob: { backgroundColor: '#39434D' },
  label: { flex: 1, fontSize: font(12), lineHeight: size(22), textAlign: 'center' },
  toggle: {
    width: size(60),
    height: size(24),
    borderRadius: size(15),
    paddingHorizontal: 1,
    alignItems: 'flex-start',
    justifyContent: 'center',
  },
  toggleOn: { alignItems: 'flex-end' },
  toggleKnob: {
    width: size(35),
    height: size(22),
    borderRadius: size(11),
    backgroundColor: colors.card,
    boxShadow: knobShadow,
  },
  pressed: { opacity: 0.9 },
});
