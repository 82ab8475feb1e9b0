import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Pressable, ScrollView, type ScrollViewInstance, StyleSheet, Vibration, View } from 'react-native';
import { announce } from '../../../platform/announce';
import { IconFont } from '../../IconFont';
import { Label } from '../../Label';
import {
  type CalculatorKey,
  type CalculatorState,
  emptyCalculator,
  expressionText,
  isInvertible,
  press,
} from './keypad';
import { basicKeys, type KeyRecord, scientificKeys } from './keys';
import { type Palette, paletteOf } from './palette';

interface CalculatorProps {
  /** Shows the last result under the expression. */
  showLiveResult?: boolean;
  /** Adds the functions of a scientific calculator. */
  scientific?: boolean;
  /** "light", or the dark one. Like `customize` it counts only when the calculator opens. */
  theme?: string;
  customize?: Partial<Palette>;
  /** Every key is felt. */
  haptics?: boolean;
}

/** A pocket calculator; it fills the area that it is given. */
export function Calculator({ showLiveResult, scientific, theme, customize, haptics }: CalculatorProps) {
  const [palette] = useState(() => paletteOf(theme, customize));
  const [state, setState] = useState(emptyCalculator);
  /** How often "=" was pressed, with no other key since then. */
  const [answers, setAnswers] = useState(0);
  const tell = useEffectEvent(() => announce(resultName(state)));
  useEffect(() => {
    if (answers) tell();
  }, [answers]);

  function onKey(key: CalculatorKey) {
    if (haptics && key !== 'inverse') Vibration.vibrate(20);
    setState((now) => press(now, key));
    setAnswers((before) => (key === '=' ? before + 1 : 0));
  }

  const row = (keys: readonly KeyRecord[]) => (
    <View key={keys[0]?.[0]} style={styles.row}>
      {keys.map(([key, label]) => (
        <Key
          isInverse={state.inverse}
          key={key}
          label={label ?? key}
          name={key}
          onPress={() => onKey(key)}
          palette={palette}
        />
      ))}
    </View>
  );
  return (
    <View style={[styles.all, { backgroundColor: palette.bg }]}>
      <Display answers={answers} palette={palette} showsResult={showLiveResult} state={state} />
      <View style={styles.keys}>
        {scientific && <View style={styles.scientific}>{scientificKeys.map(row)}</View>}
        <View style={styles.basic}>{basicKeys.map(row)}</View>
      </View>
    </View>
  );
}

const resultName = ({ result }: CalculatorState) => `结果 ${result}`;

interface DisplayProps {
  state: CalculatorState;
  answers: number;
  palette: Palette;
  showsResult?: boolean;
}

function Display({ state, answers, palette, showsResult }: DisplayProps) {
  const { exprFontSize, displayBg, expressionTextColor, previewBg, previewTextColor } = palette;
  const half = exprFontSize / 2;
  const text = expressionText(state);
  const expression = useRef<ScrollViewInstance>(null);
  const showEnd = () => expression.current?.scrollToEnd({ animated: false });
  // What is typed shows, also after the student has scrolled back, and on a line of its own once that is drawn.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each key leads to the end
  useEffect(showEnd, [text]);
  return (
    <View style={[styles.display, { minHeight: 2.3 * exprFontSize, backgroundColor: displayBg }]}>
      <ScrollView contentContainerStyle={styles.expression} onContentSizeChange={showEnd} ref={expression}>
        <Label
          aria-label={`算式 ${text}`}
          style={[styles.line, { fontSize: exprFontSize, lineHeight: exprFontSize, color: expressionTextColor }]}
        >
          {text}
        </Label>
      </ScrollView>
      {showsResult && (
        <Label
          aria-label={resultName(state)}
          // A browser reads out each new alert, also the same result once more.
          key={answers}
          role={answers ? 'alert' : undefined}
          style={[
            styles.result,
            { fontSize: half, lineHeight: half, color: previewTextColor, backgroundColor: previewBg },
          ]}
        >
          {String(state.result)}
        </Label>
      )}
    </View>
  );
}

function lookOf(key: CalculatorKey, palette: Palette, isInverse: boolean) {
  if (/^[0-9]$/.test(key)) return { background: palette.numberBg, color: palette.numberButtonTextColor };
  if (key === 'delete' || key === 'clear') return { background: palette.clearBg, color: palette.clearButtonTextColor };
  if (key === '=') return { background: palette.equalsBg, color: palette.equalsButtonTextColor };
  const isOn = key === 'inverse' && isInverse;
  return { background: isOn ? palette.numberBg : palette.buttonBg, color: palette.buttonTextColor };
}

interface KeyProps {
  name: CalculatorKey;
  label: string;
  isInverse: boolean;
  palette: Palette;
  onPress(): void;
}

function Key({ name, label, isInverse, palette, onPress }: KeyProps) {
  const { background, color } = lookOf(name, palette, isInverse);
  const { borderColor, borderRadius, spacing, fontSize } = palette;
  // A key acts on the touch itself, so that quick fingers lose none; a parenthesis waits for the finger to lift.
  const isParenthesis = name === '(' || name === ')';
  const hasActed = useRef(false);
  function touch() {
    hasActed.current = true;
    onPress();
  }
  /** Comes after every touch, and without one from a screen reader. */
  function finish() {
    if (!hasActed.current) onPress();
    hasActed.current = false;
  }
  return (
    <Pressable
      accessibilityLabel={name === 'delete' ? '删除' : label}
      accessibilityRole="button"
      // Held down, it doesn't wait.
      onLongPress={isParenthesis ? onPress : undefined}
      onPress={isParenthesis ? onPress : finish}
      onPressIn={isParenthesis ? undefined : touch}
      style={({ pressed }) => [
        styles.key,
        { backgroundColor: background, borderColor, borderRadius, borderWidth: spacing },
        pressed && styles.pressed,
      ]}
    >
      {name === 'delete' ? (
        <IconFont color={color} name="calculator-del-btn" size={26} />
      ) : (
        <Label style={{ color, fontSize, fontWeight: name === '=' ? 'bold' : 'normal' }}>
          {label}
          {isInverse && isInvertible(name) && <Label style={{ fontSize: 0.6 * fontSize }}>⁻¹</Label>}
        </Label>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  all: { flex: 1 },
  display: { flexGrow: 1.5, flexShrink: 1, flexBasis: 0, padding: 5, justifyContent: 'center' },
  expression: { flexGrow: 1, justifyContent: 'flex-end' },
  line: { textAlign: 'right', fontWeight: 'bold' },
  result: { marginTop: 5, textAlign: 'right' },
  keys: { flex: 7 },
  scientific: { flex: 3 },
  basic: { flex: 5 },
  row: { flex: 1, flexDirection: 'row' },
  key: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
