import { playedLevel } from './playedLevel.web';

export const brightness = playedLevel();
