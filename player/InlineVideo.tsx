import { lazy, Suspense, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FullScreen } from './FullScreen';
import type { VideoProps } from './videoProps';

const VideoBox = lazy(() => import('./VideoBox'));

/**
 * A video under the client's own controls. In full screen it is as large as the window: a page that offers that hides
 * all else meanwhile, see `onFullScreen`.
 */
export function InlineVideo(props: VideoProps) {
  const { url, startTime, onFullScreen } = props;
  // Stays as it is when another video follows.
  const [isFull, setFull] = useState(false);
  const toggleFS = () => {
    setFull(!isFull);
    onFullScreen?.(!isFull);
  };
  const [attempt, setAttempt] = useState({ url, count: 0, startTime });
  // Another address has its own beginning.
  const current = attempt.url === url ? attempt : { url, count: 0, startTime };
  return (
    <Suspense fallback={<View style={[styles.place, props.style]} />}>
      {isFull && <FullScreen onLeave={toggleFS} />}
      {/* A player plays one address, once loaded or failed. */}
      <VideoBox
        {...props}
        isFull={isFull}
        key={`${current.count} ${url}`}
        onRetry={(time) => setAttempt({ url, count: current.count + 1, startTime: time || current.startTime })}
        startTime={current.startTime}
        toggleFS={toggleFS}
      />
    </Suspense>
  );
}

const styles = StyleSheet.create({ place: { backgroundColor: '#000000' } });
