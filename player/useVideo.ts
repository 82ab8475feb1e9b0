import { useEvent, useEventListener } from 'expo';
import { useVideoPlayer } from 'expo-video';
import { useEffect, useRef } from 'react';
import { useFront } from '../core/navigation';
import { onAppState } from '../platform/appState';
import type { VideoProps } from './videoProps';

/** How near to its end a video counts as seen, in seconds. */
const nearEnd = 0.5;

/** Plays one address, once: another, or another try, takes a new view. */
export function useVideo({
  url,
  autoPlay = false,
  startTime = 0,
  isCovered = false,
  onLoad,
  onProgress,
  onEnd,
  onError,
}: VideoProps) {
  const player = useVideoPlayer(url, (made) => {
    made.timeUpdateEventInterval = 0.5;
  });
  const { isPlaying } = useEvent(player, 'playingChange', { isPlaying: player.playing });
  const { status } = useEvent(player, 'statusChange', { status: player.status });
  /** What the user wants: while it is covered, or loads, the video itself stands still. */
  const isWanted = useRef(autoPlay);
  const isLoaded = useRef(false);

  const isWaiting = !useFront() || isCovered;
  useEffect(() => {
    if (isWaiting) player.pause();
    else if (isWanted.current) player.play();
  }, [isWaiting, player]);
  useEffect(() => {
    if (!autoPlay) return;
    isWanted.current = true;
    player.play();
  }, [autoPlay, player]);

  function play() {
    isWanted.current = true;
    if (player.duration && player.duration - player.currentTime < nearEnd) player.currentTime = 0;
    if (!isWaiting) player.play();
  }
  function pause() {
    isWanted.current = false;
    player.pause();
  }
  function seekTo(time: number) {
    player.currentTime = Math.max(0, Math.min(time, player.duration || time));
    onProgress?.(player.currentTime);
  }
  useEffect(
    () =>
      onAppState((state) => {
        if (state !== 'background') return;
        isWanted.current = false;
        player.pause();
      }),
    [player],
  );

  useEventListener(player, 'statusChange', ({ status: next }) => {
    if (next === 'error') onError?.();
    if (next !== 'readyToPlay' || isLoaded.current) return;
    isLoaded.current = true;
    if (startTime > 0 && startTime < player.duration - nearEnd) player.currentTime = startTime;
    onLoad?.(player.duration);
  });
  useEventListener(player, 'timeUpdate', ({ currentTime }) => {
    if (player.playing) onProgress?.(currentTime);
  });
  useEventListener(player, 'playToEnd', () => {
    isWanted.current = false;
    onEnd?.();
  });

  return { player, isPlaying, status, play, pause, seekTo };
}
