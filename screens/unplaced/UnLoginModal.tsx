import { Image, Pressable, StyleSheet, View } from 'react-native';
import { Dialog } from '../../components/dialogs/Dialog';
import { Label } from '../../components/Label';
import { OnPicture } from '../../components/OnPicture';
import { PressArea } from '../../components/PressArea';
import { colors, font, size } from '../../components/theme';
import { navigate } from '../../core/navigation';
import { routerNavigateLogin } from '../../core/pages';
import { dispatch } from '../../core/store';

interface UnLoginModalProps {
  /** Offers the way to the shop as well. */
  isNeedGoMall?: boolean;
  closeLoginModal: () => void;
}

/** Tells a visitor that the feature needs a course; shown as long as the screen draws it. */
export function UnLoginModal({ isNeedGoMall = false, closeLoginModal }: UnLoginModalProps) {
  const closeAnd = (then: () => void) => () => {
    closeLoginModal();
    then();
  };
  return (
    <Dialog animation="none" dim={0.7}>
      <View style={styles.card}>
        <Image
          resizeMode="stretch"
          source={require('../../app/assets/images/usercenter/goLoginBg.png')}
          style={styles.header}
        />
        <Label style={styles.name}>TarvelAPP</Label>
        <Label style={styles.text}>您没有使用权限请购买相关课程后进行体验！</Label>
        <PressArea onPress={closeAnd(() => void routerNavigateLogin())}>
          <OnPicture source={require('../../app/assets/images/usercenter/btn.png')} style={styles.login}>
            <Label style={styles.loginText}>{isNeedGoMall ? '已购买 立即登录' : '立即登录'}</Label>
          </OnPicture>
        </PressArea>
        {isNeedGoMall && (
          <PressArea onPress={closeAnd(() => dispatch(navigate('ShoppingMall')))} style={styles.mall}>
            <View style={styles.mallPill}>
              <Label style={styles.mallText}>未购买 前往商城</Label>
            </View>
          </PressArea>
        )}
        <Pressable accessibilityLabel="关闭" accessibilityRole="button" onPress={closeLoginModal} style={styles.close}>
          <Image source={require('../../app/assets/images/usercenter/cancle.png')} style={styles.closeIcon} />
        </Pressable>
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  card: {
    width: size(254),
    borderRadius: 8,
    backgroundColor: colors.card,
    overflow: 'hidden',
    alignItems: 'center',
    paddingBottom: size(16),
  },
  header: { width: '100%', height: size(93) },
  name: { marginTop: size(12), fontSize: font(16), color: colors.text },
  text: {
    marginTop: size(10),
    marginBottom: size(16),
    marginHorizontal: size(37),
    fontSize: font(14),
    color: colors.textFaintest,
    textAlign: 'center',
  },
  login: { width: size(136), height: size(41), alignItems: 'center', paddingTop: size(8) },
  loginText: { fontSize: font(14), color: '#FFFFFF' },
  mall: { marginTop: size(6), minHeight: 40, justifyContent: 'center' },
  mallPill: {
    width: size(136),
    height: size(32),
    borderRadius: 16,
    borderWidth: 1,
    borderColor: colors.brand,
    alignItems: 'center',
    justifyContent: 'center',
  },
  mallText: { fontSize: font(14), color: colors.brand },
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
  },
  closeIcon: { width: size(20), height: size(20) },
});
