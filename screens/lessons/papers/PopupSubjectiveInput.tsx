import { StyleSheet, TextInput, View } from 'react-native';
import { QuestionText } from '../../../components/question/QuestionText';
import { colors, font, size } from '../../../components/theme';
import type { PaperQuestion } from './courseExitModal';

interface PopupSubjectiveInputProps {
  test: PaperQuestion;
  onChange: (text: string) => void;
}

const placeholder = '请编辑评价内容（选填）';

/** A question that may be answered in words. */
export const PopupSubjectiveInput = ({ test, onChange }: PopupSubjectiveInputProps) => (
  <View>
    <QuestionText color={colors.text} fontSize={14} html={test.test_desc} />
    <QuestionText color={colors.text} fontSize={14} html={test.test_title} />
    <TextInput
      accessibilityLabel={placeholder}
      allowFontScaling={false}
      multiline
      onChangeText={onChange}
      placeholder={placeholder}
      placeholderTextColor={colors.textFaint}
      style={styles.field}
      underlineColorAndroid="transparent"
      value={String(test.user_test_answer)}
    />
  </View>
);

const styles = StyleSheet.create({
  field: {
    height: size(150),
    marginTop: size(8),
    padding: size(12),
    borderRadius: size(8),
    backgroundColor: colors.field,
    fontSize: font(16),
    lineHeight: size(30),
    color: colors.fieldText,
    textAlignVertical: 'top',
  },
});
