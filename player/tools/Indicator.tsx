import { StyleSheet, View } from 'react-native';
import { IconFont } from '../../components/IconFont';
import { Label } from '../../components/Label';

export interface Indicated {
  kind: 'volume' | 'brightness' | 'position';
  text: string;
}

/** In the middle of a video: what a swipe changes, and how far. */
export const Indicator = ({ kind, text }: Indicated) => (
  <View pointerEvents="none" style={styles.room}>
    <View accessibilityLiveRegion="polite" style={styles.box}>
      {kind !== 'position' && <IconFont color="#FFFFFF" name={kind} size={24} />}
      <Label style={styles.text}>{text}</Label>
    </View>
  </View>
);

const styles = StyleSheet.create({
  room: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  box: {
    minWidth: 90,
    minHeight: 44,
    paddingHorizontal: 14,
    borderRadius: 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
  text: { fontSize: 16, color: '#FFFFFF' },
});
