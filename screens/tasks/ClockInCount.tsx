import { StyleSheet, View } from 'react-native';
import { Avatar } from '../../components/Avatar';
import { Label } from '../../components/Label';
import { colors, font, size } from '../../components/theme';
import type { SignedInStudent } from '../../services/tasks';

export const Days = ({ before, count }: { before: string; count?: number | string }) => (
  <Label style={styles.text}>
    {before} <Label style={styles.count}>{count ?? 0}</Label> 天
  </Label>
);

/** On how many days the student has signed in, in all and in a row. Until that is known, only its room. */
export const ClockInCount = ({ student }: { student?: SignedInStudent }) => (
  <View style={styles.row}>
    {student && (
      <>
        <Avatar address={student.image_icon} width={38} />
        <Days before="您已累计打卡" count={student.clock_in_count} />
        <Days before="连续打卡" count={student.max_continuity_count} />
      </>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { height: size(62), flexDirection: 'row', alignItems: 'center', gap: size(12), paddingHorizontal: size(12) },
  text: { fontSize: font(14), color: colors.text },
  count: { fontWeight: 'bold', color: colors.brand },
});
