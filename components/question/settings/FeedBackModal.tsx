import { KeyboardAvoidingView, Pressable, StyleSheet, TextInput, View } from 'react-native';
import { showToast } from '../../../core/messages';
import { useSelector } from '../../../core/store';
import { hideKeyboard } from '../../../platform/keyboard';
import { Dialog } from '../../dialogs/Dialog';
import { FormFields } from '../../FormFields';
import { Label } from '../../Label';
import { PressArea } from '../../PressArea';
import { colors, font, size } from '../../theme';
import { isTaken } from '../../useSubmission';
import { useHeldForm, type WrittenForm } from '../../writing/useHeldForm';
import { useWriting } from '../../writing/useWriting';
import { bankId } from '../notes/bankId';
import type { Question } from '../rules';
import { changeSetup } from './practiceSetup';
import { confirmedKinds, type Draft, errorKinds, sendReport } from './reports';

const close = () => changeSetup({ isModal: false });

/** Reports an error in the question, while `isModal` of `testSetup` is on. */
export function FeedBackModal({ question }: { question: Question }) {
  const writing = useWriting('report');
  return <ReportWindow key={bankId(question)} question={question} writing={writing} />;
}

interface ReportWindowProps {
  question: Question;
  writing: ReturnType<typeof useWriting>;
}

interface Report extends WrittenForm, Draft {}

function ReportWindow({ question, writing }: ReportWindowProps) {
  const isOpen = useSelector((state) => state.tiku.testSetup.isModal);
  // A report that did not get through waits for the next opening.
  const { form, isSending, write, send, clear } = useHeldForm<Report>(writing, {
    about: `${bankId(question)}`,
    text: '',
    errorKind: '',
  });

  function cancel() {
    close();
    if (!isSending) clear();
  }

  function submit() {
    if (isSending || writing.isSending) return showToast({ msg: '正在提交中' });
    if (!form.errorKind) return showToast({ msg: '请选择您要反馈的类型' });
    if (!form.text) return showToast({ msg: '请输入您详细的描述' });
    close();
    void send(() => sendReport(question, form), {
      isDone: isTaken,
      onDone: () => showToast({ msg: '提交成功' }),
      onFailure: () => showToast({ msg: '提交失败' }),
    });
  }

  return (
    <Dialog animation="slide" onBack={cancel} onOutside={hideKeyboard} place="fill" visible={isOpen}>
      <KeyboardAvoidingView behavior="padding" pointerEvents="box-none" style={styles.place}>
        <Pressable accessible={false} onPress={hideKeyboard} style={styles.box}>
          <Label style={styles.title}>题目纠错</Label>
          <Label style={styles.hint}>不可点击项，老师已确认无误</Label>
          <FormFields isSending={isSending}>
            <View accessibilityRole="radiogroup" style={styles.kinds}>
              {errorKinds.map(({ id, name }) => (
                <Kind
                  isChosen={form.errorKind === id}
                  isConfirmed={confirmedKinds(question).includes(id)}
                  key={id}
                  name={name}
                  onPress={() => write(() => ({ errorKind: id }))}
                />
              ))}
            </View>
            <Label style={styles.label}>
              描述<Label style={styles.star}>*</Label>
            </Label>
            <TextInput
              accessibilityLabel="描述"
              allowFontScaling={false}
              maxLength={500}
              multiline
              onChangeText={(text) => write(() => ({ text }))}
              placeholder="请详细描述试题的错误信息，以方便对题目进行审核！"
              placeholderTextColor={colors.textFaint}
              style={styles.input}
              value={form.text}
            />
          </FormFields>
          <View style={styles.buttons}>
            <PressArea
              aria-busy={isSending}
              onPress={submit}
              style={[styles.button, styles.submit, isSending && styles.busy]}
            >
              <Label style={styles.submitText}>{isSending ? '正在提交' : '提交'}</Label>
            </PressArea>
            <PressArea onPress={cancel} style={styles.button}>
              <Label style={styles.cancelText}>取消</Label>
            </PressArea>
          </View>
        </Pressable>
      </KeyboardAvoidingView>
    </Dialog>
  );
}

interface KindProps {
  name: string;
  isChosen: boolean;
  isConfirmed: boolean;
  onPress(): void;
}

const Kind = ({ name, isChosen, isConfirmed, onPress }: KindProps) => (
  <PressArea
    accessibilityRole="radio"
    aria-checked={isChosen}
    disabled={isConfirmed}
    onPress={onPress}
    style={styles.kind}
  >
    <View style={[styles.ring, isChosen && styles.chosenRing, isConfirmed && styles.confirmedRing]}>
      {isChosen && <View style={styles.dot} />}
    </View>
    <Label style={[styles.kindName, isConfirmed && styles.confirmedName]}>{name}</Label>
  </PressArea>
);

const confirmed = '#DBDBDB';
const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  box: { width: size(330), borderRadius: size(8), padding: size(20), backgroundColor: colors.card, cursor: 'auto' },
  title: { fontSize: font(18), fontWeight: 'bold', color: colors.text, textAlign: 'center' },
  hint: { marginTop: size(6), fontSize: font(12), color: colors.textFaint, textAlign: 'center' },
  kinds: { marginVertical: size(10), flexDirection: 'row', flexWrap: 'wrap' },
  kind: { width: '50%', height: 40, flexDirection: 'row', alignItems: 'center', gap: size(8) },
  ring: {
    width: 18,
    height: 18,
    borderRadius: 9,
    borderWidth: 1,
    borderColor: colors.textFaint,
    alignItems: 'center',
    justifyContent: 'center',
  },
  chosenRing: { borderColor: colors.brand },
  confirmedRing: { borderColor: confirmed },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: colors.brand },
  kindName: { fontSize: font(14), color: colors.text },
  confirmedName: { color: confirmed },
  label: { fontSize: font(14), color: colors.text },
  star: { color: colors.wrong },
  input: {
    height: 100,
    marginVertical: size(10),
    borderRadius: size(4),
    borderWidth: 1,
    borderColor: colors.line,
    padding: size(10),
    fontSize: font(14),
    color: colors.text,
    textAlignVertical: 'top',
  },
  buttons: { flexDirection: 'row', gap: size(15) },
  button: {
    flex: 1,
    height: Math.max(40, size(40)),
    borderRadius: size(20),
    backgroundColor: '#F2F2F2',
    alignItems: 'center',
    justifyContent: 'center',
  },
  submit: { backgroundColor: colors.brand },
  busy: { opacity: 0.5 },
  submitText: { fontSize: font(16), color: '#FFFFFF' },
  cancelText: { fontSize: font(16), color: colors.text },
});
