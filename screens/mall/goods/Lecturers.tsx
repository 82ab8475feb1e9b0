import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { showToast } from '../../../core/messages';
import { push } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import type { Lecturer } from '../../../services/goodsDetail';

const open = ({ id }: Lecturer) =>
  id ? void dispatch(push('TeachDetail', { teacherId: id })) : showToast({ msg: '没有老师详情' });

/** Who teaches the course. */
export const Lecturers = ({ lecturers }: { lecturers: readonly Lecturer[] }) => (
  <View style={styles.block}>
    <Label accessibilityRole="header" style={styles.title}>
      主讲教师
    </Label>
    <ScrollView contentContainerStyle={styles.row} horizontal showsHorizontalScrollIndicator={false}>
      {lecturers.map((lecturer) => (
        <PressArea key={lecturer.teacher_name} onPress={() => open(lecturer)} style={styles.card}>
          <View style={styles.texts}>
            <Label style={styles.name}>{lecturer.teacher_name}</Label>
            <Label numberOfLines={1} style={styles.labels}>
              {lecturer.label.map(({ lable_name }) => lable_name).join(' ')}
            </Label>
            <Label numberOfLines={2} style={styles.content}>
              {lecturer.content}
            </Label>
          </View>
          <Image resizeMode="contain" source={{ uri: lecturer.style_face_url }} style={styles.portrait} />
        </PressArea>
      ))}
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  block: { paddingVertical: size(15), gap: size(12), backgroundColor: colors.card },
  title: { paddingHorizontal: size(15), fontSize: font(15), fontWeight: 'bold', color: colors.text },
  row: { paddingHorizontal: size(15), gap: size(12) },
  card: {
    width: size(240),
    height: size(160),
    paddingLeft: size(15),
    flexDirection: 'row',
    borderRadius: size(8),
    backgroundColor: colors.brandSoft,
    overflow: 'hidden',
  },
  texts: { flex: 1, paddingTop: size(24), gap: size(8) },
  name: { fontSize: font(17), fontWeight: 'bold', color: colors.text },
  labels: { fontSize: font(11), color: colors.brand },
  content: { fontSize: font(11), lineHeight: font(16), color: colors.textSoft },
  portrait: { width: size(110), height: size(150), alignSelf: 'flex-end' },
});
