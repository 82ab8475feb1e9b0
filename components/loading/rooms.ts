import { createKeptList } from '../../core/storage';

/** How high blocks of pages stood when they were last seen, by their keys, the newest last. */
const heights = createKeptList<readonly [key: string, height: number]>('roomHeights');
const most = 200;

/** Read at the start, so that the first page knows them. */
export const restoreRooms = heights.restore;

export const heightOf = (key: string) => heights.get().findLast(([held]) => held === key)?.[1];

export function keepHeight(key: string, height: number) {
  if (heightOf(key) === height) return;
  heights.set([...heights.get().filter(([held]) => held !== key), [key, height] as const].slice(-most));
}
