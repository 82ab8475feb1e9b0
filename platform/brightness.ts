import { getBrightnessAsync, setBrightnessAsync } from 'expo-brightness';
import type { Level } from './level';

/** How bright the screen is while the client is open. */
export const brightness: Level = { get: getBrightnessAsync, set: setBrightnessAsync };
