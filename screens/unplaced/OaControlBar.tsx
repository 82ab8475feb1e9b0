import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { Label } from '../../components/Label';
import { font, size } from '../../components/theme';
import { Scrubber, type ScrubberProps } from '../../player/controls/Scrubber';
import type { PlayerTheme } from '../../player/controls/theme';
import { timeText } from '../../player/controls/timeText';

interface OaControlBarProps extends Omit<ScrubberProps, 'theme'> {
  currentTime: number;
  theme: PlayerTheme;
}

const even = 'rgba(0, 0, 0, 0.1)';

/** A slim bar with the time line alone. */
export const OaControlBar = ({ currentTime, duration, theme, ...scrubber }: OaControlBarProps) => (
  <LinearGradient colors={[even, even]} style={styles.bar}>
    <OaTime theme={theme.seconds} time={currentTime} />
    <Scrubber {...scrubber} duration={duration} theme={theme} />
    <OaRightTime theme={theme.duration} time={duration} />
  </LinearGradient>
);

interface OaTimeProps {
  time: number;
  theme: string;
}

export const OaTime = ({ time, theme }: OaTimeProps) => (
  <Label style={[styles.time, styles.left, { color: theme }]}>{timeText(time)}</Label>
);

export const OaRightTime = ({ time, theme }: OaTimeProps) => (
  <Label style={[styles.time, styles.right, { color: theme }]}>{timeText(time)}</Label>
);

const styles = StyleSheet.create({
  bar: { height: size(32), flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  time: { fontSize: font(12), textAlign: 'center' },
  left: { marginLeft: size(16), marginRight: size(4) },
  right: { marginLeft: size(4), marginRight: size(16) },
});
