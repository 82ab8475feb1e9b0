import { StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { colors, font, size } from '../../../components/theme';
import type { TaskProgress } from '../../../services/tasks';

/** The track is filled by what is done; the percentage is the school's own. */
export function ReportProgressStrip({
  name,
  progress: { done, total, rate },
}: {
  name: string;
  progress: TaskProgress;
}) {
  const share = Number(total) > 0 ? Math.floor((Number(done) / Number(total)) * 100) : 0;
  return (
    <View style={styles.strip}>
      <View style={styles.line}>
        <Label style={styles.text}>{`${name}\u00A0\u00A0${done ?? 0}/${total ?? 0}`}</Label>
        <Label style={styles.text}>{rate ?? 0}%</Label>
      </View>
      <View style={styles.track}>
        <View style={[styles.fill, { width: `${Math.min(100, share)}%` }]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { gap: size(8) },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  text: { fontSize: font(14), color: colors.text },
  track: { height: size(10), borderRadius: size(5), backgroundColor: colors.line, overflow: 'hidden' },
  fill: { height: '100%', borderRadius: size(5), backgroundColor: colors.brand },
});
