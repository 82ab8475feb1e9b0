import type { VideoView } from 'expo-video';

const expected = ['AbortError', 'NotSupportedError', 'NotAllowedError'];

// The browser's player drops the promise of `play()`, which fails for a video that is left while it loads, is missing, or
// may not start before the first tap.
window.addEventListener('unhandledrejection', (event) => {
  if (event.reason instanceof DOMException && expected.includes(event.reason.name)) event.preventDefault();
});

/** Whether a video had failed before anything listened to it. */
export const failedEarly = (view: VideoView | null) =>
  !!(view?.nativeRef.current as HTMLVideoElement | null | undefined)?.error;
