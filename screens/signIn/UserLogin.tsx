import { useEffect, useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Label } from '../../components/Label';
import { PressArea } from '../../components/PressArea';
import { passes, wrongPassword } from '../../components/passes';
import { Entry, PhoneEntry } from '../../components/signIn/Entry';
import { remembered } from '../../components/signIn/rememberedAccount';
import { TextLink } from '../../components/signIn/TextLink';
import { colors, font, size } from '../../components/theme';
import { UniversalBar } from '../../components/UniversalBar';
import { regularUserPassWord, regularUserPhone } from '../../core/checks';
import { back, navigate, useParams } from '../../core/navigation';
import { routerNavigate } from '../../core/pages';
import { appConfig } from '../../core/settings';
import { goHome } from '../../core/startUp';
import { forgetSignIn, local } from '../../core/storage';
import { dispatch, useSelector } from '../../core/store';
import { network } from '../../platform/network';
import { os } from '../../platform/os';
import { useFilledIn } from './useFilledIn';

async function signInAsVisitor() {
  await forgetSignIn();
  if (await dispatch({ type: 'app/visitorLogin' })) await goHome();
}

async function signInAsStudent(fields: { user_name: string; user_pass: string; login_status: boolean }) {
  if (await dispatch({ type: 'app/login', payload: fields })) await goHome();
}

const goRetrieve = () => routerNavigate('userRetrieve', { pageType: 'login' }, '找回密码');

interface TickProps {
  text: string;
  isSet: boolean;
  onPress: () => void;
  round?: boolean;
}

const Tick = ({ text, isSet, onPress, round }: TickProps) => (
  <PressArea accessibilityRole="checkbox" aria-checked={isSet} onPress={onPress} style={styles.tick}>
    <View style={[styles.box, round && styles.round]}>{isSet && <Label style={styles.mark}>✔</Label>}</View>
    <Label style={styles.text}>{text}</Label>
  </PressArea>
);

/** The older sign-in by password. No page leads here; it stays for those that still name its route. */
export function UserLogin() {
  const { isVisitor = false } = useParams<'UserLogin'>();
  const barHeight = useSelector((state) => state.app.barHeight);
  const [hadNetwork] = useState(network.isOnline);
  const { phone, setPhone, password, setPassword } = useFilledIn(remembered.UserLogin);
  const [isAutomatic, setIsAutomatic] = useState(true);
  const [isTicked, setIsTicked] = useState(false);
  const [isSigningIn, setIsSigningIn] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    void local.get('isAgreement').then((stored) => setIsTicked(stored !== null));
    return () => clearTimeout(timer.current);
  }, []);

  function tick() {
    setIsTicked(!isTicked);
    void (isTicked ? local.remove('isAgreement') : local.set('isAgreement', { state: 0 }));
  }

  function signIn() {
    void remembered.UserLogin.save(phone, password.text);
    setIsSigningIn(true);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setIsSigningIn(false), 2000);
    const isComplete = passes([
      [regularUserPhone(phone), '请输入正确格式的手机号'],
      [regularUserPassWord(password.text), wrongPassword],
      [isTicked, '请同意协议'],
    ]);
    if (!isComplete) return;
    const fields = { user_name: phone, user_pass: password.text, login_status: isAutomatic };
    signInAsStudent(fields).catch(console.log);
  }

  const offersVisitor = os === 'ios' && !isVisitor;
  const privacy = { routeName: '用户隐私协议', path: appConfig.userPrivacy };
  return (
    <UniversalBar barHeight={barHeight}>
      <ScrollView
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={styles.page}
        keyboardShouldPersistTaps="handled"
        style={styles.scroll}
      >
        <Image
          resizeMode="stretch"
          source={require('../../app/assets/images/loginGroup/login_top.png')}
          style={styles.head}
        />
        {!hadNetwork && <Label style={styles.banner}>网络连接不可用！</Label>}
        {os === 'ios' && isVisitor && (
          <PressArea accessibilityLabel="关闭" onPress={() => dispatch(back())} style={styles.close}>
            <Image source={require('../../app/assets/images/loginGroup/closeBack.png')} style={styles.closePicture} />
          </PressArea>
        )}
        <View style={styles.fields}>
          <PhoneEntry onChange={setPhone} value={phone} />
          <Entry
            icon={{ name: 'lujing893', size: 16, color: colors.textFaint }}
            kind="password"
            onChange={(text) => setPassword({ text })}
            placeholder="输入密码"
            value={password.text}
          />
          <View style={styles.row}>
            {offersVisitor ? <TextLink onPress={goRetrieve} quiet text="忘记密码" /> : <View />}
            <Tick isSet={isAutomatic} onPress={() => setIsAutomatic(!isAutomatic)} round text="自动登录" />
          </View>
          <PressArea onPress={signIn} style={[styles.button, isSigningIn && styles.busy]}>
            <Label style={styles.buttonText}>{isSigningIn ? '正 在 登 录 …' : '立 即 登 录'}</Label>
          </PressArea>
          <View style={styles.row}>
            {offersVisitor ? (
              <TextLink onPress={() => void signInAsVisitor().catch(console.log)} quiet text="游客登录" />
            ) : (
              <TextLink onPress={goRetrieve} quiet text="忘记密码" />
            )}
            <TextLink onPress={() => routerNavigate('UserRegister', null, '用户注册')} quiet text="用户注册" />
          </View>
          <View style={[styles.row, styles.agreement]}>
            <Tick isSet={isTicked} onPress={tick} text="已阅读并同意" />
            <TextLink onPress={() => dispatch(navigate('webview', privacy))} text="《用户隐私协议》" />
          </View>
        </View>
      </ScrollView>
    </UniversalBar>
  );
}

const styles = StyleSheet.create({
  scroll: { backgroundColor: colors.card },
  page: { alignItems: 'center', paddingBottom: size(24) },
  banner: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    paddingVertical: 8,
    textAlign: 'center',
    fontSize: font(12),
    color: colors.textSoft,
    backgroundColor: '#FFE8E8',
  },
  close: {
    position: 'absolute',
    top: 0,
    left: 4,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  closePicture: { width: 24, height: 24 },
  head: { width: '100%', height: size(211) },
  fields: { width: size(280), gap: size(12), marginTop: size(12) },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  agreement: { justifyContent: 'center' },
  tick: { height: 40, flexDirection: 'row', alignItems: 'center', gap: 6 },
  box: { width: 14, height: 14, borderWidth: 1, borderColor: colors.brand, alignItems: 'center' },
  round: { borderRadius: 7 },
  mark: { fontSize: 10, lineHeight: 12, color: colors.brand },
  text: { fontSize: font(12), color: colors.muted },
  button: {
    height: size(40),
    borderRadius: size(20),
    backgroundColor: colors.brand,
    alignItems: 'center',
    justifyContent: 'center',
  },
  busy: { opacity: 0.5 },
  buttonText: { fontSize: font(16), color: '#FFFFFF' },
});
