import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { Label } from '../Label';
import { colors, font, size } from '../theme';

interface FieldProps extends Pick<TextInputProps, 'placeholder' | 'keyboardType'> {
  label: string;
  value: string | undefined;
  /** The label stands above a long placeholder. */
  below?: boolean;
  /** Left out: it can only be read. */
  onChange?: (text: string) => void;
}

/** A line of an agreement: what it asks for or says, and the answer. */
export const Field = ({ label, value = '', below, onChange, ...input }: FieldProps) => (
  <View style={below ? styles.column : styles.row}>
    <Label style={styles.label}>{label}</Label>
    {onChange ? (
      <TextInput
        {...input}
        accessibilityLabel={label}
        allowFontScaling={false}
        onChangeText={onChange}
        placeholderTextColor={colors.textFaintest}
        style={[!below && styles.fill, styles.value, styles.input]}
        value={value}
      />
    ) : (
      <Label selectable style={[!below && styles.fill, styles.value]}>
        {value}
      </Label>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { minHeight: size(30), flexDirection: 'row', alignItems: 'center' },
  column: { gap: size(4) },
  fill: { flex: 1 },
  label: { fontSize: font(13), color: colors.textSoft },
  value: { fontSize: font(13), color: colors.text },
  input: {
    height: 40,
    paddingVertical: 0,
    paddingHorizontal: size(8),
    borderRadius: size(4),
    backgroundColor: colors.field,
  },
});
