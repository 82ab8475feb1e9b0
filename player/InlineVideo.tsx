import { lazy, Suspense, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { VideoProps } from './videoProps';

const VideoBox = lazy(() => import('./VideoBox'));

/**
 * A video under the client's own controls. In full screen it is as large as the window: a page that offers that hides
 * all else meanwhile, see `onFullScreen`.
 */
export function InlineVideo(props: VideoProps) {
  const [attempt, setAttempt] = useState(0);
  return (
    <Suspense fallback={<View style={[styles.place, props.style]} />}>
      {/* A player plays one address, once loaded or failed. */}
      <VideoBox {...props} key={`${attempt} ${props.url}`} onRetry={() => setAttempt(attempt + 1)} />
    </Suspense>
  );
}

const styles = StyleSheet.create({ place: { backgroundColor: '#000000' } });
