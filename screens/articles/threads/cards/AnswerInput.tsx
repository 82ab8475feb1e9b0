import { type StyleProp, StyleSheet, TextInput, type TextStyle, View, type ViewStyle } from 'react-native';
import { Label } from '../../../../components/Label';
import { colors, font, size } from '../../../../components/theme';

export interface Written {
  /** As it was typed. */
  text: string;
  /** Without the white space around it. */
  value: string;
  /** With it. */
  length: number;
}

interface AnswerInputProps {
  /** What it shows. */
  text: string;
  /** How long the text should be at most; it is only counted. */
  maxLength?: number;
  inputTitle?: string;
  inputPlaceholder?: string;
  textAlign?: TextStyle['textAlignVertical'];
  onChangeText: (written: Written) => void;
  answerInputCardStyle?: StyleProp<ViewStyle>;
  answerInputTitleStyle?: StyleProp<TextStyle>;
  answerInputViewStyle?: StyleProp<ViewStyle>;
  textInputStyle?: StyleProp<TextStyle>;
}

/** A field for a longer text, below its title. */
export const AnswerInput = ({
  text,
  maxLength,
  inputTitle = '输入框标题',
  inputPlaceholder = '输入提示语句',
  textAlign = 'center',
  onChangeText,
  answerInputCardStyle,
  answerInputTitleStyle,
  answerInputViewStyle,
  textInputStyle,
}: AnswerInputProps) => (
  <View style={[styles.card, answerInputCardStyle]}>
    <Label style={[styles.title, answerInputTitleStyle]}>{inputTitle}</Label>
    <View style={[styles.box, answerInputViewStyle]}>
      <TextInput
        accessibilityLabel={inputTitle}
        allowFontScaling={false}
        multiline
        onChangeText={(typed) => onChangeText({ text: typed, value: typed.trim(), length: typed.length })}
        placeholder={inputPlaceholder}
        placeholderTextColor={colors.textFaint}
        style={[styles.text, { textAlignVertical: textAlign }, textInputStyle]}
        value={text}
      />
      {maxLength !== undefined && (
        <Label style={styles.counter}>
          <Label style={text.length > maxLength && styles.tooLong}>{text.length}</Label>/{maxLength}
        </Label>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { width: size(343), alignSelf: 'center', gap: size(12) },
  title: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
  box: { height: size(170), padding: size(12), borderRadius: size(8), backgroundColor: colors.card },
  text: { flex: 1, padding: 0, fontSize: font(14), lineHeight: font(22), color: colors.text },
  counter: { fontSize: font(12), color: colors.textFaint, textAlign: 'right' },
  tooLong: { color: '#F6564D' },
});
