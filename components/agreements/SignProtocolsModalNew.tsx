import { useState } from 'react';
import { Image, KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { currencyDate } from '../../core/dates';
import { showToast } from '../../core/messages';
import { signProtocol } from '../../services/agreements';
import { CardButton } from '../dialogs/CardButton';
import { Dialog } from '../dialogs/Dialog';
import { FormFields } from '../FormFields';
import { Label } from '../Label';
import { PressArea } from '../PressArea';
import { colors, font, size } from '../theme';
import { useToday } from '../useToday';
import { Field } from './Field';
import { identityVerification } from './identity';
import { Paper } from './Paper';
import { type Agreement, isAgreement, isSignable, signState } from './records';
import type { SigningProps } from './signingProps';
import { useNote } from './useNote';
import { useSigning } from './useSigning';

/** 课程服务协议: an agreement with both parties, to be read whole and signed. */
export function SignProtocolsModalNew({ isSignModal, signProtocolsData, ...form }: SigningProps) {
  const agreement = signProtocolsData?.find(isAgreement) ?? signProtocolsData?.[0];
  return (
    <Dialog animation="slide" dim={0} place="fill" visible={isSignModal && !!agreement}>
      {agreement && <Form agreement={agreement} {...form} />}
    </Dialog>
  );
}

const declaration =
  '乙方声明：本人已完整阅读本协议全部内容，特别是标有▶符号的条款。本人对协议中关于课程性质、版本差异、通关保障条件、退费规则、知识产权保护、违约责任等涉及本人重大权益的约定已充分知悉并理解。本人自愿接受本协议约束，按照约定享有权利、履行义务。';

const nothing = { user_name: '', id_card: '', user_tel: '', sign_name: '' };
type Entries = typeof nothing;

const trimmed = (entries: Entries) =>
  Object.fromEntries(Object.entries(entries).map(([name, text]) => [name, text.trim()])) as Entries;

interface FormProps extends Pick<SigningProps, 'hideSignModal' | 'canClose'> {
  agreement: Agreement;
}

function Form({ agreement, hideSignModal, canClose }: FormProps) {
  const { top, bottom } = useSafeAreaInsets();
  const today = useToday();
  const [entries, setEntries] = useState(nothing);
  const [isDeclared, setDeclared] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  const [isDone, setDone] = useState(false);
  const { tell, note } = useNote('45%');
  const { isSending, sign } = useSigning((failure) => {
    setFailed(true);
    tell(failure);
  });

  const state = signState(agreement);
  const isOpen = isSignable(agreement);
  const signer = trimmed(entries);
  const isComplete = isOpen && isDeclared && Object.values(signer).every(Boolean);
  const isBusy = isSending || isDone;

  function save() {
    if (signer.user_name !== signer.sign_name) return tell('乙方姓名与乙方签名必须一致！');
    if (!identityVerification(signer.id_card, 'form')) return tell('请输入正确的身份证号！');
    sign(
      () => signProtocol({ id: agreement.id, ...signer }),
      () => {
        setDone(true);
        showToast({ msg: '提交成功！' });
        hideSignModal();
      },
    );
  }
  /** A line that is filled in while the agreement can be signed. */
  const entry = (name: keyof Entries, signed: string | undefined) =>
    isOpen
      ? { value: entries[name], onChange: (text: string) => setEntries({ ...entries, [name]: text }) }
      : { value: signed };

  return (
    <KeyboardAvoidingView behavior="padding" style={[styles.page, { paddingTop: top }]}>
      <View style={styles.head}>
        <Label accessibilityRole="header" style={styles.title}>
          课程服务协议
        </Label>
        {(canClose || !isOpen || hasFailed) && (
          <PressArea onPress={() => hideSignModal()} style={styles.close}>
            <Label style={styles.closeText}>关闭</Label>
          </PressArea>
        )}
      </View>
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <Field label="版本：" value={agreement.soft_name} />
        <Field label="协议编号：" value={agreement.protocol_no} />
        <Field label="甲方（服务方）：" value={agreement.service_provider} />
        <Field label="统一社会信用代码：" value={agreement.credit_code} />
        <Field label="住所地：" value={agreement.service_address} />
        <View style={styles.divider} />
        <FormFields isSending={isBusy} style={styles.entries}>
          <Field label="乙方姓名：" placeholder="请输入您的真实姓名" {...entry('user_name', agreement.user_name)} />
          <Field label="身份证号：" placeholder="请输入身份证号" {...entry('id_card', agreement.IDCard)} />
          <Field
            keyboardType="phone-pad"
            label="联系电话："
            placeholder="请输入您课程绑定的手机号"
            {...entry('user_tel', agreement.user_tel)}
          />
        </FormFields>
        <View style={styles.divider} />
        <Paper html={agreement.protocol_content} room={(window) => window - 2 * inset} />
        <View style={styles.divider} />
        <Label style={styles.party}>甲方（盖章）：</Label>
        {agreement.gz_url ? (
          <Image resizeMode="contain" source={{ uri: agreement.gz_url }} style={styles.seal} />
        ) : null}
        <FormFields isSending={isBusy}>
          <Field label="乙方签名：" placeholder="请输入您的真实姓名" {...entry('sign_name', agreement.sign_name)} />
        </FormFields>
        <Field label="日期：" value={state === 'signed' ? currencyDate(agreement.sign_time, 1) : today} />
        {state === 'open' && (
          <>
            <PressArea
              accessibilityLabel={declaration}
              accessibilityRole="checkbox"
              accessibilityState={{ checked: isDeclared }}
              disabled={!isOpen}
              onPress={() => setDeclared(!isDeclared)}
              style={styles.declaration}
            >
              <View style={styles.box}>{isDeclared && <Label style={styles.tick}>✓</Label>}</View>
              <Label style={styles.declared}>{declaration}</Label>
            </PressArea>
            <CardButton
              disabled={!isComplete || isBusy}
              fontSize={16}
              height={42}
              onPress={save}
              style={[styles.save, (!isComplete || isBusy) && styles.inactive]}
              text={isBusy ? '提交中...' : '保存'}
            />
          </>
        )}
        {state === 'expired' && <Label style={styles.expired}>已失效</Label>}
        <View style={{ height: bottom }} />
      </ScrollView>
      {note}
    </KeyboardAvoidingView>
  );
}

const inset = size(16);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.card, cursor: 'auto' },
  head: { height: 44, justifyContent: 'center' },
  title: { fontSize: font(17), fontWeight: 'bold', color: colors.text, textAlign: 'center' },
  close: { position: 'absolute', right: 0, height: 44, paddingHorizontal: inset, justifyContent: 'center' },
  closeText: { fontSize: font(14), color: colors.textSoft },
  content: { paddingHorizontal: inset, paddingBottom: size(24), gap: size(4) },
  entries: { gap: size(4) },
  divider: { height: 1, marginVertical: size(8), backgroundColor: colors.line },
  party: { fontSize: font(13), lineHeight: size(30), color: colors.textSoft },
  seal: { width: size(120), height: size(120) },
  declaration: { flexDirection: 'row', gap: size(8), marginTop: size(12) },
  box: {
    width: 18,
    height: 18,
    borderRadius: 3,
    borderWidth: 1,
    borderColor: colors.textFaint,
    alignItems: 'center',
    justifyContent: 'center',
  },
  tick: { fontSize: 13, lineHeight: 16, fontWeight: 'bold', color: colors.brand },
  declared: { flex: 1, fontSize: font(12), lineHeight: font(18), color: colors.textSoft },
  save: { alignSelf: 'center', width: size(311), marginTop: size(16) },
  inactive: { opacity: 0.45 },
  expired: { marginTop: size(16), fontSize: font(14), color: colors.textFaint, textAlign: 'center' },
});
