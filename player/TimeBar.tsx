import { useEvent, useEventListener } from 'expo';
import type { VideoPlayer } from 'expo-video';
import { useState } from 'react';
import { ControlBar, type ControlBarProps } from './controls/ControlBar';
import { ProgressBar } from './controls/ProgressBar';

type Followed = 'currentTime' | 'duration' | 'progress' | 'onSeek' | 'onSeekRelease';

interface TimeBarProps extends Omit<ControlBarProps, Followed> {
  player: VideoPlayer;
  /** Only the thin line stays. */
  isHidden: boolean;
  seekTo: (time: number) => void;
  /** The student's finger is on the slider, or has left it. */
  onHold: (isHeld: boolean) => void;
}

/** What follows the video's time, drawn by itself as it goes on. */
export function TimeBar({ player, isHidden, seekTo, onHold, ...bar }: TimeBarProps) {
  const moment = useEvent(player, 'timeUpdate');
  /** Where the finger is. */
  const [sought, setSought] = useState<number>();
  const [isHeld, setHeld] = useState(false);
  useEventListener(player, 'timeUpdate', () => {
    if (!isHeld) setSought(undefined);
  });
  const duration = Number.isFinite(player.duration) ? player.duration : 0;
  const currentTime = sought ?? moment?.currentTime ?? player.currentTime;
  const progress = duration ? Math.min(1, currentTime / duration) : 0;
  if (isHidden) return <ProgressBar progress={progress} theme={bar.theme.progress} />;
  return (
    <ControlBar
      {...bar}
      currentTime={currentTime}
      duration={duration}
      onSeek={(share) => {
        setHeld(true);
        onHold(true);
        setSought(share * duration);
      }}
      onSeekRelease={(share) => {
        setHeld(false);
        onHold(false);
        setSought(share * duration);
        seekTo(share * duration);
      }}
      progress={progress}
    />
  );
}
