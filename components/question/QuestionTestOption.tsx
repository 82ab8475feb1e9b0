import { StyleSheet, View } from 'react-native';
import { size } from '../theme';
import { RadioModal } from './options/RadioModal';
import { answerKind, choose, optionsOf } from './rules';
import { WrittenAnswer, type WrittenAnswerProps } from './written/WrittenAnswer';

interface QuestionTestOptionProps extends WrittenAnswerProps {
  /** How it is answered, where the group says so rather than the question. */
  type?: string;
  /** The options show the right letters, not the student's. */
  showsRight?: boolean;
}

/** The answer area: options, or a field with photos. */
export function QuestionTestOption({ type, showsRight, ...written }: QuestionTestOptionProps) {
  const { question, onChange, setup, review, onAnswered } = written;
  const kind = answerKind(type ?? question.test_type);
  if (!kind) return null;
  return (
    <View style={styles.area}>
      {kind === 'subjective' ? (
        <WrittenAnswer {...written} key={question.key} />
      ) : (
        <RadioModal
          chosen={(showsRight ? question.test_answer : question.test_ans) ?? ''}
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
