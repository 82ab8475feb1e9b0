import { Image, StyleSheet } from 'react-native';
import { Label } from '../../../../components/Label';
import { PressArea } from '../../../../components/PressArea';
import { colors, font, size } from '../../../../components/theme';
import type { FileState } from '../../../../models/downloads/fileState';
import type { DownloadLesson, FileType } from '../../../../models/downloads/records';
import { filePictures } from '../pictures';

const states = {
  none: { name: '未下载', picture: require('../../../../app/assets/images/downloads/none.png') },
  downing: { name: '已选择', picture: require('../../../../app/assets/images/downloads/downing.png') },
  done: { name: '已下载', picture: require('../../../../app/assets/images/downloads/done.png') },
};

interface LessonRowProps {
  lesson: DownloadLesson;
  type: FileType;
  state: FileState;
  isFirst: boolean;
  onPress: () => void;
}

/** A lesson's video or handout, and whether it is picked or already there. */
export function LessonRow({ lesson, type, state, isFirst, onPress }: LessonRowProps) {
  const isDone = state === 'done';
  const [first = '', ...others] = (lesson.lesson_name ?? '').trim().split(/\s+/);
  const [picture, donePicture] = filePictures[type];
  return (
    <PressArea onPress={onPress} style={[styles.row, !isFirst && styles.line]}>
      <Image source={isDone ? donePicture : picture} />
      <Label numberOfLines={1} style={styles.name}>
        <Label style={styles.first}>{first}</Label>
        {others.length > 0 && (
          <Label style={[styles.others, isDone && styles.othersDone]}>{` ${others.join(' ')}`}</Label>
        )}
      </Label>
      <Image accessibilityLabel={states[state].name} source={states[state].picture} />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: size(56), marginHorizontal: size(16), flexDirection: 'row', alignItems: 'center', gap: size(12) },
  line: { borderTopWidth: 1, borderTopColor: colors.line },
  name: { flex: 1 },
  first: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
  others: { fontSize: font(14), color: colors.textFaint },
  othersDone: { fontWeight: 'bold', color: colors.text },
});
