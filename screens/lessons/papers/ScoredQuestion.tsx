import { StyleSheet, View } from 'react-native';
import { QuestionText } from '../../../components/question/QuestionText';
import { colors, size } from '../../../components/theme';
import type { PaperQuestion } from './courseExitModal';
import { Rata } from './Rata';

/** A question that is answered with stars. */
export const ScoredQuestion = ({ test, onChange }: { test: PaperQuestion; onChange: (stars: number) => void }) => (
  <View style={styles.row}>
    <QuestionText color={colors.text} fontSize={14} html={test.test_desc} />
    <QuestionText color={colors.text} fontSize={14} html={test.test_title} />
    <Rata margin={14} onChange={onChange} size={14} value={test.user_test_answer} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: size(4) },
});
