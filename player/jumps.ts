import type { VideoPlayer } from 'expo-video';

/** Closer together than these, in seconds, two places are the same. */
const near = 0.5;

/** Jumps in a video. An iPhone's player tells of the place that it leaves until it has arrived. */
export function followJumps(player: Pick<VideoPlayer, 'currentTime'>) {
  let jump: { from: number; to: number } | undefined;
  return {
    to(time: number) {
      jump = { from: player.currentTime, to: time };
      player.currentTime = time;
    },
    /** The video has not arrived yet. */
    isUnderWay: () => !!jump,
    /** Where the video is, or is going. */
    place: () => jump?.to ?? player.currentTime,
    /** Hears each place while the video plays; false: it is the one that a jump leaves. */
    hear(time: number) {
      const isOld = !!jump && Math.abs(time - jump.from) < near && Math.abs(time - jump.to) > near;
      if (!isOld) jump = undefined;
      return !isOld;
    },
  };
}
