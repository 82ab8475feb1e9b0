import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { IconFont } from '../../components/IconFont';
import type { IconName } from '../../components/iconNames';
import { Label } from '../../components/Label';
import { PressArea } from '../../components/PressArea';
import { passes } from '../../components/passes';
import { CodeButton } from '../../components/signIn/CodeButton';
import { codeSenders } from '../../components/signIn/codeSenders';
import { Input, type InputProps } from '../../components/signIn/Entry';
import { useSmsCode } from '../../components/signIn/useSmsCode';
import { colors } from '../../components/theme';
import { regularUserPassWord, regularUserPhone } from '../../core/checks';
import { succeeded } from '../../core/requests';
import { getState } from '../../core/store';
import { sameId } from '../../models/ids';
import { upgradeRegularUsers } from '../../services/signIn';
import { signInBy } from './finishSignIn';
import { useOneAtATime } from './useOneAtATime';

const upgrade = (user_phone: string, user_pass: string, phone_code: string) =>
  signInBy('upgrade', async () => {
    const { anonymousId } = getState().app;
    const reply = await upgradeRegularUsers({ user_phone, user_pass, phone_code, anonymous_id: anonymousId });
    const { code, msg, info } = (succeeded(reply) && reply.data) || {};
    const isUpgraded = sameId(code, 0);
    return { granted: isUpgraded && info, reason: (!isUpgraded && msg) || '完善信息失败' };
  });

interface BlockProps extends InputProps {
  icon: IconName;
  label: string;
  children?: ReactNode;
}

const Block = ({ icon, label, children, ...input }: BlockProps) => (
  <View style={styles.block}>
    <View style={styles.label}>
      <IconFont color={colors.brand} name={icon} size={18} />
      <Label style={styles.labelText}>{label}</Label>
    </View>
    <View style={styles.entry}>
      <Input accessibilityLabel={label} {...input} style={[styles.input, !children && styles.beyondRule]} />
      {children}
    </View>
  </View>
);

/** Makes a regular account of a visitor's, which keeps what the visitor has practised. */
export function PerfectInfo() {
  const [phone, setPhone] = useState('');
  const [password, setPassword] = useState('');
  const [repeated, setRepeated] = useState('');
  const [code, setCode] = useState('');
  const sms = useSmsCode(phone, codeSenders.upgrade);
  const start = useOneAtATime();
  function press() {
    const isComplete = passes([
      [regularUserPhone(phone), '请输入正确手机号'],
      [regularUserPassWord(password), '密码格式不对'],
      [repeated === password, '两次密码输入不一致'],
      [code !== '', '请完善信息'],
    ]);
    if (isComplete) void start(() => upgrade(phone, password, code));
  }
  return (
    <ScrollView
      automaticallyAdjustKeyboardInsets
      contentContainerStyle={styles.page}
      keyboardShouldPersistTaps="handled"
      style={styles.scroll}
    >
      <Label style={styles.heading}>请填写一下个人信息</Label>
      <Label style={styles.reason}>为了丰富您的使用体验以及保存您的做题记录</Label>
      <Block icon="shoujihao" kind="phone" label="手机" onChange={setPhone} value={phone} />
      <Block
        icon="mima"
        kind="password"
        label="密码"
        onChange={setPassword}
        placeholder="请设置您的密码(6-12数字和字母)"
        value={password}
      />
      <Block
        icon="mima"
        kind="password"
        label="确认密码"
        onChange={setRepeated}
        placeholder="请确认您的密码(6-12数字和字母)"
        value={repeated}
      />
      <Block
        icon="yanzhengma"
        keyboardType="numeric"
        kind="code"
        label="验证码"
        most={12}
        onChange={setCode}
        placeholder="请输入验证码"
        value={code}
      >
        <CodeButton look="greyPill" sms={sms} />
      </Block>
      <PressArea onPress={press} style={styles.button}>
        <Label style={styles.buttonText}>确认完成</Label>
      </PressArea>
      {sms.check}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  scroll: { backgroundColor: '#F5F5F5' },
  page: { paddingVertical: 40, paddingHorizontal: 38 },
  heading: { fontSize: 18, fontWeight: 'bold', color: colors.text },
  reason: { marginTop: 10, marginBottom: 25, fontSize: 14, color: colors.textFaint },
  block: { marginTop: 15 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  labelText: { fontSize: 14, color: colors.text },
  entry: {
    height: 40,
    marginTop: 8,
    marginRight: 20,
    paddingLeft: 50,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: '#DDDDDD',
  },
  input: { fontSize: 12 },
  // On small phones the longest placeholder needs it.
  beyondRule: { marginRight: -20 },
  button: {
    width: 260,
    height: 40,
    marginTop: 25,
    alignSelf: 'center',
    borderRadius: 20,
    backgroundColor: colors.brand,
    alignItems: 'center',
    justifyContent: 'center',
  },
  buttonText: { fontSize: 12, color: '#FFFFFF' },
});
