/*
 * Shows a dialog for as long as the store holds a request with a picture. The request's text gives
 * a preview to look at and the address to save; `Offer` shows the one and, when pressed, has
 * `save` fetch the other. Closing means setting the request to null, whether by the user or at the
 * end of a save. The store therefore decides what is open, and `save` asks it again after waiting.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, Image, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { showToast } from '../../core/messages';
import { picture } from '../../core/settings';
import { dispatch, getState, useSelector } from '../../core/store';
import { saveToAlbum } from '../../platform/album';
import { canOpenLink, openLink } from '../../platform/links';
import { CloseIcon } from '../dialogs/CloseIcon';
import { Dialog } from '../dialogs/Dialog';
import { Mask } from '../dialogs/Mask';
import { Label } from '../Label';
import { PictureButton } from '../PictureButton';
import { colors, font, size } from '../theme';
import { usePictureSize } from '../usePictureSize';
import { useSaid } from '../useSaid';
import { patience } from '../useWaitingSign';

type Request = ReturnType<typeof getState>['app']['isSavingPictures'];

/**
 * The dialog is visible only while there is a request, so clearing it is all that closing takes.
 */
const close = () => dispatch({ type: 'app/updateState', payload: { isSavingPictures: null } });

async function openWeChat() {
  if (await canOpenLink('weixin://')) await openLink('weixin://');
}

/** A slow save may end when the user has closed its picture and opened another: that one stays. */
async function save(address: string, request: Request) {
  // Compares the object itself, not its address: the same picture asked for again in a new object
  // counts as another request.
  const isOpen = () => getState().app.isSavingPictures === request;
  try {
    await saveToAlbum(address);
    showToast({ msg: '保存成功' });
    // Has to come before `close`, after which `isOpen` is false. It isn't awaited, so a failure to
    // open WeChat is only logged and doesn't turn a saved picture into '保存失败'.
    if (isOpen()) openWeChat().catch(console.log);
  } catch (error) {
    console.log(error);
    showToast({ msg: '保存失败' });
  }
  // Reached after success and failure alike, so a failed save closes the dialog too.
  if (isOpen()) close();
}

/** Offers to save the picture that an advert's jump has put into `isSavingPictures`. */
export function SavingPictures() {
  const request = useSelector((state) => state.app.isSavingPictures);
  // 'small.png,full.png' shows small.png and saves full.png; 'only.png' serves as both. An empty
  // text splits into one empty part, which the filter drops, so there is no preview.
  const [preview, full = preview] = (request?.inxImg ?? '').split(',').filter(Boolean);
  useEffect(() => {
    // Such a request shows no dialog that the user could close, so it would stay in the store.
    if (request && !preview) close();
  }, [request, preview]);
  // The key gives another preview an `Offer` of its own, whose `saving` starts at false.
  return (
    <Dialog onBack={close} place="fill" visible={!!preview}>
      {preview && full && <Offer key={preview} onSave={() => save(full, request)} preview={preview} />}
    </Dialog>
  );
}

/**
 * Sets `saving` but never takes it back: the end of the save clears the request, and the offer
 * goes with it.
 */
function Offer({ preview, onSave }: { preview: string; onSave: () => void }) {
  const { top, bottom } = useSafeAreaInsets();
  const { width: most } = useWindowDimensions();
  const pixels = usePictureSize(preview);
  const [saving, setSaving] = useState(false);
  useSaid(saving ? '正在保存...' : undefined, patience);
  // Half the pixel width, at most the window's: 600 by 800 pixels become 300 by 400, and in a
  // window 240 wide 240 by 320.
  const width = pixels && Math.min(pixels.width / 2, most);
  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <Mask onPress={close} />
        <Image
          resizeMode="stretch"
          source={pixels ? { uri: preview } : require('../../app/assets/images/hold.png')}
          style={pixels && width ? { width, height: (width * pixels.height) / pixels.width } : styles.waiting}
        />
      </ScrollView>
      <View style={[styles.bar, { paddingBottom: bottom }]}>
        {saving ? (
          <View role="status" style={[styles.button, styles.saving]}>
            <ActivityIndicator color={colors.brand} size="small" />
            <Label style={styles.savingText}>正在保存...</Label>
          </View>
        ) : (
          <PictureButton
            name="保存图片"
            onPress={() => {
              // The button gives way to a status row that can't be pressed, which keeps a second
              // tap from starting another save.
              setSaving(true);
              onSave();
            }}
            style={styles.button}
            uri={picture('/rn/app/savingPictures/savingBtn.png')}
          />
        )}
      </View>
      <CloseIcon disc onPress={close} style={{ top: top + 8, right: 8 }} />
    </>
  );
}

/**
 * The button and the status row share `button`, so the bar keeps its height when one replaces the
 * other.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  waiting: { width: 250, height: 250 },
  bar: { backgroundColor: colors.card, alignItems: 'center' },
  button: { width: size(218), height: size(60) },
  saving: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  savingText: { fontSize: font(14), color: colors.textSoft },
});
