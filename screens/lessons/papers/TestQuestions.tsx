import { StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { colors, font, size } from '../../../components/theme';
import { useSelector } from '../../../core/store';
import type { QuizQuestion } from '../../../services/besideLessons';
import type { Id } from '../../../services/records';
import { type Letter, PopupChoiceQuestion } from './PopupChoiceQuestion';
import { isRight, isSingleChoice, kindName } from './quizRules';

interface TestQuestionsProps {
  desc: string;
  questions: readonly QuizQuestion[];
  /** The letters chosen so far, by the question. */
  answers: Readonly<Record<Id, string>>;
  isShowAnswer: boolean;
  onLetter: (question: QuizQuestion, letter: Letter) => void;
}

/** The questions of a quiz, with the right answers once it was handed in. */
export function TestQuestions({ desc, questions, answers, isShowAnswer, onLetter }: TestQuestionsProps) {
  const kinds = useSelector((state) => state.app.AllTestTypeData);
  return (
    <View style={styles.quiz}>
      <Label style={styles.desc}>{desc}</Label>
      {questions.map((question) => {
        const answer = answers[question.id] ?? '';
        return (
          <View key={question.id} style={styles.question}>
            <Label style={styles.kind}>{kindName(question, kinds)}</Label>
            <PopupChoiceQuestion
              isRadio={isSingleChoice(question)}
              onQuestion={(letter) => onLetter(question, letter)}
              test={{ ...question, user_test_answer: answer }}
            />
            {isShowAnswer && (
              <>
                <AnswerLine color={isRight(question, answer) ? colors.brand : wrong} letters={answer} name="我的答案" />
                <AnswerLine color={colors.brand} letters={question.test_answer} name="正确答案" />
              </>
            )}
          </View>
        );
      })}
    </View>
  );
}

const AnswerLine = ({ name, letters, color }: { name: string; letters: string; color: string }) => (
  <View style={styles.line}>
    <View style={[styles.bar, { backgroundColor: color }]} />
    <Label style={styles.name}>{name}</Label>
    <Label style={[styles.letters, { color }]}>{letters}</Label>
  </View>
);

const wrong = colors.alert;

const styles = StyleSheet.create({
  quiz: { alignSelf: 'stretch', gap: size(16) },
  desc: { fontSize: font(14), color: colors.textFaint, textAlign: 'center' },
  question: { gap: size(12) },
  kind: { fontSize: font(14), fontWeight: 'bold', color: colors.text },
  line: { flexDirection: 'row', alignItems: 'center', gap: size(8) },
  bar: { width: size(3), height: size(14), borderRadius: size(2) },
  name: { fontSize: font(14), color: colors.text },
  letters: { fontSize: font(14), fontWeight: 'bold' },
});
