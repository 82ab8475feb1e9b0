import { type RefObject, useState } from 'react';
import type { VideoHandle } from '../../../player/videoProps';
import type { PlayerParams } from './params';

/** So long after its end, in seconds, a clip still stops; who seeks further sees the rest of the video. */
const reach = 60;

/** Plays a part of a video, and offers it anew once it is over. */
export function useClip(params: PlayerParams, video: RefObject<VideoHandle | null>) {
  const clip = params.pageType === 'knowledgePoint' ? params : undefined;
  const { startTime = 0, endTime = 0 } = clip ?? {};
  const [isOver, setOver] = useState(false);
  const begin = () => video.current?.seekTo(startTime);
  return {
    isOver,
    /** The video has loaded. */
    start: () => void (startTime > 0 && begin()),
    watch(time: number) {
      // Without an end of its own it goes on to the video's.
      if (endTime <= startTime || time < endTime || time > endTime + reach) return;
      video.current?.pause();
      setOver(true);
    },
    end: () => setOver(!!clip),
    replay() {
      setOver(false);
      begin();
      video.current?.play();
    },
  };
}
