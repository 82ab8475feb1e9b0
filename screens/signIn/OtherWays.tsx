import { type ReactNode, useEffect, useState } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { AppleLoginView } from '../../components/AppleLoginView';
import { Label } from '../../components/Label';
import { PressArea } from '../../components/PressArea';
import { colors, font, size } from '../../components/theme';
import { back, navigate, useVisit } from '../../core/navigation';
import { dispatch } from '../../core/store';
import { os } from '../../platform/os';
import { wechat } from '../../platform/wechat';
import { type AppleWay, signInByApple } from './apple';
import { askForTick } from './consentGate';
import { useOneAtATime } from './useOneAtATime';

/** Taken for granted until the phone says otherwise. */
export function useHasWeChat() {
  const [hasWeChat, setHasWeChat] = useState(true);
  useEffect(() => {
    wechat.isInstalled().then(setHasWeChat, () => setHasWeChat(false));
  }, []);
  return hasWeChat;
}

interface OtherWaysProps {
  apple: AppleWay;
  isTicked: boolean;
  children: ReactNode;
}

/** The round buttons under a sign-in: those given, and Apple's on an iPhone. */
export const OtherWays = ({ apple, isTicked, children }: OtherWaysProps) => (
  <View style={styles.ways}>
    <View style={styles.heading}>
      <View style={styles.bar} />
      <Label style={styles.text}>其它登录方式</Label>
      <View style={styles.bar} />
    </View>
    <View style={styles.row}>
      {children}
      {os === 'ios' && (
        <View>
          <RoundWay
            name="苹果ID登录"
            onPress={askForTick}
            picture={require('../../app/assets/images/loginGroup/appleLoginIcon.png')}
          />
          {isTicked && <AppleSignIn way={apple} />}
        </View>
      )}
    </View>
  </View>
);

/** Lies over Apple's picture. */
function AppleSignIn({ way }: { way: AppleWay }) {
  const markVisit = useVisit();
  const start = useOneAtATime();
  return (
    <View style={StyleSheet.absoluteFill}>
      <AppleLoginView onAsk={(answer) => void start(() => signInByApple(way, answer, markVisit()))} />
    </View>
  );
}

interface RoundWayProps {
  name: string;
  picture: ImageSourcePropType;
  onPress: () => void;
}

export const RoundWay = ({ name, picture, onPress }: RoundWayProps) => (
  <PressArea onPress={onPress} style={styles.way}>
    <Image source={picture} style={styles.picture} />
    <Label style={styles.text}>{name}</Label>
  </PressArea>
);

/** The landing page with WeChat's button lies behind, unless there is no way back. */
export const BackToWeChat = ({ hasBack = true }: { hasBack?: boolean }) => (
  <RoundWay
    name="微信登录"
    onPress={() => dispatch(hasBack ? back() : navigate('weChatLogin'))}
    picture={require('../../app/assets/images/loginGroup/wechatLoginIcon.png')}
  />
);

const styles = StyleSheet.create({
  ways: { marginTop: size(36), marginBottom: size(16), gap: size(16) },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: size(10) },
  bar: { width: size(40), height: 1, backgroundColor: '#DDDDDD' },
  row: { flexDirection: 'row', justifyContent: 'center', gap: size(48) },
  way: { minWidth: 64, alignItems: 'center', gap: size(8) },
  picture: { width: 44, height: 44 },
  text: { fontSize: font(12), color: colors.textFaint },
});
