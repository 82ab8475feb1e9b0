/*
 * Lets the student mark his written answer right or wrong with two buttons that act as radios. A
 * tap goes through `judgeOwn`, whose fields are passed to `onChange`; the selected button is then
 * read back from `test_result`, so nothing is remembered here.
 */
import { StyleSheet, View } from 'react-native';
import { showToast } from '../../../core/messages';
import { Label } from '../../Label';
import { PressArea } from '../../PressArea';
import { colors, font, night, size } from '../../theme';
import { judgeOwn } from '../rules';
import type { QuestionViewProps } from '../viewProps';

interface SubjectiveJudgeProps extends QuestionViewProps {
  /**
   * Called only after a judgement was accepted, not when the toast is shown.
   */
  onJudged?(): void;
  /** Said to who judges before he has answered. */
  unanswered?: string;
}

/**
 * `result` is compared with `test_result` and also picks the colours in `selected`: '1' is right,
 * '2' is wrong.
 */
const judgements = [
  { letter: 'A', word: '对', result: '1' },
  { letter: 'B', word: '错', result: '2' },
] as const;

/** The student judges his written answer himself. */
export function SubjectiveJudge({
  question,
  onChange,
  setup,
  onJudged,
  unanswered = '请先给出您得答案！',
}: SubjectiveJudgeProps) {
  const palette = setup.nightPattern ? night : colors;
  const selected = {
    1: { backgroundColor: palette.brandSoft, color: palette.brand },
    2: { backgroundColor: palette.judgedWrong, color: colors.orange },
  };

  function judge(isRight: boolean) {
    // Nothing comes back when the question can't be judged yet; then the toast is all that
    // happens. Otherwise the change is handed on before `onJudged`, so whoever moves on there does
    // so with the judgement already given.
    const judged = judgeOwn(question, isRight);
    if (!judged) return showToast({ msg: unanswered });
    onChange(judged);
    onJudged?.();
  }

  return (
    <View style={styles.buttons}>
      {judgements.map(({ letter, word, result }) => {
        // Strict comparison with a string: without a result of '1' or '2', neither button is
        // selected.
        const isSelected = question.test_result === result;
        const { backgroundColor, color } = isSelected
          ? selected[result]
          : { backgroundColor: palette.field, color: '#5B6168' };
        return (
          <PressArea
            accessibilityRole="radio"
            aria-checked={isSelected}
            key={letter}
            onPress={() => judge(result === '1')}
            style={[styles.button, { backgroundColor }]}
          >
            <Label style={[styles.letter, { color }]}>{letter}</Label>
            <Label style={[styles.word, { color }]}>{word}</Label>
          </PressArea>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { width: size(345), alignSelf: 'center', gap: size(16) },
  button: {
    height: size(46),
    borderRadius: size(8),
    paddingHorizontal: size(16),
    gap: size(16),
    flexDirection: 'row',
    alignItems: 'center',
  },
  letter: { fontSize: font(14), fontWeight: 'bold' },
  word: { fontSize: font(16) },
});
