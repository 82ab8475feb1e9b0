import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { CloseIcon } from '../../../../components/dialogs/CloseIcon';
import { Sheet } from '../../../../components/dialogs/Sheet';
import { TestAnaly } from '../../../../components/question/analysis/TestAnaly';
import { QuestionTestDesc } from '../../../../components/question/QuestionTestDesc';
import { QuestionTestOption } from '../../../../components/question/QuestionTestOption';
import { QuestionTestType } from '../../../../components/question/QuestionTestType';
import { flattenSet, type QuestionItem } from '../../../../components/question/rules';
import { colors, size } from '../../../../components/theme';

interface RelatedQuestionProps {
  item: QuestionItem;
  visible: boolean;
  onClose: () => void;
}

const setup = { fontSize: 16, nightPattern: false } as const;
/** It is only looked at. */
const onChange = () => {};

/** The question of the question bank that a student asks about, with its answer, over the lower part of the page. */
export function RelatedQuestion({ item, visible, onClose }: RelatedQuestionProps) {
  const { height } = useWindowDimensions();
  const [question] = flattenSet([{ testlib: [item] }]);
  if (!question) return null;
  const view = { question, onChange, setup };
  return (
    <Sheet onBack={onClose} onOutside={onClose} style={[styles.sheet, { height: 0.7 * height }]} visible={visible}>
      <ScrollView contentContainerStyle={styles.content}>
        <QuestionTestType position={null} question={question} setup={setup} />
        <View>
          <QuestionTestDesc question={question} setup={{ ...setup, fontSize: 12 }} />
          <QuestionTestOption {...view} review showsRight />
        </View>
        <TestAnaly {...view} set={{}} />
      </ScrollView>
      <CloseIcon name="chahao" onPress={onClose} />
    </Sheet>
  );
}

const styles = StyleSheet.create({
  sheet: { backgroundColor: colors.page },
  content: { paddingTop: size(16), paddingBottom: size(40), gap: size(12) },
});
