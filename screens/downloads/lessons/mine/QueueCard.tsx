import { StyleSheet, View } from 'react-native';
import { Label } from '../../../../components/Label';
import { PressArea } from '../../../../components/PressArea';
import { colors, font, size } from '../../../../components/theme';
import type { DownloadQueueEntry } from '../../../../models/downloads/records';

interface QueueCardProps {
  entry: DownloadQueueEntry;
  onRestart: () => void;
}

/** A file on its way, or waiting for that. */
export const QueueCard = ({ entry: { chapter_name, progress, loadSize, allSize }, onRestart }: QueueCardProps) => (
  <View style={styles.card}>
    <Label numberOfLines={1} style={styles.name}>
      {chapter_name}
    </Label>
    <View
      accessibilityRole="progressbar"
      accessible
      aria-valuemax={100}
      aria-valuemin={0}
      aria-valuenow={Math.round(progress * 100)}
      style={styles.track}
    >
      <View style={[styles.loaded, { width: `${progress * 100}%` }]} />
    </View>
    <View style={styles.foot}>
      <PressArea hitSlop={{ left: 12, right: 12 }} onPress={onRestart} style={styles.restart}>
        <Label style={styles.restartText}>重新下载</Label>
      </PressArea>
      <Label style={styles.size}>{`${loadSize}MB/${allSize}MB`}</Label>
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { paddingTop: size(16), paddingHorizontal: size(16), borderRadius: 8, backgroundColor: colors.card },
  name: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
  track: { height: 4, marginTop: size(14), borderRadius: 2, backgroundColor: colors.line, overflow: 'hidden' },
  loaded: { height: 4, borderRadius: 2, backgroundColor: colors.brand },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  restart: { height: 44, justifyContent: 'center' },
  restartText: { fontSize: font(14), color: colors.brand },
  size: { fontSize: font(12), color: colors.textFaint },
});
