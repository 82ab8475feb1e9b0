import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Button } from '../../../components/buttons';
import { DefContents, Loading } from '../../../components/defaultPages';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { pictured } from '../../../components/named';
import { PressArea } from '../../../components/PressArea';
import { passes } from '../../../components/passes';
import { type FormPicture, uploadOwnPictures } from '../../../components/pictureUpload';
import { StackHeader } from '../../../components/shell/StackHeader';
import { colors, font, size } from '../../../components/theme';
import { usePicturePicker } from '../../../components/usePicturePicker';
import { isTaken } from '../../../components/useSubmission';
import { useWriting } from '../../../components/writing/useWriting';
import { showToast } from '../../../core/messages';
import { back, useParams } from '../../../core/navigation';
import { dispatch, useSelector } from '../../../core/store';
import { uploadProtocol } from '../../../services/agreements';

/** An agreement on paper: the student hands in its picture, or sees the one handed in. */
export function AgreementUpload() {
  const { isType, title, protocolUrl } = useParams<'AgreementUpload'>();
  return (
    <>
      <StackHeader background={colors.brand} centred title={title} />
      {isType === 0 ? (
        <UploadForm />
      ) : protocolUrl ? (
        <View style={styles.shown}>
          <Image
            {...pictured('协议')}
            resizeMode="stretch"
            source={{ uri: String(protocolUrl) }}
            style={styles.whole}
          />
        </View>
      ) : (
        <DefContents msg="暂无协议数据，请联系客服咨询" />
      )}
    </>
  );
}

function UploadForm() {
  const { number } = useParams<'AgreementUpload'>();
  const userId = useSelector((state) => state.app.user.id);
  const [chosen, setChosen] = useState<FormPicture>();
  const { pick } = usePicturePicker(([first]) => setChosen(first));
  const { isSending, send } = useWriting('agreement');

  function upload() {
    if (!chosen) return void passes([[false, '请先选择协议照片']]);
    const ask = (protocol_url: string) => uploadProtocol({ user_id: userId, series_number: number, protocol_url });
    void send(ask, {
      upload: () => uploadOwnPictures([chosen]),
      isDone: isTaken,
      onDone() {
        setChosen(undefined);
        showToast({ msg: '提交成功' });
      },
      leadOn: () => void dispatch(back()),
      onFailure: () => showToast({ msg: '提交失败，请重新提交或联系客服' }),
    });
  }

  if (isSending) return <Loading msg="正在提交，请耐心等待..." />;
  return (
    <View style={styles.form}>
      {chosen ? (
        <View style={styles.area}>
          <Image {...pictured('已选图片')} resizeMode="stretch" source={{ uri: chosen.path }} style={styles.picture} />
          <PressArea
            accessibilityLabel="删除图片"
            hitSlop={8}
            onPress={() => setChosen(undefined)}
            style={styles.remove}
          >
            <Label style={styles.cross}>✖</Label>
          </PressArea>
        </View>
      ) : (
        <PressArea accessibilityLabel="选择图片" onPress={() => void pick()} style={styles.area}>
          <IconFont color={colors.textFaint} name="san-xuanfugongnengji" size={24} />
        </PressArea>
      )}
      <Button onPress={upload} style={styles.button} text="上传协议" textStyle={styles.buttonText} />
    </View>
  );
}

const styles = StyleSheet.create({
  shown: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  whole: { width: '90%', height: '90%' },
  form: { flex: 1, paddingVertical: size(30), alignItems: 'center', justifyContent: 'space-between' },
  // 0.7 and 0.9 of the screen's width.
  area: {
    width: size(262.5),
    height: size(337.5),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.line,
  },
  picture: { width: '100%', height: '100%' },
  remove: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 25,
    height: 25,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.7)',
  },
  cross: { fontSize: font(16), color: colors.textSoft },
  button: { width: size(150), height: size(40), borderRadius: size(20), backgroundColor: colors.brand },
  buttonText: { fontSize: font(15), color: '#FFFFFF' },
});
