import { StyleSheet, View } from 'react-native';
import { useSelector } from '../../../core/store';
import { Label } from '../../Label';
import { PressArea } from '../../PressArea';
import { colors, font, night, size } from '../../theme';
import { AnswerPhotos } from '../photos/AnswerPhotos';
import { isAnswered, takesPhotos } from '../rules';
import type { QuestionViewProps } from '../viewProps';
import { Subjective } from './Subjective';
import { SubjectiveJudge } from './SubjectiveJudge';

export interface WrittenAnswerProps extends QuestionViewProps {
  /** The answer is only shown, with what belongs to it. */
  review?: boolean;
  /** The screen takes no photos, whatever the major. */
  withoutPhotos?: boolean;
  /** The student does not judge his answer. */
  withoutJudgement?: boolean;
  /** Said to who judges before he has answered. */
  unanswered?: string;
  /** In a test with points: opens the self-score, in place of the judgement. */
  onScore?(): void;
  /** The self-score is open. */
  isScoring?: boolean;
  /** After `onChange` has taken what the student answered: time to save it, or to move on. */
  onAnswered?(by: 'choice' | 'judgement' | 'photo'): void;
}

/** The answer area of a question that is answered in words. */
export function WrittenAnswer({
  review,
  withoutPhotos,
  withoutJudgement,
  onScore,
  isScoring,
  onAnswered,
  ...view
}: WrittenAnswerProps) {
  const { question, onChange, setup } = view;
  const hasPhotos = useSelector((state) => takesPhotos(state.app.currentMajor.majorId)) && !withoutPhotos;

  if (review) {
    if (!isAnswered(question)) return null;
    const palette = setup.nightPattern ? night : colors;
    return (
      <View style={styles.parts}>
        <View style={[styles.given, { backgroundColor: palette.field }]}>
          <Label style={styles.text}>{question.test_ans}</Label>
        </View>
        {hasPhotos && <AnswerPhotos locked onChange={onChange} question={question} />}
      </View>
    );
  }
  return (
    <View style={styles.parts}>
      <Subjective {...view} />
      {hasPhotos && <AnswerPhotos onChange={onChange} onChanged={() => onAnswered?.('photo')} question={question} />}
      {!onScore && !withoutJudgement && <SubjectiveJudge {...view} onJudged={() => onAnswered?.('judgement')} />}
      {onScore && !isScoring && (
        <PressArea onPress={onScore} style={styles.score}>
          <View style={styles.dot} />
          <Label style={styles.link}>主观题评分</Label>
        </PressArea>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  parts: { width: size(345), alignSelf: 'center', gap: size(16) },
  given: { borderRadius: size(8), padding: size(12) },
  text: { fontSize: font(16), lineHeight: 25, color: colors.muted },
  score: { minHeight: 40, alignSelf: 'flex-end', flexDirection: 'row', alignItems: 'center', gap: size(6) },
  dot: { width: size(8), height: size(8), borderRadius: size(4), backgroundColor: colors.brand },
  link: { fontSize: font(14), color: colors.brand },
});
