import { useEvent } from 'expo';
import { LinearGradient } from 'expo-linear-gradient';
import type { VideoPlayer } from 'expo-video';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Label } from '../components/Label';
import { ToggleIcon } from './icons';
import { timeText } from './timeText';

interface Props {
  player: VideoPlayer;
  paused: boolean;
  fullscreen: boolean;
  togglePlay: () => void;
  /** Without it the video has no full screen. */
  toggleFS?: () => void;
}

/** The bar along a video's lower edge. */
export function ControlBar({ player, paused, fullscreen, togglePlay, toggleFS }: Props) {
  const { bottom, left, right } = useSafeAreaInsets();
  const moment = useEvent(player, 'timeUpdate');
  const currentTime = moment?.currentTime ?? player.currentTime;
  const duration = player.duration || 0;
  return (
    <LinearGradient
      colors={['transparent', 'rgba(0, 0, 0, 0.75)']}
      style={[styles.bar, fullscreen && { paddingBottom: bottom, paddingLeft: left, paddingRight: right }]}
    >
      <ToggleIcon
        icon={paused ? 'play-arrow' : 'pause'}
        label={paused ? '播放' : '暂停'}
        onPress={togglePlay}
        size={20}
      />
      <Label style={styles.time}>{timeText(currentTime)}</Label>
      <View style={styles.track}>
        <View style={[styles.played, { width: `${duration ? Math.min(1, currentTime / duration) * 100 : 0}%` }]} />
      </View>
      <Label style={styles.time}>{timeText(duration)}</Label>
      {toggleFS ? (
        <ToggleIcon
          icon={fullscreen ? 'fullscreen-exit' : 'fullscreen'}
          label={fullscreen ? '退出全屏' : '全屏'}
          onPress={toggleFS}
        />
      ) : (
        <View style={styles.end} />
      )}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    minHeight: 35,
    backgroundColor: 'rgba(43, 43, 43, 0.5)',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
  },
  time: { fontSize: 12, color: '#FFFFFF' },
  track: { flex: 1, height: 3, backgroundColor: 'rgba(255, 255, 255, 0.25)' },
  played: { height: 3, backgroundColor: '#FFFFFF' },
  end: { width: 10 },
});
