import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { customerServiceAccount, routePushConsultWeChat } from '../../../components/customerService';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { Spinner } from '../../../components/loading/Spinner';
import { useLoaded } from '../../../components/loading/useLoaded';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { useSubmission } from '../../../components/useSubmission';
import { appConfig } from '../../../core/settings';
import { dispatch, useSelector } from '../../../core/store';
import { appVersionCtrl } from '../../../core/updates';
import { buildNumber, versionName } from '../../../platform/device';

/** The newest version, where it isn't the installed one. */
async function findNewer() {
  const info = await appVersionCtrl.getAppVersion();
  return { ret: 200, data: Number(buildNumber()) < Number(info.versionCode) ? info.versionName : '' };
}

/** 关于我们: the client, its version, and whom to ask. */
export function AboutUs() {
  const copyright = useSelector((state) => state.app.copyright);
  const isUpdating = useSelector((state) => state.app.isHotUpdatePending);
  const newer = useLoaded(findNewer).data;
  useLoaded(() => dispatch({ type: 'app/getCopyright' }));
  const { submit, isSending } = useSubmission();
  const check = () => submit(() => appVersionCtrl.isUpdateApkVersion(1).then(() => ({ ret: 200 })));
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Image source={require('../../../app/assets/images/my/logo.png')} style={styles.logo} />
      <View>
        <Label style={styles.version}>Tarvel V{versionName()}</Label>
        {isUpdating && <View style={styles.dot} />}
      </View>
      <View style={styles.card}>
        <PressArea onPress={() => void check()} style={styles.row}>
          <Image source={require('../../../app/assets/images/my/checkUpdate.png')} />
          <Label style={styles.name}>检查更新</Label>
          {newer ? <Label style={styles.faint}>发现新版本，v{newer}</Label> : null}
          {isSending ? (
            <Spinner says="正在加载..." />
          ) : (
            <IconFont color={colors.textFaint} name="san-jinru" size={12} />
          )}
        </PressArea>
        <PressArea onPress={() => routePushConsultWeChat(customerServiceAccount(), '关于我们')} style={styles.row}>
          <Image source={require('../../../app/assets/images/my/contact.png')} />
          <Label style={styles.name}>联系我们</Label>
          <IconFont color={colors.textFaint} name="san-jinru" size={12} />
        </PressArea>
      </View>
      <View style={styles.foot}>
        <Label style={styles.text}>Tarvel官方网站</Label>
        <Label style={styles.text}>{appConfig.website}</Label>
        <Label style={styles.faint}>{copyright}</Label>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { paddingVertical: size(40), alignItems: 'center' },
  logo: { width: size(90), height: size(90), marginBottom: size(15) },
  version: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
  dot: {
    position: 'absolute',
    top: size(10),
    right: -size(8),
    width: size(8),
    height: size(8),
    borderRadius: size(4),
    backgroundColor: colors.alert,
  },
  card: { width: size(345), marginTop: size(50), borderRadius: 8, backgroundColor: colors.card },
  row: { height: size(54), paddingHorizontal: size(20), gap: size(10), flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1, fontSize: font(14), color: colors.text },
  foot: { marginTop: size(80), gap: size(10), alignItems: 'center' },
  text: { fontSize: font(14), color: colors.text },
  faint: { fontSize: font(14), color: '#AAAAAA' },
});
