import { playedLevel } from './playedLevel.web';

export const volume = playedLevel();
