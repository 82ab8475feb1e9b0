import type { Level } from './level';

async function load() {
  const library = await import('react-native-volume-manager');
  // With it comes a kind of sound that the switch of an iPhone mutes.
  await library.setCategory('Playback');
  return library;
}

let loaded: ReturnType<typeof load> | undefined;

/** The library needs its native part as soon as it is loaded, so that waits until it is used. */
function library() {
  loaded ??= load();
  return loaded;
}

/** How loud videos are. */
export const volume: Level = {
  get: async () => (await (await library()).getVolume()).volume,
  set: async (level) => (await library()).setVolume(level),
};
