import { useRef, useState } from 'react';
import { type HostInstance, Image, StyleSheet, View } from 'react-native';
import { Loading } from '../../../components/defaultPages';
import { CloseIcon } from '../../../components/dialogs/CloseIcon';
import { Dialog } from '../../../components/dialogs/Dialog';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { useLoaded } from '../../../components/loading/useLoaded';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { showToast } from '../../../core/messages';
import { back, useParams, useRoute, useVisit } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import { saveToAlbum } from '../../../platform/album';
import { AlbumRefusal } from '../../../platform/albumRefusal';
import { viewPicture } from '../../../platform/viewPicture';
import { getEveryDayShareData } from '../../../services/daily';
import { practiceStudent } from './daySet';
import { ResultCard } from './ResultCard';

/** The day's result as a picture for the album. The page ends with it, whatever becomes of it. */
export function DailyPracticeShareView() {
  const { date = '' } = useParams<'DailyPracticeShareView'>();
  const { key } = useRoute();
  const visit = useVisit();
  const card = useRef<HostInstance>(null);
  const [file, setFile] = useState('');
  const [isSaving, setSaving] = useState(false);

  const leave = () => void dispatch(back(key));
  function leaveSaying(msg: string) {
    showToast({ msg });
    leave();
  }

  const { data } = useLoaded(
    async () => {
      const reply = await getEveryDayShareData({ ...practiceStudent(), date });
      // A success without a result has nothing to draw either.
      return reply?.data ? reply : { ...reply, ret: 0 };
    },
    [date],
    { onFailure: (_, error) => leaveSaying(`${error === undefined ? '' : 'err-'}获取数据失败，请稍后再试`) },
  );

  async function capture() {
    const isStillHere = visit();
    try {
      setFile(await viewPicture(card));
    } catch (error) {
      console.log(error);
      if (isStillHere()) leaveSaying('分享失败，请稍后再试');
    }
  }
  async function save() {
    setSaving(true);
    try {
      await saveToAlbum(file);
      leaveSaying('保存成功，请到相册查看分享！');
    } catch (error) {
      console.log(error);
      leaveSaying(error instanceof AlbumRefusal ? error.message : '保存失败，请稍后再试');
    }
  }

  return (
    <>
      <View style={styles.page}>{data && <ResultCard onDrawn={() => void capture()} ref={card} result={data} />}</View>
      <Dialog dim={0.8} onBack={leave}>
        {!file && <Loading color={colors.card} msg="正在生成图片，请稍后！" />}
        <View style={styles.picture}>
          {file ? <Image resizeMode="contain" source={{ uri: file }} style={styles.fill} /> : null}
          <CloseIcon color={colors.card} name="chahao" onPress={leave} size={16} style={styles.close} />
        </View>
        <View style={styles.foot}>
          {file ? (
            <PressArea disabled={isSaving} onPress={() => void save()} style={styles.save}>
              <IconFont color={colors.card} name="xiazai" size={16} />
              <Label style={styles.saveText}>保存到相册</Label>
            </PressArea>
          ) : null}
        </View>
      </Dialog>
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center' },
  picture: { width: size(270), height: size(450) },
  fill: { width: '100%', height: '100%' },
  close: { top: -44, right: -12 },
  foot: { height: Math.max(40, size(36)), marginTop: size(20) },
  save: {
    flex: 1,
    paddingHorizontal: size(24),
    borderRadius: size(20),
    borderWidth: 1,
    borderColor: colors.card,
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(8),
  },
  saveText: { fontSize: font(14), color: colors.card },
});
