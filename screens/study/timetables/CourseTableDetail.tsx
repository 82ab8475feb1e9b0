import { ScrollView, StyleSheet } from 'react-native';
import { Label } from '../../../components/Label';
import { colors, font, size } from '../../../components/theme';
import { useParams } from '../../../core/navigation';

/** What a timetable says, as plain text. No page leads here. */
export const CourseTableDetail = () => (
  <ScrollView contentContainerStyle={styles.page}>
    <Label style={styles.text}>{useParams<'CourseTableDetail'>()?.subject}</Label>
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { padding: size(16) },
  text: { fontSize: font(14), lineHeight: font(22), color: colors.text },
});
