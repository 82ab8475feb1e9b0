import { StyleSheet, View } from 'react-native';
import { GradientButton } from '../../../components/buttons';
import { useBriefNote } from '../../../components/dialogs/useBriefNote';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { asFormPicture, supportedPictures } from '../../../components/pictureUpload';
import { colors, font, size } from '../../../components/theme';
import { showToast } from '../../../core/messages';
import { navigate } from '../../../core/navigation';
import { appConfig } from '../../../core/settings';
import { dispatch } from '../../../core/store';
import { os } from '../../../platform/os';
import { type PickedPicture, pickImageByCamera, pickImageByGallery, uncut } from '../../../platform/pickers';
import { wechat } from '../../../platform/wechat';
import { FileSlot } from './FileSlot';
import { isUnderWay } from './lectureVideo';
import type { HandInFields } from './useHandIn';
import { VideoStatus } from './VideoStatus';

const notes = [
  '注意事项',
  '1.更真实还原考场，建议考生选择录制',
  '2.实景录制不可中断，重新录制，与真实考试一致',
  '3.试讲视频较大，上传过程需要一定时间，耐心等待哦~',
  '4.同时支持网页端上传，点评信息是同步哦~',
];

const sharing = '允许分享您的试讲文件详情查看';

const openAgreement = () =>
  dispatch(navigate('webview', { type: 'zx', routeName: '分享协议', path: appConfig.shareAgreement }));

/** 上传文件: a picture of the lesson plan, and the lecture. */
export function HandInForm({ form }: { form: HandInFields }) {
  const { isShared, setShared } = form;
  return (
    <>
      <Label style={styles.warning}>
        注：仅限上传录制的本人并与本题有关的图片、视频文件、恶意上传视频、或者情节严重者移交相关部门。
      </Label>
      <Label style={styles.heading}>上传教案文件：</Label>
      <PlanSlot form={form} />
      <Label style={styles.faint}>支持jpg、jpeg、png格式上传，仅限一个教案文件</Label>
      <Label style={styles.heading}>上传录制试讲视频：</Label>
      <VideoSlot form={form} />
      <View>
        {notes.map((note) => (
          <Label key={note} style={styles.faint}>
            {note}
          </Label>
        ))}
      </View>
      <View style={styles.consent}>
        <PressArea
          accessibilityLabel={sharing}
          accessibilityRole="checkbox"
          aria-checked={isShared}
          onPress={() => setShared(!isShared)}
          style={styles.choice}
        >
          <View style={styles.box}>{isShared && <Label style={styles.tick}>✔</Label>}</View>
          <Label style={styles.text}>{sharing}</Label>
        </PressArea>
        <PressArea accessibilityRole="link" onPress={openAgreement} style={styles.choice}>
          <Label style={styles.link}>《试讲文件上传分享协议》</Label>
        </PressArea>
      </View>
      <GradientButton btnText="试讲提交" customBtnStyle={styles.button} onClickBtn={form.handIn} />
    </>
  );
}

function PlanSlot({ form: { plan, setPlan } }: { form: HandInFields }) {
  const choose = (pick: () => Promise<PickedPicture>, failed: string) => async (close: () => void) => {
    try {
      const [picture] = supportedPictures([await pick()]);
      if (picture) setPlan(asFormPicture(picture));
    } catch {
      showToast({ msg: failed });
    }
    close();
  };
  return (
    <FileSlot
      choices={[
        {
          name: '拍摄',
          note: '拍摄照片',
          onPress: choose(() => pickImageByCamera(uncut), '请确保本地相册权限开启,并重新拍摄图片'),
        },
        {
          name: '从手机的相册选择',
          onPress: choose(() => pickImageByGallery(uncut), '请确保本地相册权限开启,并重新选择图片'),
        },
      ]}
      name="教案文件"
      onRemove={plan && (() => setPlan(undefined))}
      picture={plan && { uri: plan.path }}
    />
  );
}

function VideoSlot({ form: { video, pick, record, remove } }: { form: HandInFields }) {
  const { show, note } = useBriefNote();
  async function startRecording(close: () => void) {
    if (!(await wechat.isInstalled().catch(() => false))) return show('未安装微信');
    close();
    record().catch(console.log);
  }
  const isHeld = video.step === 'uploaded' || video.step === 'recorded';
  const canRemove = video.step !== 'none' && !(os === 'android' && isUnderWay(video));
  return (
    <>
      <FileSlot
        choices={[
          { name: '录制', note: '跳转小程序录制', onPress: startRecording },
          {
            name: '从手机的相册选择',
            onPress: async (close) => {
              await pick();
              close();
            },
          },
        ]}
        name="试讲视频"
        onRemove={canRemove ? remove : undefined}
        picture={isHeld ? require('../../../app/assets/images/orderPractice/videoUploadPlace.png') : undefined}
      >
        <VideoStatus video={video} />
      </FileSlot>
      {note}
    </>
  );
}

const styles = StyleSheet.create({
  warning: { fontSize: font(12), lineHeight: font(19), color: colors.orange },
  heading: { fontSize: font(15), fontWeight: 'bold', color: colors.text },
  faint: { fontSize: font(12), lineHeight: font(20), color: colors.textFaint },
  consent: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  choice: { minHeight: 40, gap: size(6), flexDirection: 'row', alignItems: 'center' },
  box: {
    width: size(14),
    height: size(14),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.textFaint,
    borderRadius: 2,
  },
  tick: { fontSize: font(10), lineHeight: font(12), color: colors.brand },
  text: { fontSize: font(12), color: colors.text },
  link: { fontSize: font(12), color: colors.brand },
  button: { alignSelf: 'center', height: size(44) },
});
