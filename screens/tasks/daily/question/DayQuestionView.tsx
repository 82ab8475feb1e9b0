import { StyleSheet, View } from 'react-native';
import { Button } from '../../../../components/buttons';
import { Label } from '../../../../components/Label';
import { TestAnaly } from '../../../../components/question/analysis/TestAnaly';
import { QuestionTestDesc } from '../../../../components/question/QuestionTestDesc';
import { QuestionTestOption } from '../../../../components/question/QuestionTestOption';
import type { Change } from '../../../../components/question/questionList';
import { typeName } from '../../../../components/question/rules';
import { colors, font, size } from '../../../../components/theme';
import { useSelector } from '../../../../core/store';
import type { QuestionOfDay } from './dayQuestions';

/** Whatever the student has set for practice. */
const setup = { fontSize: 14, nightPattern: false } as const;

interface DayQuestionViewProps {
  day: QuestionOfDay;
  /** The answer is on its way. */
  isSending: boolean;
  onChange(fields: Change): void;
  onHandIn(): void;
}

export function DayQuestionView({ day: { question, testId }, isSending, onChange, onHandIn }: DayQuestionViewProps) {
  const name = useSelector((state) => typeName(state.app.AllTestTypeData, question.alias_id));
  const view = { question, setup, onChange };
  return (
    <View style={styles.question}>
      <Label style={styles.type}>{name}</Label>
      <View>
        <QuestionTestDesc question={question} setup={setup} />
        <QuestionTestOption {...view} review={question.isParsing || isSending} />
      </View>
      {question.isParsing ? (
        <TestAnaly {...view} set={{ testid: testId }} setType="chapter" />
      ) : (
        <Button onPress={onHandIn} style={styles.button} text="查看解析" textStyle={styles.buttonText} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  question: { gap: size(12), paddingTop: size(12) },
  type: { marginHorizontal: size(15), fontSize: font(14), fontWeight: 'bold', color: colors.text },
  button: { marginRight: size(15), alignSelf: 'flex-end', borderRadius: size(16), backgroundColor: colors.brandSoft },
  buttonText: { fontSize: font(14), color: colors.brand },
});
