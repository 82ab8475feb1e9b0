import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '../../../services/records';
import { Label } from '../../Label';
import { PressArea } from '../../PressArea';
import { colors, font, night, size } from '../../theme';
import { QuestionText } from '../QuestionText';
import { type Option, toggleLetter } from '../rules';
import type { QuestionViewProps } from '../viewProps';

interface RadioModalProps extends Pick<QuestionViewProps, 'setup'> {
  options: readonly Option[];
  multiple?: boolean;
  /** The letters drawn as chosen. */
  chosen: string;
  /** Tells one question from the next: a multiple choice starts anew with each. */
  questionKey: Id;
  locked?: boolean;
  /** Gets the letter, or all letters of a multiple choice. */
  onChoose(letters: string): void;
}

/** The options that a student chooses among. */
export function RadioModal({ options, multiple, chosen, questionKey, locked, setup, onChoose }: RadioModalProps) {
  // What was tapped since the question came up. It does not begin with `chosen`, so that the first tap on a multiple
  // choice that was answered earlier starts a new answer.
  const [tapped, setTapped] = useState({ questionKey, letters: '' });
  if (tapped.questionKey !== questionKey) setTapped({ questionKey, letters: '' });

  function choose(letter: string) {
    if (!multiple) return onChoose(letter);
    const letters = toggleLetter(tapped.letters, letter);
    setTapped({ questionKey, letters });
    onChoose(letters);
  }

  return (
    <View style={styles.rows}>
      {options.map(({ letter, text }) => (
        <OptionRow
          chosen={chosen.includes(letter)}
          key={letter}
          letter={letter}
          locked={locked}
          multiple={multiple}
          onPress={() => choose(letter)}
          setup={setup}
          text={text}
        />
      ))}
    </View>
  );
}

interface OptionRowProps extends Option, Pick<RadioModalProps, 'setup' | 'locked' | 'multiple'> {
  chosen: boolean;
  onPress(): void;
}

function OptionRow({ letter, text, chosen, multiple, locked, setup, onPress }: OptionRowProps) {
  const palette = setup.nightPattern ? night : colors;
  const color = chosen ? palette.brand : palette.text;
  return (
    <PressArea
      accessibilityRole={multiple ? 'checkbox' : 'radio'}
      aria-checked={chosen}
      aria-disabled={locked}
      disabled={locked}
      onPress={onPress}
      style={[styles.row, { backgroundColor: chosen ? palette.chosen : palette.panel }]}
    >
      <Label style={[styles.letter, { color }]}>{letter}</Label>
      <View style={[styles.divider, { backgroundColor: chosen ? palette.brand : palette.divider }]} />
      <View style={styles.text}>
        <QuestionText color={color} fontSize={setup.fontSize} html={text} room={textWidth} />
      </View>
    </PressArea>
  );
}

const textWidth = size(270);

const styles = StyleSheet.create({
  rows: { gap: size(16), alignItems: 'center' },
  row: {
    width: size(345),
    minHeight: size(50),
    borderRadius: size(8),
    paddingHorizontal: size(16),
    paddingVertical: size(8),
    flexDirection: 'row',
    alignItems: 'center',
  },
  letter: { width: size(14), fontSize: font(14), fontWeight: 'bold' },
  divider: { width: 1, height: size(15), marginHorizontal: size(12) },
  text: { flex: 1 },
});
