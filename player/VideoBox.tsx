import { VideoView } from 'expo-video';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { ActivityIndicator, Pressable, StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Label } from '../components/Label';
import { PressArea } from '../components/PressArea';
import { font } from '../components/theme';
import { useBackButton } from '../core/navigation';
import { lockLandscape, lockPortrait } from '../platform/orientation';
import { ControlBar } from './ControlBar';
import { failedEarly } from './earlyFailure';
import { PlayButton } from './icons';
import { useVideo } from './useVideo';
import type { VideoProps } from './videoProps';

/** The library that plays is large: this file is loaded with the first video. */
export default function VideoBox(props: VideoProps & { onRetry: () => void }) {
  const { inlineOnly, style, onFullScreen, onRetry, ref } = props;
  const { player, isPlaying, status, play, pause, seekTo } = useVideo(props);
  const togglePlay = isPlaying ? pause : play;
  const view = useRef<VideoView>(null);
  const [isMissing, setMissing] = useState(false);
  useEffect(() => setMissing(failedEarly(view.current)), []);

  const [isFull, setFull] = useState(false);
  const window = useWindowDimensions();
  useEffect(() => {
    if (!isFull) return;
    lockLandscape();
    return lockPortrait;
  }, [isFull]);
  function showFull(next: boolean) {
    setFull(next);
    onFullScreen?.(next);
  }
  useBackButton(() => {
    if (!isFull) return false;
    showFull(false);
  });

  useImperativeHandle(ref, () => ({
    get currentTime() {
      return player.currentTime;
    },
    get duration() {
      return player.duration || 0;
    },
    fullScreen: isFull,
    seekTo,
    play,
    pause,
    toggleFS: () => showFull(!isFull),
  }));

  const [hasBar, setBar] = useState(true);
  return (
    <View style={[styles.box, style, isFull && [styles.full, { width: window.width, height: window.height }]]}>
      {isFull && <StatusBar animated hidden />}
      <VideoView contentFit="contain" nativeControls={false} player={player} ref={view} style={styles.video} />
      {isMissing || status === 'error' ? (
        <PressArea onPress={onRetry} style={styles.middle}>
          <Label style={styles.failed}>视频加载失败，点击重试</Label>
        </PressArea>
      ) : (
        <>
          <Pressable
            accessibilityLabel="视频"
            onPress={() => setBar(!hasBar)}
            style={StyleSheet.absoluteFill}
            tabIndex={-1}
          />
          <View pointerEvents="box-none" style={styles.middle}>
            {isPlaying ? (
              status === 'loading' && <ActivityIndicator color="#FFFFFF" />
            ) : (
              <PlayButton onPress={togglePlay} />
            )}
          </View>
        </>
      )}
      {(hasBar || !isPlaying) && (
        <ControlBar
          fullscreen={isFull}
          paused={!isPlaying}
          player={player}
          toggleFS={inlineOnly ? undefined : () => showFull(!isFull)}
          togglePlay={togglePlay}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { backgroundColor: '#000000', overflow: 'hidden' },
  full: { margin: 0, marginTop: 0, borderRadius: 0 },
  video: { position: 'absolute', width: '100%', height: '100%' },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  failed: { fontSize: font(14), color: '#FFFFFF' },
});
