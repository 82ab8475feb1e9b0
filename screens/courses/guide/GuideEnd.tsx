import { Image, StyleSheet, View } from 'react-native';
import { Button } from '../../../components/buttons';
import { font, size } from '../../../components/theme';
import { useSubmission } from '../../../components/useSubmission';
import { bindAnalyticsUser } from '../../../core/analytics';
import { tellReason } from '../../../core/messages';
import { useParams } from '../../../core/navigation';
import { appConfig, picture } from '../../../core/settings';
import { local } from '../../../core/storage';
import { dispatch, getState } from '../../../core/store';

/** The guide's last picture: it is noted as seen, and the sign-in goes on to the major. */
export function GuideEnd() {
  const { majorId, uid } = useParams<'PreschoolGuidanceSinglePage'>();
  const { submit } = useSubmission();

  async function goOn() {
    await local.set(appConfig.localPreschoolGuidance, { localUserId: uid }).catch(console.log);
    const { refresh_token, user } = getState().app;
    bindAnalyticsUser(user.id);
    const isOpen = await dispatch({
      type: 'app/autoLogin',
      payload: { tokens: { refresh_token: refresh_token ?? undefined }, majorId },
    });
    return { ret: isOpen ? 200 : 0 };
  }
  return (
    <View style={styles.page}>
      <Image
        resizeMode="stretch"
        source={{ uri: picture('/rn/app/course/guideEnd.png') }}
        style={StyleSheet.absoluteFill}
      />
      <Button
        onPress={() => void submit(goOn, { onFailure: tellReason })}
        style={styles.button}
        text="我知道了"
        textStyle={styles.text}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'flex-end', alignItems: 'center', paddingBottom: size(100) },
  button: {
    width: size(216),
    height: size(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '#FFFFFF',
    backgroundColor: 'transparent',
    borderRadius: size(20),
  },
  text: { fontSize: font(16), color: '#FFFFFF' },
});
