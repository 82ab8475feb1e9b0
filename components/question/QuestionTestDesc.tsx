import { StyleSheet, View } from 'react-native';
import { colors, night, size } from '../theme';
import { QuestionText } from './QuestionText';
import type { QuestionViewProps } from './viewProps';

interface QuestionTestDescProps extends Pick<QuestionViewProps, 'question'> {
  setup: { fontSize: number; nightPattern: boolean };
}

/** What is asked: the material, then the stem. */
export function QuestionTestDesc({ question, setup }: QuestionTestDescProps) {
  const { text } = setup.nightPattern ? night : colors;
  return (
    <View style={styles.column}>
      <QuestionText color={text} fontSize={setup.fontSize} html={question.test_desc} />
      <QuestionText color={text} fontSize={setup.fontSize} html={question.test_title} />
    </View>
  );
}

const styles = StyleSheet.create({ column: { width: size(345), alignSelf: 'center' } });
