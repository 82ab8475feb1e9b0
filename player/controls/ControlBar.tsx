import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Label } from '../../components/Label';
import { announce } from '../../platform/announce';
import { os } from '../../platform/os';
import { SkipNext, ToggleIcon } from './icons';
import { Anthology, SetPlayRate, type SidePanel } from './labels';
import { Scrubber, type ScrubberProps } from './Scrubber';
import { Time } from './Time';
import type { PlayerTheme } from './theme';

export interface ControlBarProps extends Omit<ScrubberProps, 'theme'> {
  currentTime: number;
  theme: PlayerTheme;
  paused: boolean;
  togglePlay: () => void;
  fullscreen: boolean;
  toggleFS: () => void;
  inlineOnly?: boolean;
  /** The speed; without it there is no choice of speeds. */
  currentRate?: string;
  showViewModal?: (panel: SidePanel) => void;
  /** Whether other episodes belong to the video. */
  isShowPlayList?: boolean;
  onNextSet?: () => void;
  /** Where the student had stopped, as a clock, while he is to be told that the video went on from there. */
  isRecord?: string;
}

/** The bar along a video's lower edge: one row, and in full screen two with more to choose. */
export const ControlBar = (props: ControlBarProps) => (
  <LinearGradient colors={['transparent', 'rgba(0, 0, 0, 0.75)']} style={styles.bar}>
    {!!props.isRecord && <ResumeNote text={`上次观看到${props.isRecord},已为您自动续播`} />}
    {props.fullscreen ? (
      <FullBar {...props} />
    ) : (
      <View style={[styles.inline, props.inlineOnly && styles.ending]}>
        <PlayToggle {...props} size={20} />
        <TimeLine {...props} />
        <FullScreenToggle {...props} />
      </View>
    )}
  </LinearGradient>
);

/** Goes by itself. */
function ResumeNote({ text }: { text: string }) {
  useEffect(() => announce(text), [text]);
  return (
    <View style={styles.record}>
      <Label style={styles.recordText}>{text}</Label>
    </View>
  );
}

function FullBar(props: ControlBarProps) {
  const { theme, isShowPlayList, onNextSet, currentRate, showViewModal } = props;
  const { left, right } = useSafeAreaInsets();
  return (
    <View style={[styles.full, { marginLeft: left, marginRight: right }]}>
      <View style={styles.timeRow}>
        <TimeLine {...props} />
      </View>
      <View style={styles.buttons}>
        <PlayToggle {...props} size={24} />
        {isShowPlayList && <SkipNext iconOn="skip-next" onNextSet={onNextSet} size={26} theme={theme.play} />}
        <View style={styles.rest} />
        {!!currentRate && <SetPlayRate currentRate={currentRate} isPlayRate showViewModal={showViewModal} />}
        {isShowPlayList && <Anthology showViewModal={showViewModal} />}
        <FullScreenToggle {...props} />
      </View>
    </View>
  );
}

const PlayToggle = ({ paused, togglePlay, theme, size }: ControlBarProps & { size: number }) => (
  <ToggleIcon
    iconOff="pause"
    iconOn="play-arrow"
    isOn={paused}
    label={paused ? '播放' : '暂停'}
    onPress={togglePlay}
    size={size}
    theme={theme.play}
  />
);

const FullScreenToggle = ({ fullscreen, toggleFS, inlineOnly, theme }: ControlBarProps) =>
  !inlineOnly && (
    <ToggleIcon
      iconOff="fullscreen"
      iconOn="fullscreen-exit"
      isOn={fullscreen}
      label={fullscreen ? '退出全屏' : '全屏'}
      onPress={toggleFS}
      theme={theme.fullscreen}
    />
  );

const TimeLine = ({ currentTime, duration, theme, ...scrubber }: ControlBarProps) => (
  <>
    <Time theme={theme.seconds} time={currentTime} />
    <Scrubber
      duration={duration}
      onSeek={scrubber.onSeek}
      onSeekRelease={scrubber.onSeekRelease}
      progress={scrubber.progress}
      theme={theme}
    />
    <Time theme={theme.duration} time={duration} />
  </>
);

const styles = StyleSheet.create({
  bar: { backgroundColor: 'rgba(43, 43, 43, 0.5)' },
  inline: { height: 35, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 10 },
  /** The time stands at the end, where else the button for full screen does. */
  ending: { paddingRight: 10 },
  // An iPhone's own bar lies below it.
  full: { height: os === 'ios' ? 70 : 50, paddingRight: 10, paddingBottom: os === 'ios' ? 20 : 0 },
  timeRow: { height: 20, paddingHorizontal: 10, flexDirection: 'row', alignItems: 'center', gap: 10 },
  record: {
    position: 'absolute',
    left: 30,
    top: -36,
    zIndex: 1,
    height: 26,
    paddingHorizontal: 13,
    borderRadius: 13,
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  recordText: { fontSize: 12, color: '#FFFFFF' },
  buttons: { height: 30, flexDirection: 'row', alignItems: 'center' },
  rest: { flex: 1 },
});
