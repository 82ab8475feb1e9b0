import { useEffect, useRef, useState } from 'react';
import { type HostInstance, Image, ScrollView, StyleSheet, View } from 'react-native';
import { delay } from '../../core/delay';
import { showToast } from '../../core/messages';
import { picture } from '../../core/settings';
import { saveToAlbum } from '../../platform/album';
import { AlbumRefusal } from '../../platform/albumRefusal';
import { shareFile } from '../../platform/sharing';
import { viewPicture } from '../../platform/viewPicture';
import { wechat } from '../../platform/wechat';
import { GradientButton } from '../buttons';
import { Dialog } from '../dialogs/Dialog';
import { Mask } from '../dialogs/Mask';
import { IconFont } from '../IconFont';
import { Label } from '../Label';
import { PressArea } from '../PressArea';
import { colors, font, size } from '../theme';

const headers = {
  publicCourse: picture('/rn/app/course/reservePublic.png'),
  courseList: picture('/rn/app/course/subscribeStage.png'),
};

interface Props {
  isReservationStatus: boolean;
  /** The address of the code's picture. */
  reservationInfo: string | null;
  pageType: keyof typeof headers;
  closeReservationPop: () => void;
}

/** Saves the picture and passes it on; gives what to tell the student. */
async function passOn(makePicture: () => Promise<string>, isWanted: () => boolean) {
  let failure = '分享失败，请稍后再试';
  try {
    const file = await makePicture();
    failure = '保存失败，请稍后再试';
    await saveToAlbum(file);
    failure = '分享失败,请安装微信';
    if (!(await wechat.isInstalled())) return failure;
    failure = '分享失败,请稍后再试！';
    if (isWanted()) await shareFile(file, 'png');
    return '分享成功,请到相册查看！';
  } catch (error) {
    console.log(error);
    return error instanceof AlbumRefusal ? error.message : failure;
  }
}

/**
 * The code of the school's WeChat account, which reminds of lessons. To scan it, the student saves the window as a
 * picture and passes that on to WeChat.
 */
export function PublicCourseIndexShare({ isReservationStatus, reservationInfo, pageType, closeReservationPop }: Props) {
  const layer = useRef<HostInstance>(null);
  const [isSaving, setSaving] = useState(false);
  /** Another one each time the window has closed: what was begun before no longer concerns it. */
  const opening = useRef({});
  useEffect(
    () => () => {
      opening.current = {};
    },
    [],
  );

  const close = () => {
    opening.current = {};
    setSaving(false);
    closeReservationPop();
  };
  const forward = async () => {
    if (isSaving) return;
    const own = opening.current;
    const isWanted = () => opening.current === own;
    setSaving(true);
    // The pictures in it may still be on their way.
    await delay(1000);
    if (!isWanted()) return;
    const msg = await passOn(() => viewPicture(layer), isWanted);
    if (!isWanted()) return;
    close();
    showToast({ msg });
  };

  return (
    <Dialog dim={0} onBack={close} place="fill" visible={isReservationStatus}>
      <View accessibilityViewIsModal collapsable={false} ref={layer} style={styles.layer}>
        <ScrollView contentContainerStyle={styles.content}>
          <Mask onPress={close} />
          <View style={styles.card}>
            <Image source={{ uri: headers[pageType] }} style={styles.header} />
            <PressArea accessibilityLabel="关闭" hitSlop={10} onPress={close} style={styles.close}>
              <IconFont color="#FFFFFF" name="tongyong-guanbi" size={12} />
            </PressArea>
            <View style={styles.body}>
              {reservationInfo && <Image source={{ uri: reservationInfo }} style={styles.code} />}
              <Label style={styles.text}>请在微信中打开，识别二维码并关注公众号</Label>
            </View>
          </View>
          <GradientButton
            btnColors={isSaving ? ['#4F4D4D', '#4F4D4D'] : undefined}
            btnText={isSaving ? '正在保存...' : '转发图片到微信'}
            customTextStyle={isSaving && styles.saving}
            onClickBtn={() => void forward()}
          />
        </ScrollView>
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: size(24) },
  card: { width: size(329) },
  header: { width: '100%', height: size(198) },
  close: {
    position: 'absolute',
    top: size(198 - 80 - 22),
    right: size(10),
    width: size(22),
    height: size(22),
    borderRadius: size(11),
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
    alignItems: 'center',
    justifyContent: 'center',
  },
  body: {
    paddingVertical: size(20),
    borderBottomLeftRadius: size(8),
    borderBottomRightRadius: size(8),
    backgroundColor: colors.card,
    alignItems: 'center',
    gap: size(12),
  },
  code: { width: size(156), height: size(156) },
  text: { fontSize: font(12), color: colors.textSoft },
  saving: { color: '#999999' },
});
