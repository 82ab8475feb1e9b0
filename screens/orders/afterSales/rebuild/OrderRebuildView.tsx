import { useState } from 'react';
import { ScrollView, StyleSheet, TextInput, View } from 'react-native';
import { FormFields } from '../../../../components/FormFields';
import { Detailheader } from '../../../../components/headers';
import { Label } from '../../../../components/Label';
import { Spinner } from '../../../../components/loading/Spinner';
import { useLoaded } from '../../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../../components/loading/WhenLoaded';
import { PictureRow } from '../../../../components/PictureRow';
import { passes } from '../../../../components/passes';
import { type FormPicture, uploadPictures } from '../../../../components/pictureUpload';
import { SendButton } from '../../../../components/SendButton';
import { colors, font, size } from '../../../../components/theme';
import { useSubmission } from '../../../../components/useSubmission';
import { showToast } from '../../../../core/messages';
import { back, useParams, useVisit } from '../../../../core/navigation';
import { succeeded } from '../../../../core/requests';
import { dispatch, useSelector } from '../../../../core/store';
import { getOrderSubject, submitAppSafeAddRebuild } from '../../../../services/afterSales';
import { tellUntaken } from '../tellUntaken';
import { toggled } from '../toggled';
import { SubjectChoice } from './SubjectChoice';
import { isLocked } from './subjects';

const placeholder = [
  '请描述下本考季未通过的原因，',
  '以及下个考季需要我们Tarvel改进的地方，以便更好',
  '的为您服务。',
].join('\n');

const rules = [
  '1. 提交成功后，系统会在两个工作日内审核，可通过该页面查看审核结果。',
  '2. 特殊原因的（如：疫情等不可抗力），可以在纸上写清楚原因，添加到成绩单位置。',
  '3. 实操课程的成绩单截图，可用支付截图替代。',
];

/** 申请重修: a student who has failed the exam asks to study the course again. */
export function OrderRebuildView() {
  const { orderNo } = useParams<'OrderRebuildView'>();
  const phone = useSelector((state) => state.app.user.user_phone);
  const loaded = useLoaded(() => getOrderSubject({ orderNo }), [orderNo]);
  const { data: subjects = [] } = loaded;
  const [reason, setReason] = useState('');
  const [picked, setPicked] = useState<readonly string[]>([]);
  const [pictures, setPictures] = useState<readonly FormPicture[]>([]);
  const { isSending, submit } = useSubmission();
  const visit = useVisit();
  const codes = [...subjects.filter(isLocked).map(({ subject_code }) => subject_code), ...picked];

  /** The pictures go up first, whatever else is still missing. */
  function submitRebuildVerify() {
    const isStillHere = visit();
    void submit(async () => ({ ret: 200, data: await uploadPictures('userImage', pictures) }), {
      // Over another page nobody would know what is missing where.
      onDone: (addresses = []) => apply(addresses, isStillHere() ? '' : '重修申请未提交，'),
      onFailure: () => showToast({ msg: '发布失败，请检查网络', duration: 2000 }),
    });
  }

  function apply(addresses: string[], unsent: string) {
    const isComplete = passes([
      [reason !== '', `${unsent}请输入未通过原因及支撑`],
      [codes.length > 0, `${unsent}请选择科目`],
      [addresses.length > 0, `${unsent}请上传成绩单截图`],
    ]);
    if (!isComplete) return;
    const application = {
      order_no: orderNo,
      phone,
      reason,
      subject_code_set: codes.join(','),
      score_img: addresses.join(','),
    };
    void submit(() => submitAppSafeAddRebuild(application), {
      isDone: (reply) => succeeded(reply) && Number(reply.data) > 0,
      onDone: () => showToast({ msg: '提交成功！' }),
      leadOn: () => void dispatch(back()),
      onFailure: tellUntaken('提交失败，'),
    });
  }

  return (
    <>
      <Detailheader backColor="#707070" iconName="zu863" title="申请重修" />
      <ScrollView
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={styles.page}
        keyboardShouldPersistTaps="handled"
      >
        <FormFields isSending={isSending} style={styles.form}>
          <Title text="未通过原因及支撑" />
          <TextInput
            accessibilityLabel="未通过原因及支撑"
            allowFontScaling={false}
            multiline
            onChangeText={setReason}
            placeholder={placeholder}
            placeholderTextColor={colors.textFaintest}
            style={styles.reason}
            value={reason}
          />
          <Title text="选择科目" />
          <WhenLoaded loaded={loaded} loading={<Spinner />}>
            {() => (
              <SubjectChoice
                chosen={codes}
                onPress={(code) => setPicked((before) => toggled(before, code))}
                subjects={subjects}
              />
            )}
          </WhenLoaded>
          <Title text="成绩单截图" />
          <PictureRow inOnePick onChange={setPictures} pictures={pictures} />
        </FormFields>
        <View style={styles.rules}>
          {['说明:', ...rules].map((rule) => (
            <Label key={rule} style={styles.rule}>
              {rule}
            </Label>
          ))}
        </View>
        <SendButton isSending={isSending} onPress={submitRebuildVerify} style={styles.send} text="提交申请" />
      </ScrollView>
    </>
  );
}

const Title = ({ text }: { text: string }) => (
  <Label accessibilityRole="header" style={styles.title}>
    <Label style={styles.star}>*</Label>
    {text}
  </Label>
);

const styles = StyleSheet.create({
  page: { padding: size(16), gap: size(14) },
  form: { gap: size(14) },
  title: { marginTop: size(6), fontSize: font(15), fontWeight: 'bold', color: colors.text },
  star: { color: '#FF1717' },
  reason: {
    height: size(120),
    padding: size(12),
    borderRadius: size(8),
    fontSize: font(13),
    lineHeight: font(20),
    color: colors.text,
    backgroundColor: '#F8F8F8',
    textAlignVertical: 'top',
  },
  rules: { marginTop: size(6), gap: size(6) },
  rule: { fontSize: font(12), lineHeight: font(18), color: colors.textFaint },
  send: { width: '100%', marginVertical: size(16) },
});
