import { StyleSheet, View } from 'react-native';
import { sameId } from '../models/ids';
import type { Count } from '../services/records';
import { pictured } from './named';
import { colors, size } from './theme';

interface UnreadDotProps {
  /** 0: not yet. */
  isRead: Count | null | undefined;
  side?: 'left' | 'right';
}

/** At an upper corner of a card that the student hasn't read. */
export const UnreadDot = ({ isRead, side = 'left' }: UnreadDotProps) =>
  sameId(isRead, 0) ? <View {...pictured('未读')} style={[styles.dot, { [side]: size(6) }]} /> : null;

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
