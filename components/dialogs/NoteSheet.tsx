import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { Label } from '../Label';
import { Spinner } from '../loading/Spinner';
import { PressArea } from '../PressArea';
import { colors, font, size } from '../theme';
import { Sheet } from './Sheet';

interface NoteSheetProps {
  /** Left out: as long as it is drawn. While it is drawn, it keeps what was written. */
  visible?: boolean;
  title: string;
  /** What it begins with. Where this changes later, what the student has left as it was changes too. */
  note?: string;
  placeholder: string;
  maxLength?: number;
  /** Of the field, in units of the design. */
  height?: number;
  onCancel(): void;
  onSave(text: string): void;
  isSaving: boolean;
}

/** Where the student writes a few lines. */
export function NoteSheet({
  visible,
  title,
  note = '',
  placeholder,
  maxLength,
  height = 150,
  onCancel,
  onSave,
  isSaving,
}: NoteSheetProps) {
  const [text, setText] = useState(note);
  const [begun, setBegun] = useState(note);
  if (note !== begun) {
    setBegun(note);
    if (text === begun) setText(note);
  }
  return (
    <Sheet onBack={onCancel} style={styles.sheet} visible={visible}>
      <View style={styles.head}>
        <PressArea onPress={onCancel} style={styles.button}>
          <Label style={styles.cancel}>取消</Label>
        </PressArea>
        <Label style={styles.title}>{title}</Label>
        <PressArea disabled={isSaving} onPress={() => onSave(text)} style={styles.button}>
          {isSaving ? <Spinner says="正在提交" /> : <Label style={styles.save}>添加</Label>}
        </PressArea>
      </View>
      <TextInput
        accessibilityLabel={title}
        allowFontScaling={false}
        editable={!isSaving}
        maxLength={maxLength}
        multiline
        onChangeText={setText}
        placeholder={placeholder}
        placeholderTextColor={colors.textFaint}
        style={[styles.input, { height: size(height) }]}
        value={text}
      />
    </Sheet>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: size(15) },
  head: { height: size(50), flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  button: { minWidth: 48, minHeight: 40, alignItems: 'center', justifyContent: 'center' },
  cancel: { fontSize: font(14), color: colors.textFaint },
  title: { fontSize: font(16), color: colors.text },
  save: { fontSize: font(14), color: colors.brand },
  input: {
    marginBottom: size(15),
    borderRadius: 8,
    padding: size(12),
    fontSize: font(14),
    lineHeight: 25,
    color: colors.text,
    backgroundColor: '#EEEEEE',
    textAlignVertical: 'top',
  },
});
