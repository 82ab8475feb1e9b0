import { getBrightnessAsync, setBrightnessAsync } from 'expo-brightness';
import type { Level } from './level';

/** How bright the screen is while the client is open. */
export const brightness: Level = {
  // Many Android phones that choose it by themselves don't tell it.
  get: () => getBrightnessAsync().catch(() => 0.5),
  set: setBrightnessAsync,
};
