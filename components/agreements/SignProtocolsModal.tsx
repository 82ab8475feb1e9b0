import { type ReactNode, useState } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { agreeNote, signProtocol } from '../../services/agreements';
import { CardButton, looks } from '../dialogs/CardButton';
import { Dialog } from '../dialogs/Dialog';
import { FormFields } from '../FormFields';
import { Label } from '../Label';
import { PressArea } from '../PressArea';
import { colors, font, size } from '../theme';
import { Field } from './Field';
import { identityVerification } from './identity';
import { Paper } from './Paper';
import { type Agreement, type CourseNote, isAccepted, isAgreement, signState } from './records';
import type { SigningProps } from './signingProps';
import { useNote } from './useNote';
import { useSigning } from './useSigning';

/** Notices and older agreements, one after the other. */
export function SignProtocolsModal({ isSignModal, signProtocolsData, hideSignModal, canClose }: SigningProps) {
  const [place, setPlace] = useState(0);
  const record = signProtocolsData?.[place];
  function moveOn() {
    if (signProtocolsData?.[place + 1]) return setPlace(place + 1);
    setPlace(0);
    hideSignModal();
  }
  const sheet = { canClose, onDone: moveOn };
  return (
    <Dialog place="fill" visible={isSignModal && !!record}>
      {record && (
        <KeyboardAvoidingView behavior="padding" style={styles.place}>
          {isAgreement(record) ? (
            <AgreementSheet agreement={record} key={place} {...sheet} />
          ) : (
            <CourseNoteSheet key={place} note={record} {...sheet} />
          )}
        </KeyboardAvoidingView>
      )}
    </Dialog>
  );
}

interface SheetProps {
  canClose?: boolean;
  onDone: () => void;
}

function CourseNoteSheet({ note, canClose, onDone }: SheetProps & { note: CourseNote }) {
  const message = useNote('40%');
  const [hasFailed, setFailed] = useState(false);
  const { isSending, sign } = useSigning((failure) => {
    setFailed(true);
    message.tell(failure, true);
  });
  const accept = () => {
    message.hush();
    sign(() => agreeNote({ id: note.id }), onDone);
  };
  const wasAccepted = isAccepted(note);
  return (
    <Sheet
      foot={
        wasAccepted ? (
          <Label style={styles.over}>我已阅读并同意</Label>
        ) : (
          <CardButton look={looks.green} onPress={accept} text={isSending ? '提交中...' : '我已阅读并同意'} />
        )
      }
      html={note.note_content}
      note={message.note}
      onClose={canClose || wasAccepted || hasFailed ? onDone : undefined}
      title={note.note_title}
    />
  );
}

function AgreementSheet({ agreement, onDone }: SheetProps & { agreement: Agreement }) {
  const [name, setName] = useState('');
  const [card, setCard] = useState('');
  const message = useNote('40%');
  const { isSending, sign } = useSigning((failure) => message.tell(failure, true));
  const state = signState(agreement);
  const isOpen = state === 'open';
  function save() {
    if (!name) return message.tell('请完善相关信息后再提交！');
    if (!identityVerification(card, 'dialog')) return message.tell('请输入正确的身份证号！');
    message.hush();
    sign(() => signProtocol({ id: agreement.id, user_name: name, id_card: card }), onDone);
  }
  return (
    <Sheet
      foot={
        isOpen ? (
          <CardButton onPress={save} text={isSending ? '提交中...' : '保存'} />
        ) : (
          state === 'expired' && <Label style={styles.over}>已失效</Label>
        )
      }
      html={agreement.protocol_content}
      note={message.note}
      onClose={onDone}
      title={agreement.protocol_title}
    >
      {state !== 'expired' && (
        <FormFields isSending={isSending} style={styles.signer}>
          <Label style={styles.signerTitle}>协议人信息</Label>
          <Field
            below
            label="协议人:"
            onChange={isOpen ? setName : undefined}
            placeholder="请输入您的真实姓名"
            value={isOpen ? name : agreement.user_name}
          />
          <Field
            below
            label="协议人身份证号:"
            onChange={isOpen ? setCard : undefined}
            placeholder="请输入您正确的身份证号，考试后核对成绩"
            value={isOpen ? card : agreement.IDCard}
          />
          <Label style={styles.tip}>请确保您填写的信息与您考试信息一致！协议成功提交后即协议生效。</Label>
        </FormFields>
      )}
    </Sheet>
  );
}

interface PageProps {
  title: string | undefined;
  html: string | undefined;
  /** Without it, it can't be closed. */
  onClose?: () => void;
  foot: ReactNode;
  note: ReactNode;
  children?: ReactNode;
}

const Sheet = ({ title, html, onClose, foot, note, children }: PageProps) => (
  <View accessibilityViewIsModal style={styles.card}>
    <View style={styles.head}>
      {onClose && (
        <PressArea onPress={onClose} style={styles.close}>
          <Label style={styles.closeText}>关闭</Label>
        </PressArea>
      )}
    </View>
    <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled" style={styles.scroll}>
      <Label accessibilityRole="header" style={styles.title}>
        {title}
      </Label>
      <Paper html={html} room={() => size(335) - 2 * inset} />
      {children}
    </ScrollView>
    <View style={styles.foot}>{foot}</View>
    {note}
  </View>
);

const inset = size(16);

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: {
    width: size(335),
    maxHeight: '75%',
    borderRadius: size(12),
    backgroundColor: colors.card,
    overflow: 'hidden',
    cursor: 'auto',
  },
  head: { height: 40, alignItems: 'flex-end' },
  close: { height: 40, paddingHorizontal: inset, justifyContent: 'center' },
  closeText: { fontSize: font(14), color: colors.textSoft },
  scroll: { flexGrow: 0 },
  content: { paddingHorizontal: inset, paddingBottom: size(16), gap: size(12) },
  title: { fontSize: font(16), fontWeight: 'bold', color: colors.text, textAlign: 'center' },
  signer: { gap: size(6) },
  signerTitle: { fontSize: font(14), fontWeight: 'bold', color: colors.text },
  tip: { fontSize: font(12), color: colors.orange },
  foot: { paddingHorizontal: size(40), paddingVertical: size(12) },
  over: { fontSize: font(14), lineHeight: 40, color: colors.textFaint, textAlign: 'center' },
});
