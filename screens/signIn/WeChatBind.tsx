import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { handleCustomerService } from '../../components/customerService';
import { CardButton } from '../../components/dialogs/CardButton';
import { CloseIcon } from '../../components/dialogs/CloseIcon';
import { Dialog } from '../../components/dialogs/Dialog';
import { IconFont } from '../../components/IconFont';
import { Label } from '../../components/Label';
import { OnPicture } from '../../components/OnPicture';
import { PressArea } from '../../components/PressArea';
import { signOut } from '../../components/signIn/signOut';
import { colors, font, size } from '../../components/theme';
import { useSubmission } from '../../components/useSubmission';
import { useWaitingSign } from '../../components/useWaitingSign';
import { back, getActiveRouteName } from '../../core/navigation';
import { succeeded } from '../../core/requests';
import { picture } from '../../core/settings';
import { goHome } from '../../core/startUp';
import { dispatch, getState, useSelector } from '../../core/store';
import { sameId } from '../../models/ids';
import { wechat } from '../../platform/wechat';
import { weChatLoginAction } from '../../services/signIn';
import { authorise } from './authorise';
import { goesOnBelow } from './goesOnBelow';

const benefits = [
  '一键咨询班主任',
  '个性化学习方案推送',
  '直播课以及公开课上课提醒',
  '打卡排行榜需要获取您的微信头像及昵称',
];

/** However the screen was left for the launch picture, the system's own ways included, the user goes on home. */
function useWayHome() {
  useEffect(
    () => () => {
      if (getActiveRouteName(getState().router) === 'HomeView') void goHome();
    },
    [],
  );
}

/** Back to what waited for the sign-in, else home. */
function goOn() {
  const { app, router } = getState();
  return goesOnBelow(router.routes.slice(0, -1), app.user) ? dispatch(back()) : goHome();
}

interface Tip {
  text: string;
  /** The school refused, so its customer service can help. */
  isRefusal?: boolean;
}

/** Asks a signed-in user to bind WeChat; the server says whether it may be skipped. */
export function WeChatBind() {
  const { id, need_bind_wechat } = useSelector((state) => state.app.user);
  const [tip, setTip] = useState<Tip>();
  const { isSending, submit } = useSubmission();
  useWaitingSign(isSending);
  const { top } = useSafeAreaInsets();
  useWayHome();

  function leave() {
    if (!sameId(need_bind_wechat, 1)) return goOn();
    void signOut();
    return goHome('XueIndex');
  }

  async function bind() {
    if (!(await wechat.isInstalled().catch(() => false))) return setTip({ text: '当前设备未安装微信，绑定失败！' });
    const code = await authorise();
    if (!code) return;
    await submit(() => weChatLoginAction({ user_id: id, code }), {
      isDone: (reply) => succeeded(reply) && !!reply.data?.id,
      onFailure: (reply, error) => !error && setTip({ text: reply?.msg || '绑定失败！', isRefusal: true }),
      onDone: (user) => sameId(getState().app.user.id, id) && dispatch({ type: 'app/updateState', payload: { user } }),
      leadOn: () => void goOn(),
    });
  }

  return (
    <OnPicture source={{ uri: picture('/rn/app/login/bindWeChat.png') }} style={styles.page}>
      <View style={[styles.head, { marginTop: top }]}>
        <PressArea accessibilityLabel="返回" onPress={() => void leave()} style={styles.back}>
          <IconFont color={colors.text} name="zu863" size={14} />
        </PressArea>
        {sameId(need_bind_wechat, 0) && (
          <PressArea onPress={() => void goOn()} style={styles.skip}>
            <Label style={styles.skipText}>跳过</Label>
          </PressArea>
        )}
      </View>
      <View style={styles.block}>
        <Label style={styles.title}>{'为了更好的用户体验\n请您绑定微信'}</Label>
        {benefits.map((benefit) => (
          <View key={benefit} style={styles.benefit}>
            <Image source={{ uri: picture('/rn/app/login/tick.png') }} style={styles.tick} />
            <Label style={styles.text}>{benefit}</Label>
          </View>
        ))}
      </View>
      <CardButton
        fontSize={16}
        height={48}
        onPress={() => void bind().catch(console.log)}
        style={styles.bind}
        text="立即绑定"
      />
      <TipDialog onClose={() => setTip(undefined)} tip={tip} />
    </OnPicture>
  );
}

function TipDialog({ tip, onClose }: { tip?: Tip; onClose: () => void }) {
  const press = () => {
    onClose();
    if (tip?.isRefusal) void handleCustomerService();
  };
  return (
    <Dialog visible={!!tip}>
      <View accessibilityViewIsModal style={styles.card}>
        <Label style={styles.cardTitle}>温馨提示</Label>
        <Label style={styles.cardText}>{tip?.text}</Label>
        <CardButton onPress={press} text={tip?.isRefusal ? '联系客服' : '确定'} />
        <CloseIcon color="#000000" name="shenqingtuikuan-01" onPress={onClose} />
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', backgroundColor: colors.card },
  head: { height: 40, alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'space-between' },
  back: { width: 44, height: 40, alignItems: 'center', justifyContent: 'center' },
  skip: { minWidth: 64, height: 40, alignItems: 'center', justifyContent: 'center' },
  skipText: { fontSize: font(14), color: '#707070' },
  block: { width: size(311), marginTop: size(60) },
  title: { marginBottom: size(24), fontSize: font(24), lineHeight: size(36), fontWeight: 'bold', color: '#002613' },
  benefit: { flexDirection: 'row', alignItems: 'center', gap: size(8), marginBottom: size(12) },
  tick: { width: 13, height: 13 },
  text: { flex: 1, fontSize: font(14), color: colors.textSoft },
  bind: { width: size(311), marginTop: size(16) },
  card: { width: size(329), padding: size(24), borderRadius: 8, backgroundColor: colors.card, gap: size(20) },
  cardTitle: { fontSize: font(16), fontWeight: 'bold', color: colors.text, textAlign: 'center' },
  cardText: { fontSize: font(14), lineHeight: size(22), color: colors.text, textAlign: 'center' },
});
