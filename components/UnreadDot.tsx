import { StyleSheet, View } from 'react-native';
import { sameId } from '../models/ids';
import { os } from '../platform/os';
import type { Count } from '../services/records';
import { colors, size } from './theme';

interface UnreadDotProps {
  /** 0: not yet. */
  isRead: Count | null | undefined;
  side?: 'left' | 'right';
}

/** At an upper corner of a card that the student hasn't read. */
export const UnreadDot = ({ isRead, side = 'left' }: UnreadDotProps) =>
  sameId(isRead, 0) ? (
    // Android would then no longer read it with the card that it belongs to.
    <View accessibilityLabel="未读" accessible={os === 'ios'} style={[styles.dot, { [side]: size(6) }]} />
  ) : null;

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    top: size(6),
    width: size(7),
    height: size(7),
    borderRadius: size(4),
    backgroundColor: colors.alert,
  },
});
