import { StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { useParams } from '../../../core/navigation';
import type { Lesson } from '../../../services/lessons';
import { useLessonActions } from './LessonActions';
import { type OfficePart, openOfficePart } from './play/openOfficePart';

const parts = ['字处理', '电子表格', '演示文档'];

export function OfficeFoot({ lesson }: { lesson: Lesson }) {
  const { ensureSignedIn } = useLessonActions();
  const listparams = useParams<'Livelist'>();
  return (
    <View style={styles.row}>
      {parts.map((name, part) => (
        <PressArea
          key={name}
          onPress={() => ensureSignedIn() && openOfficePart(lesson, part as OfficePart, listparams)}
          style={[styles.part, part > 0 && styles.next]}
        >
          <Label style={styles.name}>{name}</Label>
        </PressArea>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderTopWidth: 1, borderTopColor: colors.line },
  part: { flex: 1, height: size(46), alignItems: 'center', justifyContent: 'center' },
  next: { borderLeftWidth: 1, borderLeftColor: colors.line },
  name: { fontSize: font(14), color: colors.text },
});
