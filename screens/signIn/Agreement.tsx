import { Image, StyleSheet, View } from 'react-native';
import { Label } from '../../components/Label';
import { PressArea } from '../../components/PressArea';
import { colors, font, size } from '../../components/theme';
import { navigate } from '../../core/navigation';
import { appConfig } from '../../core/settings';
import { dispatch } from '../../core/store';

const pages = [
  { routeName: '用户注册协议', path: appConfig.userRegisterPrivacy },
  { routeName: '隐私政策', path: appConfig.userPrivacy },
];

/** The tick without which nobody signs in, and the pages that it stands for. */
export const Agreement = ({ isTicked, onTick }: { isTicked: boolean; onTick: (isTicked: boolean) => void }) => (
  <View style={styles.row}>
    <PressArea
      accessibilityRole="checkbox"
      aria-checked={isTicked}
      onPress={() => onTick(!isTicked)}
      style={styles.tick}
    >
      <View style={styles.circle}>
        {isTicked && <Image source={require('../../app/assets/images/loginGroup/agreeNike.png')} style={styles.nike} />}
      </View>
      <Label style={styles.text}>已阅读并同意</Label>
    </PressArea>
    {pages.map((page) => (
      <PressArea
        accessibilityRole="link"
        key={page.routeName}
        onPress={() => dispatch(navigate('webview', { type: 'zx', ...page }))}
        style={styles.link}
      >
        <Label style={[styles.text, styles.linkText]}>{`《${page.routeName}》`}</Label>
      </PressArea>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { width: size(343), alignSelf: 'center', flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  tick: { height: 40, flexDirection: 'row', alignItems: 'center', gap: size(6) },
  circle: {
    width: 16,
    height: 16,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: colors.brand,
    alignItems: 'center',
    justifyContent: 'center',
  },
  nike: { width: 8, height: 8 },
  text: { fontSize: font(14), color: colors.muted },
  link: { height: 40, justifyContent: 'center' },
  linkText: { color: colors.brand },
});
