import { useEffect, useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { showToast } from '../../core/messages';
import { picture } from '../../core/settings';
import { dispatch, useSelector } from '../../core/store';
import { saveToAlbum } from '../../platform/album';
import { canOpenLink, openLink } from '../../platform/links';
import { Dialog } from '../dialogs/Dialog';
import { PictureButton } from '../PictureButton';
import { colors, size } from '../theme';
import { usePictureSize } from '../usePictureSize';

const close = () => dispatch({ type: 'app/updateState', payload: { isSavingPictures: null } });

async function openWeChat() {
  if (await canOpenLink('weixin://')) await openLink('weixin://');
}

async function save(address: string) {
  try {
    await saveToAlbum(address);
    showToast({ msg: '保存成功' });
    openWeChat().catch(console.log);
  } catch (error) {
    console.log(error);
    showToast({ msg: '保存失败' });
  }
  close();
}

/** Offers to save the picture that an advert's jump has put into `isSavingPictures`. */
export function SavingPictures() {
  const request = useSelector((state) => state.app.isSavingPictures);
  const [preview, full = preview] = (request?.inxImg ?? '').split(',').filter(Boolean);
  useEffect(() => {
    if (request && !preview) close();
  }, [request, preview]);
  return (
    <Dialog onBack={close} place="fill" visible={!!preview}>
      {preview && full && <Offer address={full} key={preview} preview={preview} />}
    </Dialog>
  );
}

function Offer({ preview, address }: { preview: string; address: string }) {
  const { bottom } = useSafeAreaInsets();
  const { width: most } = useWindowDimensions();
  const pixels = usePictureSize(preview);
  const [saving, setSaving] = useState(false);
  const width = pixels && Math.min(pixels.width / 2, most);
  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <Pressable accessibilityLabel="收起" onPress={close} style={StyleSheet.absoluteFill} />
        <Image
          resizeMode="stretch"
          source={pixels ? { uri: preview } : require('../../app/assets/images/hold.png')}
          style={pixels && width ? { width, height: (width * pixels.height) / pixels.width } : styles.waiting}
        />
      </ScrollView>
      <View style={[styles.bar, { paddingBottom: bottom }]}>
        <PictureButton
          disabled={saving}
          name="保存图片"
          onPress={() => {
            setSaving(true);
            void save(address);
          }}
          style={styles.button}
          uri={picture('/rn/app/savingPictures/savingBtn.png')}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  waiting: { width: 250, height: 250 },
  bar: { backgroundColor: colors.card, alignItems: 'center' },
  button: { width: size(218), height: size(60) },
});
