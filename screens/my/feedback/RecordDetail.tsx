import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { PictureTiles, picturesOf } from '../../../components/PictureTiles';
import { colors, font, size } from '../../../components/theme';
import { UnreadDot } from '../../../components/UnreadDot';
import { useParams } from '../../../core/navigation';
import { picture } from '../../../core/settings';
import { TypeLabel } from './TypeLabel';

/** 反馈记录: what a student wrote, and the school's reply. */
export function RecordDetail() {
  const { content, type_name, img, add_date, is_read, replyinfo, res_img, reply_date } = useParams<'RecordDetail'>();
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={styles.card}>
        <View style={styles.head}>
          <Label style={styles.title}>问题内容：</Label>
          <TypeLabel name={type_name} />
        </View>
        <View style={styles.line} />
        <Label style={styles.text}>{content}</Label>
        <PictureTiles name="问题" pictures={picturesOf(img)} side={104} />
        <Label style={styles.faint}>{add_date}</Label>
      </View>
      <View style={styles.between}>
        <View style={styles.dash} />
        <Label style={styles.title}>处理结果</Label>
        <View style={styles.dash} />
      </View>
      <View style={styles.card}>
        <UnreadDot isRead={is_read} />
        <View style={styles.from}>
          <Image source={{ uri: picture('/rn/app/my/department.png') }} style={styles.department} />
          <Label style={styles.title}>产品部</Label>
        </View>
        <Label style={styles.text}>{replyinfo}</Label>
        <PictureTiles name="回复" pictures={picturesOf(res_img)} side={104} />
        <Label style={styles.faint}>{reply_date}</Label>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: size(16), gap: size(16) },
  card: {
    paddingVertical: size(14),
    paddingHorizontal: size(10),
    gap: size(12),
    borderRadius: 8,
    backgroundColor: colors.card,
  },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: font(15), fontWeight: 'bold', color: colors.text },
  line: { height: 1, backgroundColor: colors.line },
  text: { fontSize: font(14), lineHeight: font(22), color: colors.text },
  faint: { fontSize: font(12), color: colors.textFaint },
  between: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: size(10) },
  dash: { width: size(16), height: 2, backgroundColor: '#000000' },
  from: { flexDirection: 'row', alignItems: 'center', gap: size(10) },
  department: { width: size(32), height: size(32), borderRadius: size(16) },
});
