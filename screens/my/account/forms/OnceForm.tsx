import { useState } from 'react';
import { ScrollView, StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { FormFields } from '../../../../components/FormFields';
import { Label } from '../../../../components/Label';
import { colors, font, size } from '../../../../components/theme';
import { useParams } from '../../../../core/navigation';
import { dispatch, getState } from '../../../../core/store';
import { openForm } from '../openForm';
import { FormButton } from './FormButton';

interface OnceFormProps extends Pick<TextInputProps, 'placeholder' | 'keyboardType'> {
  title: string;
  /** What the field takes of a typed text. */
  clean?: (text: string) => string;
  note: string;
  warning: string;
  isSending: boolean;
  /** Gives whether the value was saved. */
  save: (value: string, leadOn: () => void) => Promise<boolean>;
  /** What a new account needs besides. */
  next: { header: string; field: 'user_nicename' | 'user_qq' };
}

/** Asks for something that can be set only once. Saved, it stays locked. */
export function OnceForm({ title, clean = String, note, warning, isSending, save, next, ...input }: OnceFormProps) {
  const { fromRouter } = useParams<'Detail'>();
  const [value, setValue] = useState('');
  const [isSaved, setSaved] = useState(false);

  function leadOn() {
    if (fromRouter !== 'login') return;
    if (getState().app.user[next.field]) dispatch({ type: 'app/isNewUser' });
    else openForm(next.header, fromRouter);
  }

  return (
    <ScrollView
      automaticallyAdjustKeyboardInsets
      contentContainerStyle={styles.page}
      keyboardShouldPersistTaps="handled"
      style={styles.scroll}
    >
      <Label style={styles.title}>{title}</Label>
      <FormFields isSending={isSending}>
        <TextInput
          {...input}
          accessibilityLabel={input.placeholder}
          allowFontScaling={false}
          autoFocus
          editable={!isSaved}
          onChangeText={(text) => setValue(clean(text))}
          placeholderTextColor={colors.textFaintest}
          style={styles.input}
          value={value}
        />
      </FormFields>
      <Label style={styles.note}>{note}</Label>
      <Label style={[styles.note, styles.warning]}>{warning}</Label>
      <FormButton
        isLocked={isSending || isSaved}
        onPress={async () => setSaved(await save(value, leadOn))}
        text="确定"
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  scroll: { backgroundColor: colors.card },
  page: { padding: size(20) },
  title: { fontSize: font(18), fontWeight: 'bold', color: colors.text },
  input: {
    height: size(50),
    marginBottom: size(15),
    padding: 0,
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
    fontSize: font(14),
    color: colors.text,
  },
  note: { fontSize: font(12), lineHeight: font(20), color: colors.textFaint },
  warning: { marginBottom: size(40), color: colors.wrong },
});
