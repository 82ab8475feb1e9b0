import { useEvent, useEventListener } from 'expo';
import { useVideoPlayer, type VideoPlayer, type VideoView } from 'expo-video';
import { type RefObject, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { useFront } from '../core/navigation';
import { onAppState } from '../platform/appState';
import { failedEarly } from './earlyFailure';
import { followJumps } from './jumps';
import type { VideoHandle, VideoProps } from './videoProps';

/** So near to its end, in seconds, a video counts as seen. */
const nearEnd = 1;

const isSeen = (time: number, { duration }: VideoPlayer) => duration > 0 && time > duration - nearEnd;

export const setSpeed = (player: VideoPlayer, speed: number, isPaused: boolean) => {
  player.playbackRate = speed;
  // An iPhone begins to play with it.
  if (isPaused) player.pause();
};

interface Operations extends Pick<VideoHandle, 'fullScreen' | 'seekTo' | 'play' | 'pause' | 'toggleFS'> {
  place: () => number;
}

export const handleOf = (player: VideoPlayer, { place, ...operations }: Operations): VideoHandle => ({
  get currentTime() {
    return place();
  },
  get duration() {
    return Number.isFinite(player.duration) ? player.duration : 0;
  },
  ...operations,
});

/** Plays one address once: another one, and another try, take a new view. */
export function useVideo(
  { url, autoPlay = false, startTime = 0, isCovered, onLoad, onProgress, onEnd, onError }: VideoProps,
  view: RefObject<VideoView | null>,
) {
  const player = useVideoPlayer(url, (made) => {
    made.timeUpdateEventInterval = 0.5;
    // Else an Android phone raises the teacher's voice with the speed.
    made.preservesPitch = true;
  });
  // In the browser its timer would outlive it. Told before it is let go of, as a phone's player takes nothing after that.
  useLayoutEffect(
    () => () => {
      player.timeUpdateEventInterval = 0;
    },
    [player],
  );
  const [jumps] = useState(() => followJumps(player));
  const { isPlaying } = useEvent(player, 'playingChange', { isPlaying: player.playing });
  const { status } = useEvent(player, 'statusChange', { status: player.status });

  /** What the student wants; while it loads or is covered, the video stands still all the same. */
  const [isWanted, setWanted] = useState(autoPlay);
  const isWaiting = !useFront() || !!isCovered;
  const goOn = useEffectEvent(() => isWanted && player.play());
  useEffect(() => {
    if (isWaiting) player.pause();
    else goOn();
  }, [isWaiting, player]);

  function play() {
    setWanted(true);
    if (isSeen(jumps.place(), player)) jumps.to(0);
    if (!isWaiting) player.play();
  }
  function pause() {
    setWanted(false);
    player.pause();
  }
  function seekTo(time: number) {
    jumps.to(time);
    onProgress?.(time);
  }
  const begin = useEffectEvent(play);
  useEffect(() => {
    if (autoPlay) begin();
  }, [autoPlay]);
  const stop = useEffectEvent(pause);
  useEffect(() => onAppState((state) => state === 'background' && stop()), []);

  const [resumedAt, setResumedAt] = useState(0);
  const isLoaded = useRef(false);
  useEventListener(player, 'statusChange', ({ status: next }) => {
    if (next !== 'readyToPlay' || isLoaded.current) return;
    isLoaded.current = true;
    // Less than a second is no place to go on from, and whoever has chosen a place meanwhile stays there.
    if (startTime >= 1 && !jumps.isUnderWay() && !isSeen(startTime, player)) {
      jumps.to(startTime);
      setResumedAt(startTime);
    }
    onLoad?.(player.duration);
  });
  useEventListener(player, 'timeUpdate', ({ currentTime }) => {
    if (player.playing && isLoaded.current && jumps.hear(currentTime)) onProgress?.(currentTime);
  });
  useEventListener(player, 'playToEnd', () => {
    setWanted(false);
    onEnd?.();
  });

  const [isMissing, setMissing] = useState(false);
  useEffect(() => setMissing(failedEarly(view.current)), [view]);
  const hasFailed = isMissing || status === 'error';
  const tellFailure = useEffectEvent(() => onError?.());
  useEffect(() => {
    if (hasFailed) tellFailure();
  }, [hasFailed]);

  const isLoading = !hasFailed && (status === 'loading' || (isWanted && status === 'idle'));
  return {
    player,
    resumedAt,
    isLoading,
    isPaused: !isPlaying && !(isWanted && isLoading),
    hasFailed,
    place: jumps.place,
    play,
    pause,
    seekTo,
  };
}
