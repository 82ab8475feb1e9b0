import { StyleSheet, View } from 'react-native';
import { twoDigits } from '../../core/dates';
import { Label } from '../Label';
import { colors, font, size } from '../theme';
import { timeParts, useCountdown } from '../useCountdown';

interface GroupCountDownProps {
  /** When it ends, in ms. */
  until: number;
  /** Hours, minutes and seconds as one text, not in boxes. */
  isPlain?: boolean;
  onEnd?: () => void;
}

/** The time that a group or a campaign has left. */
export function GroupCountDown({ until, isPlain, onEnd }: GroupCountDownProps) {
  const { days, hours, minutes, seconds } = timeParts(useCountdown(until, onEnd));
  const parts = [24 * days + hours, minutes, seconds].map(twoDigits);
  if (isPlain) return <Label style={styles.plain}>{parts.join(':')}</Label>;
  return (
    <View accessibilityLabel={parts.join(':')} accessibilityRole="timer" style={styles.row}>
      {parts.map((part, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: each part has its place.
        <View key={place} style={styles.row}>
          {place > 0 && <Label style={styles.colon}> : </Label>}
          <Label style={styles.box}>{part}</Label>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  plain: { fontSize: font(14), fontWeight: 'bold', color: '#957B5B', fontVariant: ['tabular-nums'] },
  row: { flexDirection: 'row', alignItems: 'center' },
  colon: { fontSize: font(11), color: colors.brand },
  box: {
    minWidth: size(18),
    paddingHorizontal: size(2),
    borderRadius: size(3),
    fontSize: font(11),
    lineHeight: size(16),
    color: '#FFFFFF',
    textAlign: 'center',
    fontVariant: ['tabular-nums'],
    backgroundColor: colors.brand,
    overflow: 'hidden',
  },
});
