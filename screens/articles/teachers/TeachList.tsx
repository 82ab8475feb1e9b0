import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { DefContents, Loading } from '../../../components/defaultPages';
import { Label } from '../../../components/Label';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { push } from '../../../core/navigation';
import { dispatch, useSelector } from '../../../core/store';
import { type FeaturedTeacher, mainTeacherIndexShow } from '../../../services/teachers';
import { MajorNames } from './MajorNames';
import { pageOf } from './pageOf';

/** 名师风采: the major's best-known teachers. */
export function TeachList() {
  const majorId = useSelector((state) => state.app.currentMajor.majorId) ?? '';
  const loaded = useLoaded(() => mainTeacherIndexShow({ majorId }), [majorId]);
  return (
    <WhenLoaded
      empty={<DefContents msg="暂无老师数据!" type="live" />}
      failedIsEmpty
      isEmpty={({ teacher_list }) => teacher_list.length === 0}
      loaded={loaded}
      loading={<Loading msg="正在加载，请稍后！" />}
    >
      {({ teacher_list }) => (
        <ScrollView contentContainerStyle={styles.list}>
          {teacher_list.map((teacher) => (
            <TeacherCard key={`${teacher.teacher_id} ${teacher.account_id}`} teacher={teacher} />
          ))}
        </ScrollView>
      )}
    </WhenLoaded>
  );
}

const TeacherCard = ({ teacher }: { teacher: FeaturedTeacher }) => (
  <PressArea onPress={() => dispatch(push('TeachDetail', pageOf(teacher)))} style={styles.card}>
    <Image source={{ uri: teacher.face_url }} style={styles.face} />
    <View style={styles.texts}>
      <View style={styles.head}>
        <Label numberOfLines={1} style={styles.name}>
          {teacher.teacher_name}
        </Label>
        <Label style={styles.enter}>进入主页</Label>
      </View>
      <MajorNames majors={teacher.majors} style={styles.major} />
      <Label numberOfLines={2} style={styles.content}>
        {teacher.content}
      </Label>
    </View>
  </PressArea>
);

const styles = StyleSheet.create({
  list: { padding: size(16), gap: size(12) },
  card: {
    padding: size(14),
    flexDirection: 'row',
    gap: size(14),
    borderRadius: size(10),
    backgroundColor: colors.card,
  },
  face: { width: size(72), height: size(72), borderRadius: size(8), backgroundColor: colors.brandSoft },
  texts: { flex: 1, gap: size(6) },
  head: { flexDirection: 'row', alignItems: 'center', gap: size(8) },
  name: { flexShrink: 1, fontSize: font(16), fontWeight: 'bold', color: colors.text },
  enter: {
    flexShrink: 0,
    paddingHorizontal: size(6),
    lineHeight: font(17),
    borderRadius: size(9),
    overflow: 'hidden',
    fontSize: font(10),
    color: '#FFFFFF',
    backgroundColor: colors.brand,
  },
  major: { fontSize: font(11), color: colors.textFaint },
  content: { fontSize: font(12), lineHeight: font(18), color: colors.textSoft },
});
