import { Image, StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { OnPicture } from '../../../components/OnPicture';
import { colors, font, size } from '../../../components/theme';
import { picture } from '../../../core/settings';
import type { TeacherInfo } from '../../../services/teachers';
import { MajorNames } from './MajorNames';

/** Who the teacher is. */
export const TeacherHead = ({ teacher }: { teacher: TeacherInfo }) => (
  <OnPicture source={{ uri: picture('/rn/app/teacher/background.png') }} style={styles.head}>
    <Image resizeMode="contain" source={{ uri: teacher.style_face_url }} style={styles.portrait} />
    <View style={styles.texts}>
      <Label style={styles.name}>{teacher.teacher_name}</Label>
      <MajorNames majors={teacher.majors} style={styles.major} />
      <Label style={styles.feature}>{teacher.feature}</Label>
    </View>
  </OnPicture>
);

const styles = StyleSheet.create({
  head: { minHeight: size(180), padding: size(16), flexDirection: 'row', alignItems: 'center', gap: size(16) },
  portrait: { width: size(120), height: size(148) },
  texts: { flex: 1, gap: size(10) },
  name: { fontSize: font(20), fontWeight: 'bold', color: colors.text },
  major: {
    paddingHorizontal: size(8),
    lineHeight: font(18),
    borderWidth: 1,
    borderColor: colors.brand,
    borderRadius: size(10),
    fontSize: font(11),
    color: colors.brand,
  },
  feature: { fontSize: font(13), lineHeight: font(20), color: colors.textSoft },
});
