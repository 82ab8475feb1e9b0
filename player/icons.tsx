import { StyleSheet } from 'react-native';
import { IconFont } from '../components/IconFont';
import type { IconName } from '../components/iconNames';
import { PressArea } from '../components/PressArea';

interface ToggleIconProps {
  label: string;
  icon: IconName;
  size?: number;
  onPress: () => void;
}

export const ToggleIcon = ({ label, icon, size = 25, onPress }: ToggleIconProps) => (
  <PressArea accessibilityLabel={label} hitSlop={5} onPress={onPress} style={styles.toggle}>
    <IconFont color="#FFFFFF" name={icon} size={size} />
  </PressArea>
);

/** In the middle of a video that stands still. */
export const PlayButton = ({ onPress }: { onPress: () => void }) => (
  <PressArea accessibilityLabel="播放视频" onPress={onPress} style={styles.play}>
    <IconFont color="#FFFFFF" name="play-circle-outline" size={75} />
  </PressArea>
);

const styles = StyleSheet.create({
  toggle: { minWidth: 35, height: 35, alignItems: 'center', justifyContent: 'center' },
  play: { borderRadius: 99, backgroundColor: 'rgba(43, 43, 43, 0.5)', opacity: 0.9 },
});
