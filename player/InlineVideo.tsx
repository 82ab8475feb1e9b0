import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { loadedLater } from '../components/loading/loadedLater';
import { FullScreen } from './FullScreen';
import type { VideoProps } from './videoProps';

const VideoBox = loadedLater(
  async () => (await import('./VideoBox')).VideoBox,
  ({ style }) => <View style={[styles.place, style]} />,
);

/**
 * A video under the client's own controls. In full screen it is as large as the window: a page that offers that hides
 * all else meanwhile, see `onFullScreen`.
 */
export function InlineVideo(props: VideoProps) {
  const { id = '', url, startTime, onFullScreen } = props;
  // Stays as it is when another video follows.
  const [isFull, setFull] = useState(false);
  const toggleFS = () => {
    setFull(!isFull);
    onFullScreen?.(!isFull);
  };
  const video = `${id} ${url}`;
  const first = { video, count: 0, startTime };
  const [latest, setLatest] = useState(first);
  const attempt = latest.video === video ? latest : first;
  const retry = (time: number) => setLatest({ video, count: attempt.count + 1, startTime: time || attempt.startTime });
  return (
    <>
      {isFull && <FullScreen onLeave={toggleFS} />}
      {/* A player plays one address, and only once where that fails. */}
      <VideoBox
        {...props}
        isFull={isFull}
        key={`${attempt.count} ${video}`}
        onRetry={retry}
        startTime={attempt.startTime}
        toggleFS={toggleFS}
      />
    </>
  );
}

const styles = StyleSheet.create({ place: { backgroundColor: '#000000' } });
