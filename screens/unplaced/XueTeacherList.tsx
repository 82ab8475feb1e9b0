import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { BlockHeader } from '../../components/BlockHeader';
import { Label } from '../../components/Label';
import { PressArea } from '../../components/PressArea';
import { colors, font, size } from '../../components/theme';

interface Teacher {
  face_url: string;
  teacher_name: string;
  content: string;
  /** A title, for instance. */
  label_name: string;
}

interface TeacherListProps {
  teacherListData: readonly Teacher[];
  jumpRecommendDatail: (teacher: Teacher) => void;
}

/** 名师风采; no page has it yet. */
export const XueTeacherList = ({ teacherListData, jumpRecommendDatail }: TeacherListProps) => (
  <View>
    <BlockHeader title="名师风采" />
    <ScrollView contentContainerStyle={styles.cards} horizontal showsHorizontalScrollIndicator={false}>
      {teacherListData.map((teacher) => (
        <PressArea key={teacher.teacher_name} onPress={() => jumpRecommendDatail(teacher)} style={styles.card}>
          <Image source={{ uri: teacher.face_url }} style={styles.face} />
          <Label numberOfLines={1} style={styles.name}>
            {teacher.teacher_name}
          </Label>
          <Label numberOfLines={2} style={styles.content}>
            {teacher.content}
          </Label>
          <Label style={styles.label}>{teacher.label_name}</Label>
        </PressArea>
      ))}
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  cards: { gap: size(12), marginTop: size(12), paddingRight: size(16) },
  card: {
    width: size(130),
    alignItems: 'center',
    gap: size(6),
    padding: size(12),
    borderRadius: size(8),
    overflow: 'hidden',
    backgroundColor: colors.card,
  },
  face: { width: size(38), height: size(38), borderRadius: size(19), borderWidth: 1, borderColor: colors.brand },
  name: { fontSize: font(14), fontWeight: 'bold', color: colors.text },
  content: { fontSize: font(12), color: colors.textFaint, textAlign: 'center' },
  label: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingHorizontal: size(6),
    paddingVertical: size(2),
    borderBottomLeftRadius: size(8),
    backgroundColor: '#333333',
    fontSize: font(10),
    color: '#FFF7E2',
  },
});
