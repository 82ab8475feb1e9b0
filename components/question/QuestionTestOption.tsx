import { StyleSheet, View } from 'react-native';
import type { Id } from '../../models/app/records';
import { size } from '../theme';
import { RadioModal } from './options/RadioModal';
import { answerKind, choose, optionsOf, shownLetters } from './rules';
import { WrittenAnswer, type WrittenAnswerProps } from './written/WrittenAnswer';

interface QuestionTestOptionProps extends Omit<WrittenAnswerProps, 'withoutJudgement'> {
  /** How it is answered, where the group says so rather than the question. */
  type?: string;
  /** The screen's mode: whether the options show the student's letters or the right ones. */
  mode?: Id | null;
}

/** The answer area: options, or a field with photos. */
export function QuestionTestOption({ type, mode, ...written }: QuestionTestOptionProps) {
  const { question, onChange, setup, review, onAnswered } = written;
  const kind = answerKind(type ?? question.test_type);
  if (!kind) return null;
  return (
    <View style={styles.area}>
      {kind === 'subjective' ? (
        <WrittenAnswer {...written} key={question.key} withoutJudgement={mode === '5'} />
      ) : (
        <RadioModal
          chosen={shownLetters(question, mode)}
          locked={review}
          multiple={kind === 'multiple'}
          onChoose={(letters) => {
            onChange(choose(question, letters));
            onAnswered?.('choice');
          }}
          options={optionsOf(question, kind)}
          questionKey={question.key}
          setup={setup}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ area: { marginTop: size(45) } });
