import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { GradientButton } from '../../../../components/buttons';
import { Label } from '../../../../components/Label';
import { PressArea } from '../../../../components/PressArea';
import { StackHeader } from '../../../../components/shell/StackHeader';
import { colors, font, size } from '../../../../components/theme';
import { showToast } from '../../../../core/messages';
import { navigate } from '../../../../core/navigation';
import { appConfig, picture } from '../../../../core/settings';
import { dispatch } from '../../../../core/store';

const title = '注销账号';

/** What a cancellation takes away. */
const losses = [
  '该账号将无法再用于登录，也无法继续使用；',
  '该账号的实名认证信息将被清除；',
  '您在学校其他产品与服务中留下的信息将被清除；',
  '该账号的个人资料和历史记录将无法恢复；',
  '该账号已付费的权益将全部清空，包括课程、题库、答疑服务和售后服务。',
];

const openAgreement = () =>
  dispatch(navigate('webview', { type: 'zx', routeName: title, path: appConfig.userLogoutPrivacy }));

/** Says what a cancellation means; only who agrees goes on. */
export function PrivacyAgreement() {
  const [isAgreed, setAgreed] = useState(false);
  function goOn() {
    if (isAgreed) dispatch(navigate('PrivacyVerificationLogout'));
    else showToast({ msg: '请阅读并同意《账户注销协议》' });
  }
  return (
    <>
      <StackHeader backColor="#777777" centred title={title} />
      <ScrollView contentContainerStyle={styles.page}>
        <Image source={{ uri: picture('/rn/app/my/cancelAccount.png') }} style={styles.picture} />
        <Label style={styles.title}>注销Tarvel学习账号服务</Label>
        <Label style={styles.text}>
          账号注销后，您留存在学校App、小程序等平台的信息都将被处理，且无法找回，具体包括:
        </Label>
        <View style={styles.losses}>
          {losses.map((loss, place) => (
            <Label key={loss} style={styles.text}>
              {place + 1}、{loss}
            </Label>
          ))}
        </View>
        <View style={styles.consent}>
          <PressArea
            accessibilityLabel="我已阅读并同意"
            accessibilityRole="checkbox"
            aria-checked={isAgreed}
            onPress={() => setAgreed(!isAgreed)}
            style={styles.tick}
          >
            <View style={[styles.ring, isAgreed && styles.ticked]}>
              {isAgreed && <Label style={styles.mark}>√</Label>}
            </View>
            <Label style={styles.text}>我已阅读并同意</Label>
          </PressArea>
          <PressArea accessibilityRole="link" onPress={openAgreement} style={styles.tick}>
            <Label style={[styles.text, styles.link]}>《账号注销协议》</Label>
          </PressArea>
        </View>
        <GradientButton
          btnColors={isAgreed ? undefined : ['#E6E6E6', '#E6E6E6']}
          btnText="下一步"
          customBtnStyle={styles.button}
          onClickBtn={goOn}
        />
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  page: { padding: size(20), alignItems: 'center' },
  picture: { width: size(60), height: size(60), marginTop: size(10) },
  title: { marginVertical: size(16), fontSize: font(18), fontWeight: 'bold', color: colors.text },
  text: { fontSize: font(14), lineHeight: font(22), color: colors.textSoft },
  losses: {
    width: '100%',
    marginTop: size(16),
    padding: size(16),
    gap: size(8),
    borderRadius: 8,
    backgroundColor: '#F6F6F6',
  },
  consent: { marginTop: size(24), marginBottom: size(16), flexDirection: 'row', alignItems: 'center' },
  tick: { height: 40, flexDirection: 'row', alignItems: 'center', gap: size(6) },
  ring: {
    width: 16,
    height: 16,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: '#CCCCCC',
    alignItems: 'center',
    justifyContent: 'center',
  },
  ticked: { borderColor: colors.brand, backgroundColor: colors.brand },
  mark: { fontSize: 10, lineHeight: 13, color: '#FFFFFF' },
  link: { color: colors.brand },
  button: { width: size(284), height: size(44) },
});
