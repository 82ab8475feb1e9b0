import type { VideoView } from 'expo-video';

/** Whether a video had failed before anything listened to it; a phone's player leaves nothing out. */
export const failedEarly = (_view: VideoView | null) => false;
