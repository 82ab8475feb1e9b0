import { StyleSheet, View } from 'react-native';
import { Label } from '../../Label';
import { colors, font, night, size } from '../../theme';
import { QuestionText } from '../QuestionText';
import { filled, isRight, isSubjective } from '../rules';
import type { QuestionViewProps } from '../viewProps';
import { HeadedCard } from './HeadedCard';

interface RightAnswerProps extends Pick<QuestionViewProps, 'question' | 'setup'> {
  /** The student's letters; not shown when left out. */
  given?: string | null;
}

/** The right letters beside the student's, or the reference answer. */
export function RightAnswer({ question, setup, given }: RightAnswerProps) {
  const palette = setup.nightPattern ? night : colors;
  if (isSubjective(question)) {
    if (!filled(question.test_answer)) return null;
    return (
      <HeadedCard isWritten setup={setup} title="正确答案：">
        <QuestionText color={palette.written} fontSize={setup.fontSize} html={question.test_answer} />
      </HeadedCard>
    );
  }
  const answer = (title: string, letters: string | null | undefined, color: string) => (
    <Label style={[styles.answer, { color: palette.text }]}>
      {title}
      <Label style={[styles.letters, { color }]}>{letters}</Label>
    </Label>
  );
  return (
    <View style={[styles.card, { backgroundColor: palette.panel }]}>
      {answer('正确答案：', question.test_answer, palette.brand)}
      {given !== undefined && answer('我的答案：', given, isRight(question) ? palette.brand : '#FF2D2D')}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: size(343),
    alignSelf: 'center',
    borderRadius: size(8),
    padding: size(15),
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: size(8),
  },
  answer: { fontSize: font(14) },
  letters: { fontWeight: 'bold' },
});
