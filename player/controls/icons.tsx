import { StyleSheet } from 'react-native';
import { IconFont } from '../../components/IconFont';
import type { IconName } from '../../components/iconNames';
import { PressArea } from '../../components/PressArea';

interface ToggleIconProps {
  label: string;
  iconOn: IconName;
  iconOff: IconName;
  theme: string;
  isOn?: boolean;
  size?: number;
  onPress?: () => void;
}

/** Two icons, one for each state. */
export const ToggleIcon = ({ label, iconOn, iconOff, theme, isOn = false, size = 25, onPress }: ToggleIconProps) => (
  <PressArea accessibilityLabel={label} hitSlop={5} onPress={onPress} style={styles.icon}>
    <IconFont color={theme} name={isOn ? iconOn : iconOff} size={size} />
  </PressArea>
);

interface SkipNextProps {
  iconOn: IconName;
  theme: string;
  size?: number;
  onNextSet?: () => void;
}

export const SkipNext = ({ iconOn, theme, size, onNextSet }: SkipNextProps) => (
  <ToggleIcon iconOff={iconOn} iconOn={iconOn} label="下一集" onPress={onNextSet} size={size} theme={theme} />
);

interface PlayButtonProps {
  paused: boolean;
  theme: string;
  onPress: () => void;
}

/** In the middle of a video. */
export const PlayButton = ({ paused, theme, onPress }: PlayButtonProps) => (
  <PressArea accessibilityLabel={paused ? '播放视频' : '暂停视频'} onPress={onPress} style={styles.play}>
    <IconFont color={theme} name={paused ? 'play-circle-outline' : 'pause-circle-outline'} size={75} />
  </PressArea>
);

const styles = StyleSheet.create({
  icon: { minWidth: 35, height: 35, alignItems: 'center', justifyContent: 'center' },
  play: { borderRadius: 99, backgroundColor: 'rgba(43, 43, 43, 0.5)', opacity: 0.9 },
});
