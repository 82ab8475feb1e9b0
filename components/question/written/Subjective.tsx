/*
 * Shows a text field that holds no text of its own: each change goes out through `onChange` as
 * `test_ans`, and the field draws what comes back in the question.
 */
import { StyleSheet, TextInput } from 'react-native';
import { colors, font, night, size } from '../../theme';
import type { QuestionViewProps } from '../viewProps';

/** Where the student writes his answer; it is kept with every key. */
export function Subjective({ question, onChange, setup }: QuestionViewProps) {
  const palette = setup.nightPattern ? night : colors;
  // A question without an answer gives an empty string, as undefined would leave the field
  // uncontrolled and let it keep old text.
  return (
    <TextInput
      accessibilityLabel="答案"
      allowFontScaling={false}
      multiline
      onChangeText={(test_ans) => onChange({ test_ans })}
      placeholder="在此处输入答案（本题不支持系统判断，请自行判断）"
      placeholderTextColor={palette.fieldText}
      style={[styles.box, { backgroundColor: palette.field, color: palette.fieldText }]}
      value={question.test_ans ?? ''}
    />
  );
}

const styles = StyleSheet.create({
  box: {
    width: size(345),
    height: size(150),
    alignSelf: 'center',
    borderRadius: size(8),
    padding: size(12),
    fontSize: font(16),
    textAlignVertical: 'top',
  },
});
