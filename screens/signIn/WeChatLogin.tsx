import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { CardButton, looks } from '../../components/dialogs/CardButton';
import { size } from '../../components/theme';
import { reasonOf } from '../../core/messages';
import { useVisit } from '../../core/navigation';
import { routerNavigate } from '../../core/pages';
import { succeeded } from '../../core/requests';
import { wCLoginAction } from '../../services/signIn';
import { Agreement } from './Agreement';
import { authorise } from './authorise';
import { withConsent } from './consentGate';
import { signInBy } from './finishSignIn';
import { LoginPage, PageTitle } from './LoginPage';
import { OtherWays, RoundWay } from './OtherWays';
import { useOneAtATime } from './useOneAtATime';

const signInByWeChat = (isHere: () => boolean) =>
  signInBy('weChat', async (isNewest) => {
    const code = await authorise(isNewest);
    // The school would end the newer sign-in for this one.
    if (!code || !isNewest()) return;
    const reply = await wCLoginAction({ code });
    const granted = succeeded(reply) && reply.data;
    if (granted && !granted.user?.user_phone) {
      if (isHere() && isNewest()) routerNavigate('BindPhone', { union_id: granted.union_id }, '微信登录');
      return;
    }
    return { granted, reason: reasonOf(reply) };
  });

/** Where everyone lands who has to sign in and has WeChat. */
export function WeChatLogin() {
  const [isTicked, setIsTicked] = useState(false);
  const markVisit = useVisit();
  const start = useOneAtATime();
  return (
    <LoginPage
      foot={<Agreement isTicked={isTicked} onTick={setIsTicked} />}
      title={
        <View style={styles.title}>
          <Image source={require('../../app/assets/images/loginGroup/Login_logo.png')} style={styles.logo} />
          <PageTitle text="欢迎来到Tarvel" />
        </View>
      }
    >
      <View style={styles.buttons}>
        <CardButton
          fontSize={16}
          height={48}
          onPress={() => withConsent(isTicked, () => void start(() => signInByWeChat(markVisit())))}
          text="微信登录"
        />
        <CardButton
          fontSize={16}
          height={48}
          look={looks.outline}
          onPress={() => routerNavigate('VerificationCodeLoginDom', null, '微信登录')}
          text="手机号登录"
        />
      </View>
      <OtherWays apple="appleAtLanding" isTicked={isTicked}>
        <RoundWay
          name="账号密码登录"
          onPress={() => routerNavigate('phoneLogin', null, '微信登录')}
          picture={require('../../app/assets/images/loginGroup/phoneLoginIcon.png')}
        />
      </OtherWays>
    </LoginPage>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'flex-end', gap: size(12) },
  logo: { width: 44, height: 44, marginBottom: size(-6) },
  buttons: { gap: size(16) },
});
