import { StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { font, size } from '../../../components/theme';
import { sameId } from '../../../models/ids';
import type { Count } from '../../../services/records';

/** At the corner of a card whose reply is unread. */
export const UnreadDot = ({ isRead }: { isRead: Count }) =>
  sameId(isRead, 0) ? <View accessibilityLabel="未读" style={styles.dot} /> : null;

export const TypeLabel = ({ name }: { name?: string | null }) =>
  name ? <Label style={styles.type}>{name}</Label> : null;

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    top: size(6),
    left: size(6),
    width: size(7),
    height: size(7),
    borderRadius: size(4),
    backgroundColor: '#FF3333',
  },
  type: {
    alignSelf: 'flex-start',
    paddingHorizontal: size(6),
    borderRadius: 3,
    fontSize: font(11),
    lineHeight: font(18),
    color: '#FF8833',
    backgroundColor: '#FFF0E5',
  },
});
