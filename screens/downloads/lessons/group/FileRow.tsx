import { Image, StyleSheet, View } from 'react-native';
import { Label } from '../../../../components/Label';
import { PressArea } from '../../../../components/PressArea';
import { colors, font, size } from '../../../../components/theme';
import type { LessonRecord } from '../../../../models/downloads/records';
import { filePictures } from '../pictures';

const boxes = {
  marked: require('../../../../app/assets/images/downloads/marked.png'),
  unmarked: require('../../../../app/assets/images/downloads/unmarked.png'),
};

interface FileRowProps {
  file: LessonRecord;
  isEditing: boolean;
  onOpen: () => void;
  onMark: () => void;
}

/** A file on the phone; while the list is edited, with a box to mark it. */
export const FileRow = ({ file, isEditing, onOpen, onMark }: FileRowProps) => (
  <View style={styles.row}>
    {isEditing && (
      <PressArea
        accessibilityLabel={file.chapter_name}
        accessibilityRole="checkbox"
        aria-checked={file.selectForDel}
        onPress={onMark}
        style={styles.box}
      >
        <Image source={file.selectForDel ? boxes.marked : boxes.unmarked} />
      </PressArea>
    )}
    <PressArea onPress={onOpen} style={styles.card}>
      <Image source={filePictures[file.type][1]} />
      <Label numberOfLines={1} style={styles.name}>
        {file.chapter_name}
      </Label>
      <Label style={styles.size}>{`${file.size || 0}M`}</Label>
    </PressArea>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  box: { width: 44, height: 44, marginLeft: -12, alignItems: 'center', justifyContent: 'center' },
  card: {
    flex: 1,
    height: size(60),
    paddingHorizontal: size(16),
    borderRadius: 8,
    backgroundColor: colors.card,
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(12),
  },
  name: { flex: 1, fontSize: font(16), color: colors.text },
  size: { fontSize: font(12), color: colors.textFaint },
});
