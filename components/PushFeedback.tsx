import { StyleSheet, TextInput, View } from 'react-native';
import { showToast } from '../core/messages';
import { sameId } from '../models/ids';
import type { FeedbackType } from '../services/feedback';
import type { Id } from '../services/records';
import { Button } from './buttons';
import { Card } from './Card';
import { Label } from './Label';
import { PictureRow } from './PictureRow';
import { PressArea } from './PressArea';
import type { FormPicture } from './pictureUpload';
import { colors, font, size } from './theme';

interface PushFeedbackProps {
  feedBackTypes: readonly FeedbackType[];
  type: Id;
  value: string;
  imgPath: readonly FormPicture[];
  changeText: (text: string) => void;
  changeType: (type: Id) => void;
  changeImg: (change: (held: readonly FormPicture[]) => readonly FormPicture[]) => void;
  submitFeedback: (text: string, pictures: readonly FormPicture[], type: Id) => void;
}

const longest = 300;

/** What a student fills in to complain or to suggest something. */
export function PushFeedback({
  feedBackTypes,
  type,
  value,
  imgPath,
  changeText,
  changeType,
  changeImg,
  submitFeedback,
}: PushFeedbackProps) {
  return (
    <>
      <Card color={colors.card} radius={8} style={styles.card}>
        <Label style={styles.title}>请描述您的问题</Label>
        <View style={styles.types}>
          {feedBackTypes.map(({ id, name }) => {
            const isChosen = sameId(id, type);
            return (
              <PressArea
                aria-selected={isChosen}
                key={id}
                onPress={() => changeType(id)}
                style={[styles.type, isChosen && styles.chosen]}
              >
                <Label style={[styles.typeName, isChosen && styles.chosenName]}>{name}</Label>
              </PressArea>
            );
          })}
        </View>
        <View style={styles.field}>
          <TextInput
            accessibilityLabel="您的问题与意见"
            allowFontScaling={false}
            maxLength={longest}
            multiline
            onChangeText={changeText}
            placeholder="必填，请简要描述您的问题与意见，我们会及时跟进（不超过300字）"
            placeholderTextColor="#949494"
            style={styles.text}
            value={value}
          />
          <Label style={styles.count}>
            {value.length}/{longest}
          </Label>
        </View>
        <Label style={styles.title}>上传图片</Label>
        <PictureRow
          look="plain"
          onChange={changeImg}
          onFailure={() => showToast({ msg: '需要您的相册权限，请前往设备系统设置！' })}
          pictures={imgPath}
          purpose="需要相册权限，用于使用相册图片，便于上传反馈内容！"
          takesWholePick
        />
      </Card>
      <Button
        onPress={() => submitFeedback(value, imgPath, type)}
        style={styles.button}
        text="提交"
        textStyle={styles.buttonText}
      />
    </>
  );
}

const styles = StyleSheet.create({
  card: { padding: size(16), gap: size(14) },
  title: { fontSize: font(15), fontWeight: 'bold', color: colors.text },
  types: { flexDirection: 'row', flexWrap: 'wrap', gap: size(10) },
  type: {
    minHeight: size(32),
    paddingHorizontal: size(14),
    borderRadius: size(16),
    justifyContent: 'center',
    backgroundColor: colors.chip,
  },
  typeName: { fontSize: font(13), color: colors.chipText },
  chosen: { backgroundColor: '#E4FBF5' },
  chosenName: { color: colors.brand },
  field: { padding: size(12), borderRadius: size(8), backgroundColor: '#F8F8F8' },
  text: {
    height: size(110),
    padding: 0,
    fontSize: font(14),
    lineHeight: font(21),
    color: colors.text,
    textAlignVertical: 'top',
  },
  count: { fontSize: font(12), color: colors.textFaint, textAlign: 'right' },
  button: {
    width: size(252),
    height: size(44),
    marginTop: size(24),
    alignSelf: 'center',
    borderRadius: size(22),
    backgroundColor: colors.brand,
  },
  buttonText: { fontSize: font(16), color: '#FFFFFF' },
});
