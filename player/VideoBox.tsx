import { useEvent } from 'expo';
import { useVideoPlayer, type VideoPlayer, VideoView } from 'expo-video';
import { useEffect, useState } from 'react';
import { ActivityIndicator, Pressable, StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Label } from '../components/Label';
import { PressArea } from '../components/PressArea';
import { font } from '../components/theme';
import { useBackButton, useFront } from '../core/navigation';
import { lockLandscape, lockPortrait } from '../platform/orientation';
import { ControlBar } from './ControlBar';
import { PlayButton } from './icons';
import './brokenPlay';
import type { VideoProps } from './videoProps';

function togglePlay(player: VideoPlayer) {
  if (player.playing) return player.pause();
  if (player.duration && player.duration - player.currentTime < 0.5) player.replay();
  player.play();
}

/** The library that plays is large: this file is loaded with the first video. */
export default function VideoBox({
  url,
  autoPlay,
  inlineOnly,
  style,
  onFullScreen,
  onRetry,
}: VideoProps & { onRetry: () => void }) {
  const player = useVideoPlayer(url, (made) => {
    made.timeUpdateEventInterval = 0.5;
  });
  const { isPlaying } = useEvent(player, 'playingChange', { isPlaying: player.playing });
  const { status } = useEvent(player, 'statusChange', { status: player.status });
  const isInFront = useFront();
  useEffect(() => {
    if (autoPlay) player.play();
  }, [autoPlay, player]);
  useEffect(() => {
    if (!isInFront) player.pause();
  }, [isInFront, player]);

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

  const [hasBar, setBar] = useState(true);
  return (
    <View style={[styles.box, style, isFull && [styles.full, { width: window.width, height: window.height }]]}>
      {isFull && <StatusBar animated hidden />}
      <VideoView contentFit="contain" nativeControls={false} player={player} style={styles.video} />
      {status === 'error' ? (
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
              status !== 'readyToPlay' && <ActivityIndicator color="#FFFFFF" />
            ) : (
              <PlayButton onPress={() => togglePlay(player)} />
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
          togglePlay={() => togglePlay(player)}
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
