import { VideoView } from 'expo-video';
import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Label } from '../components/Label';
import { PressArea } from '../components/PressArea';
import { font } from '../components/theme';
import { outOfReach } from '../platform/outOfReach';
import { PlayButton } from './controls/icons';
import { Loading } from './controls/Loading';
import { TopBar } from './controls/TopBar';
import { playerTheme } from './controls/theme';
import { timeText } from './controls/timeText';
import { TimeBar } from './TimeBar';
import { HelpDialog } from './tools/HelpDialog';
import { RatePanel, usualRate } from './tools/RatePanel';
import { SwipeArea } from './tools/SwipeArea';
import { useBars } from './useBars';
import { handleOf, setSpeed, useVideo } from './useVideo';
import type { VideoProps } from './videoProps';

interface VideoBoxProps extends Omit<VideoProps, 'onFullScreen'> {
  isFull: boolean;
  toggleFS: () => void;
  /** Tries again, from where it stopped. */
  onRetry: (time: number) => void;
}

/** The library that plays is large: this file is loaded with the first video. */
export function VideoBox(props: VideoBoxProps) {
  const { title, isCovered, hasTools, inlineOnly, isFull, toggleFS, style, onback, onRetry, ref } = props;
  const theme = { ...playerTheme, ...props.theme };
  const view = useRef<VideoView>(null);
  const { player, resumedAt, isLoading, isPaused, hasFailed, place, play, pause, seekTo } = useVideo(props, view);
  const window = useWindowDimensions();

  const handle = handleOf(player, { fullScreen: isFull, place, seekTo, play, pause, toggleFS });
  useImperativeHandle(ref, () => handle);

  const [panel, setPanel] = useState<'rates' | 'help'>();
  if (!isFull && panel === 'rates') setPanel(undefined);
  /** They lie over all other controls. */
  const hasRates = panel === 'rates';
  const [currentRate, setRate] = useState(usualRate);
  function chooseRate(rate: string) {
    setRate(rate);
    setPanel(undefined);
    setSpeed(player, Number.parseFloat(rate), isPaused);
  }

  const [isSeeking, setSeeking] = useState(false);
  const { hasBars, isFirst, toggleBars } = useBars(isPaused || isLoading || isSeeking || !!panel);
  const showsBars = hasBars || isPaused;
  const retry = () => onRetry(place());
  const togglePlay = isPaused ? play : pause;

  const middle = (
    <View {...outOfReach(hasRates)} pointerEvents="box-none" style={styles.middle}>
      {isLoading && <Loading theme={theme.progress} />}
      {/* Hidden, not left out: a swipe that began on it would end with it. */}
      <View style={(isLoading || !showsBars || isCovered) && styles.hidden}>
        <PlayButton onPress={togglePlay} paused={isPaused} theme={theme.play} />
      </View>
    </View>
  );
  return (
    <View style={[styles.box, style, isFull && [styles.full, { width: window.width, height: window.height }]]}>
      <VideoView
        // An iPhone would lay a button of its own over a picture with text.
        allowsVideoFrameAnalysis={false}
        contentFit="contain"
        nativeControls={false}
        player={player}
        ref={view}
        style={styles.video}
      />
      {hasFailed ? (
        <PressArea onPress={retry} style={styles.middle}>
          <Label style={styles.failed}>视频加载失败，点击重试</Label>
        </PressArea>
      ) : hasTools ? (
        <SwipeArea onTap={toggleBars} video={handle}>
          {middle}
        </SwipeArea>
      ) : (
        <>
          {toggleBars && (
            <PressArea accessibilityLabel="视频" onPress={toggleBars} style={StyleSheet.absoluteFill} tabIndex={-1} />
          )}
          {middle}
        </>
      )}
      {(showsBars || hasFailed) && (isFull || onback) && (
        <View {...outOfReach(hasRates)} style={styles.top}>
          <TopBar
            more={hasTools}
            onback={isFull ? toggleFS : () => onback?.()}
            onMorePress={() => setPanel('help')}
            theme={theme}
            title={title}
          />
        </View>
      )}
      <View {...outOfReach(hasRates)} pointerEvents="box-none" style={styles.bottom}>
        <TimeBar
          currentRate={hasTools ? currentRate : undefined}
          fullscreen={isFull}
          inlineOnly={inlineOnly}
          isHidden={!showsBars}
          isRecord={isFirst && resumedAt ? timeText(resumedAt) : ''}
          onHold={setSeeking}
          paused={isPaused}
          player={player}
          seekTo={seekTo}
          showViewModal={() => setPanel('rates')}
          theme={theme}
          toggleFS={toggleFS}
          togglePlay={hasFailed ? retry : togglePlay}
        />
      </View>
      {hasRates && <RatePanel currentRate={currentRate} onChoose={chooseRate} onClose={() => setPanel(undefined)} />}
      {hasTools && <HelpDialog onClose={() => setPanel(undefined)} visible={panel === 'help'} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { backgroundColor: '#000000', overflow: 'hidden' },
  full: { margin: 0, marginTop: 0, borderRadius: 0 },
  video: { position: 'absolute', width: '100%', height: '100%' },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  hidden: { display: 'none' },
  failed: { fontSize: font(14), color: '#FFFFFF' },
  top: { position: 'absolute', top: 0, left: 0, right: 0 },
  bottom: { position: 'absolute', bottom: 0, left: 0, right: 0 },
});
