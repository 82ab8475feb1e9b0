import type { Level } from './level';

/** How loud videos are. The library needs its native part as soon as it is loaded, so that waits until it is used. */
export const volume: Level = {
  async get() {
    const { getVolume } = await import('react-native-volume-manager');
    return (await getVolume()).volume;
  },
  async set(level) {
    const { setVolume } = await import('react-native-volume-manager');
    await setVolume(level);
  },
};
