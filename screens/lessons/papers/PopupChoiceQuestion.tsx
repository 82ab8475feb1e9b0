import { StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { QuestionText } from '../../../components/question/QuestionText';
import { colors, font, size } from '../../../components/theme';
import type { WindowQuestion } from '../../../services/besideLessons';

/** What a window's question with options consists of. */
export interface ChoiceQuestion extends WindowQuestion {
  /** The letters chosen so far. */
  user_test_answer: string;
}

const letters = ['A', 'B', 'C', 'D', 'E'] as const;
export type Letter = (typeof letters)[number];

interface PopupChoiceQuestionProps {
  test: ChoiceQuestion;
  /** One letter is the answer. */
  isRadio: boolean;
  onQuestion: (letter: Letter) => void;
}

/** A question with its options, in a window over a lesson. */
export function PopupChoiceQuestion({ test, isRadio, onQuestion }: PopupChoiceQuestionProps) {
  const options = [test.test_op1, test.test_op2, test.test_op3, test.test_op4, test.test_op5];
  return (
    <View>
      <QuestionText color={colors.text} fontSize={14} html={test.test_desc} />
      <QuestionText color={colors.text} fontSize={14} html={test.test_title} />
      <View style={styles.options}>
        {letters.map((letter, place) =>
          options[place] ? (
            <PopupOption
              desc={options[place]}
              isRadio={isRadio}
              key={letter}
              onOption={onQuestion}
              option={letter}
              testAns={test.user_test_answer}
            />
          ) : null,
        )}
      </View>
    </View>
  );
}

interface PopupOptionProps {
  option: Letter;
  desc: string;
  testAns: string;
  isRadio: boolean;
  onOption: (letter: Letter) => void;
}

function PopupOption({ option, desc, testAns, isRadio, onOption }: PopupOptionProps) {
  const isChosen = testAns.includes(option);
  return (
    <PressArea
      accessibilityRole={isRadio ? 'radio' : 'checkbox'}
      aria-checked={isChosen}
      onPress={() => onOption(option)}
      style={styles.option}
    >
      <View style={[styles.badge, isRadio && styles.round, isChosen && styles.chosen]}>
        <Label style={[styles.letter, isChosen && styles.chosenLetter]}>{option}</Label>
      </View>
      <Label style={styles.text}>{desc}</Label>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  options: { marginTop: size(24), gap: size(16) },
  option: {
    minHeight: 44,
    padding: size(12),
    borderRadius: size(8),
    backgroundColor: colors.page,
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(12),
  },
  badge: {
    width: size(20),
    height: size(20),
    borderRadius: size(5),
    backgroundColor: colors.page,
    alignItems: 'center',
    justifyContent: 'center',
  },
  round: { borderRadius: size(10) },
  chosen: { backgroundColor: colors.text },
  letter: { fontSize: font(12), fontWeight: 'bold', color: colors.text },
  chosenLetter: { color: '#FFFFFF' },
  text: { flex: 1, fontSize: font(14), color: colors.text },
});
