import { useState } from 'react';
import { ScrollView, StyleSheet, TextInput, View } from 'react-native';
import { GradientButton } from '../../../../components/buttons';
import { Label } from '../../../../components/Label';
import { colors, font, size } from '../../../../components/theme';
import { showToast } from '../../../../core/messages';

const longest = 200;

export function ReasonStep({ onDone }: { onDone: (reason: string) => void }) {
  const [reason, setReason] = useState('');
  function write(text: string) {
    if (text.length <= longest) setReason(text);
    else showToast({ msg: '最多输入200字！' });
  }
  function goOn() {
    if (reason.length < 5) showToast({ msg: '输入至少需要5个字符' });
    else onDone(reason);
  }
  return (
    <ScrollView
      automaticallyAdjustKeyboardInsets
      contentContainerStyle={styles.page}
      keyboardShouldPersistTaps="handled"
    >
      <Label style={styles.title}>请填写注销原因，以便我们更好的改进</Label>
      <View style={styles.field}>
        <TextInput
          accessibilityLabel="注销原因"
          allowFontScaling={false}
          maxLength={500}
          multiline
          onChangeText={write}
          placeholder="不少于五个字，最多不超过两百字！"
          placeholderTextColor="#C9C9C9"
          style={styles.input}
          value={reason}
        />
        <Label style={styles.count}>
          {reason.length}/{longest}
        </Label>
      </View>
      <GradientButton btnText="下一步" customBtnStyle={styles.button} onClickBtn={goOn} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: size(20), gap: size(16) },
  title: { fontSize: font(16), color: colors.text },
  field: { padding: size(12), borderRadius: 8, backgroundColor: '#F6F6F6' },
  input: {
    height: size(150),
    padding: 0,
    fontSize: font(14),
    lineHeight: 22,
    color: colors.text,
    textAlignVertical: 'top',
  },
  count: { fontSize: font(12), textAlign: 'right', color: colors.textFaint },
  button: { width: size(284), height: size(44), marginTop: size(24), alignSelf: 'center' },
});
