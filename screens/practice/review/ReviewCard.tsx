/*
 * Draws one question of a review list as a card that can be tapped as a whole. From top to bottom
 * it shows the counts of attempts, the description and title, the options and the answers, with
 * the counts and the student's answer only on request. The rules for questions decide which
 * options are listed and whether the answers stand side by side or below each other; Answer draws
 * each of the answers.
 */
import { StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { QuestionText } from '../../../components/question/QuestionText';
import { answersStacked, listedOptions, type Question } from '../../../components/question/rules';
import { points } from '../../../components/question/rules/values';
import { colors, font, size } from '../../../components/theme';

interface ReviewCardProps {
  question: Question;
  /**
   * Left out, it hides the line of counts.
   */
  showsCounts?: boolean;
  showsGiven: boolean;
  onPress(): void;
}

interface AnswerProps {
  title: string;
  color: string;
  text: string | null | undefined;
  /** It is rich text that takes lines of its own. */
  isRich?: boolean;
}

/**
 * Plain text is nested in the label of the title, so it runs on behind it and wraps with it. Rich
 * text goes to QuestionText in a row below, since it cannot stand inside a label.
 */
const Answer = ({ title, text, color, isRich }: AnswerProps) => (
  <View style={styles.answer}>
    <View style={styles.bar} />
    <View style={styles.answerText}>
      <Label style={styles.answerTitle}>
        {title}
        {!isRich && <Label style={[styles.given, { color }]}>{text}</Label>}
      </Label>
      {isRich && <QuestionText color={color} fontSize={16} html={text} />}
    </View>
  </View>
);

/** A question in a list: what it asks, what the student answered, what is right. */
export function ReviewCard({ question, showsCounts, showsGiven, onPress }: ReviewCardProps) {
  // Counts can arrive as strings, and a plain + would join them. With error_count '3' and
  // right_count 2, points gives 3 and 2, so the card says 3 wrong of 5 answered.
  const wrong = points(question.error_count);
  // Decides two things at once: the answers stand in a column, and the right answer is drawn as
  // rich text. The student's own answer stays plain text in both layouts.
  const isStacked = answersStacked(question);
  // Options come in lists, and one with more than two entries gets a line below it. The length of
  // a list is its key, so the lists of one question must differ in length.
  return (
    <PressArea onPress={onPress} style={styles.card}>
      {showsCounts && (
        <Label style={styles.counts}>
          做错<Label style={styles.wrong}>{wrong}</Label>， 累计答题{wrong + points(question.right_count)}
        </Label>
      )}
      <QuestionText color={colors.text} fontSize={16} html={question.test_desc} />
      <QuestionText color={colors.text} fontSize={16} html={question.test_title} />
      {listedOptions(question, question.group.testtype).map((options) => (
        <View key={options.length} style={[styles.options, options.length > 2 && styles.separated]}>
          {options.map(({ letter, text }) => (
            <View key={letter} style={styles.option}>
              <Label style={styles.letter}>{letter}</Label>
              <View style={styles.optionText}>
                <QuestionText color="#5B6168" fontSize={16} html={text} />
              </View>
            </View>
          ))}
        </View>
      ))}
      <View style={[styles.answers, isStacked && styles.stacked, !showsGiven && styles.inset]}>
        {showsGiven && <Answer color={colors.orange} text={question.test_ans} title="我的答案：" />}
        <Answer color={colors.brand} isRich={isStacked} text={question.test_answer} title="正确答案：" />
      </View>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '95%',
    marginTop: 16,
    padding: size(15),
    borderRadius: 8,
    backgroundColor: colors.card,
    alignSelf: 'center',
    gap: size(10),
  },
  counts: { fontSize: font(12), color: colors.textFaint },
  wrong: { color: colors.alert },
  options: { gap: size(8) },
  separated: { paddingBottom: size(12), borderBottomWidth: 1, borderBottomColor: colors.line },
  option: { flexDirection: 'row', gap: size(10) },
  letter: { fontSize: font(16), lineHeight: 25, fontWeight: 'bold', color: '#5B6168' },
  optionText: { flex: 1 },
  answers: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: size(10) },
  stacked: { flexDirection: 'column', flexWrap: 'nowrap' },
  inset: { paddingLeft: 15 },
  answer: { flexShrink: 1, flexDirection: 'row', gap: size(6) },
  bar: { width: 4, height: 16, marginTop: 5, backgroundColor: colors.brand },
  answerText: { flexShrink: 1 },
  answerTitle: { fontSize: font(16), lineHeight: 25, fontWeight: 'bold', color: colors.text },
  given: { fontWeight: 'normal' },
});
