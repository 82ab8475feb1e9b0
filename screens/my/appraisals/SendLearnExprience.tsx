import { Image, ScrollView, StyleSheet, TextInput, View } from 'react-native';
import { FormFields } from '../../../components/FormFields';
import { Detailheader } from '../../../components/headers';
import { Label } from '../../../components/Label';
import { PictureRow } from '../../../components/PictureRow';
import { PressArea } from '../../../components/PressArea';
import { passes } from '../../../components/passes';
import { type FormPicture, uploadOwnPictures } from '../../../components/pictureUpload';
import { SendButton } from '../../../components/SendButton';
import { colors, font, size } from '../../../components/theme';
import { useHeldForm, type WrittenForm } from '../../../components/writing/useHeldForm';
import { useWriting } from '../../../components/writing/useWriting';
import { showToast } from '../../../core/messages';
import { back, useParams } from '../../../core/navigation';
import { picture } from '../../../core/settings';
import { dispatch } from '../../../core/store';
import { sendAppraisal, tellRefusal } from './sendAppraisal';

interface AppraisalForm extends WrittenForm {
  score: number;
  pictures: readonly FormPicture[];
}

const longest = 150;
const mostPictures = 3;

const rules = [
  '在这里，同学们可以尽情分享自己的学员评价，帮助更多的人找到适合自己的学习方法。',
  '同学们在分享心得时，请注意使用文明用语，严格遵守法律，严禁发布违反法律的内容，一经发现将立即清除。',
  '为发布内容质量，请同学们不要发布任何形式的广告，一经发现将立即清除。',
];

/** 学员评价: a student says what he thinks of a course or of goods. */
export function SendLearnExprience() {
  const about = useParams<'sendLearnExprience'>();
  const { form, isSending, write, send } = useHeldForm<AppraisalForm>(useWriting('appraisal'), {
    about: about.pageType === 'liveList' ? `course ${about.courseIndexId}` : `goods ${about.goodsId}`,
    text: '',
    score: 0,
    pictures: [],
  });
  const { text: content, score, pictures } = form;

  function sendForm() {
    if (!passes([[content !== '' && score > 0, '请完善信息']])) return;
    void send((image_url) => sendAppraisal(about, { score, content, image_url }), {
      upload: () => uploadOwnPictures(pictures),
      onDone: () => showToast({ msg: '添加评论成功，后台审核通过后支持查看！' }),
      leadOn: () => void dispatch(back()),
      onFailure: tellRefusal,
    });
  }

  return (
    <>
      <Detailheader backColor="#707070" iconName="zu863" title="学员评价" />
      <ScrollView
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={styles.page}
        keyboardShouldPersistTaps="handled"
      >
        <FormFields isSending={isSending} style={styles.form}>
          <View style={styles.score}>
            <Label style={styles.title}>评价打分</Label>
            <Stars lit={score} onPress={(lit) => write(() => ({ score: lit }))} />
          </View>
          <Label style={styles.title}>我的学员评价:</Label>
          <View style={styles.field}>
            <TextInput
              accessibilityLabel="我的学员评价"
              allowFontScaling={false}
              maxLength={longest}
              multiline
              onChangeText={(text) => write(() => ({ text }))}
              placeholder="请写下您的学员评价~~"
              placeholderTextColor={colors.textFaintest}
              style={styles.text}
              value={content}
            />
            <Label style={styles.count}>
              {content.length}/{longest}
            </Label>
          </View>
          <Label style={styles.title}>
            分享图片（{pictures.length}/{mostPictures}）<Label style={styles.optional}>选填</Label>
          </Label>
          <PictureRow
            limit={mostPictures}
            onChange={(change) => write((now) => ({ pictures: change(now.pictures) }))}
            onFailure={() => showToast({ msg: '需要您的相册权限，请前往设备系统设置！' })}
            pictures={pictures}
            purpose="需要相册权限，用于使用相册图片，便于上传评价内容！"
          />
        </FormFields>
        <Label style={styles.title}>发布规则：</Label>
        {rules.map((rule) => (
          <View key={rule} style={styles.rule}>
            <Image source={require('../../../app/assets/images/my/warnIcon.png')} />
            <Label style={styles.ruleText}>{rule}</Label>
          </View>
        ))}
        <SendButton isSending={isSending} onPress={sendForm} style={styles.send} text="立即发送" />
      </ScrollView>
    </>
  );
}

const Stars = ({ lit, onPress }: { lit: number; onPress: (score: number) => void }) => (
  <View style={styles.stars}>
    {[1, 2, 3, 4, 5].map((score) => (
      <PressArea
        accessibilityLabel={`${score}星`}
        aria-selected={score === lit}
        hitSlop={6}
        key={score}
        onPress={() => onPress(score)}
      >
        <Image
          source={{ uri: picture(score <= lit ? '/rn/app/my/star.png' : '/rn/app/my/starUnlit.png') }}
          style={styles.star}
        />
      </PressArea>
    ))}
  </View>
);

const styles = StyleSheet.create({
  page: { padding: size(16), gap: size(14) },
  form: { gap: size(14) },
  score: { flexDirection: 'row', alignItems: 'center', gap: size(16) },
  title: { fontSize: font(15), fontWeight: 'bold', color: colors.text },
  stars: { flexDirection: 'row', gap: size(12) },
  star: { width: size(26), height: size(26) },
  field: { padding: size(12), borderRadius: size(8), backgroundColor: colors.card },
  text: {
    height: size(100),
    padding: 0,
    fontSize: font(14),
    lineHeight: font(21),
    color: colors.text,
    textAlignVertical: 'top',
  },
  count: { fontSize: font(12), color: colors.textFaint, textAlign: 'right' },
  optional: { fontSize: font(11), fontWeight: 'normal', color: colors.brand },
  rule: { flexDirection: 'row', gap: size(6) },
  ruleText: { flex: 1, fontSize: font(12), lineHeight: font(18), color: colors.textFaint },
  send: { width: '100%', marginTop: size(10) },
});
