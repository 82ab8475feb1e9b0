import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Label } from '../../../components/Label';
import { size } from '../../../components/theme';
import type { FeaturedTeacher } from '../../../services/teachers';

/** The majors in which a teacher teaches. */
export const MajorNames = ({ majors, style }: Pick<FeaturedTeacher, 'majors'> & { style: StyleProp<TextStyle> }) =>
  majors.length > 0 && (
    <View style={styles.row}>
      {majors.map(({ id, alias_name }) => (
        <Label key={id} style={style}>
          {alias_name}
        </Label>
      ))}
    </View>
  );

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: size(6) } });
