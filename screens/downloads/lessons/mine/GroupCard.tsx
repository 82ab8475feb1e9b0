import { Image, StyleSheet, View } from 'react-native';
import { Label } from '../../../../components/Label';
import { PressArea } from '../../../../components/PressArea';
import { colors, font, size } from '../../../../components/theme';
import { fileTypes, type LessonRecord } from '../../../../models/downloads/records';
import { countOf, sizeOf } from './groups';

interface GroupCardProps {
  group: readonly [LessonRecord, ...LessonRecord[]];
  onPress: () => void;
}

/** What is on the phone of a course's stage. */
export function GroupCard({ group, onPress }: GroupCardProps) {
  const { shift_name, subject_name, teachers } = group[0];
  const faces = teachers.flatMap(({ face_url }) => face_url || []);
  const counts = `视频文件${countOf(group, fileTypes.video)}个，讲义文件${countOf(group, fileTypes.handout)}个`;
  return (
    <PressArea onPress={onPress} style={styles.card}>
      <Label numberOfLines={1} style={styles.title}>
        {shift_name}
      </Label>
      <View style={styles.row}>
        <Label numberOfLines={1} style={styles.subject}>
          {subject_name}
        </Label>
        {faces.map((face) => (
          <Image key={face} source={{ uri: face }} style={styles.face} />
        ))}
      </View>
      <View style={[styles.row, styles.foot]}>
        <Label style={styles.text}>{counts}</Label>
        <Label style={styles.text}>{sizeOf(group)}</Label>
      </View>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  card: { padding: size(16), borderRadius: 8, backgroundColor: colors.card },
  title: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: size(6) },
  subject: { flex: 1, fontSize: font(14), lineHeight: size(36), color: colors.textSoft },
  face: { width: size(28), height: size(28), borderRadius: size(14), backgroundColor: colors.page },
  foot: { paddingTop: size(10), borderTopWidth: 1, borderTopColor: colors.line },
  text: { fontSize: font(12), color: colors.textFaint },
});
