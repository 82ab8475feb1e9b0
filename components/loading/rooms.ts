import { createKeptList } from '../../core/storage';

interface Room {
  key: string;
  height: number;
}

/** How high blocks of pages stood when they were last seen, the newest last. */
const rooms = createKeptList<Room>('roomHeights', ({ key, height }) => !!key && height >= 0);
const most = 200;

/** Read at the start, so that the first page knows them. */
export const restoreRooms = rooms.restore;

export const heightOf = (key: string) => rooms.get().findLast((room) => room.key === key)?.height;

export function keepHeight(key: string, height: number) {
  if (heightOf(key) === height) return;
  rooms.set([...rooms.get().filter((room) => room.key !== key), { key, height }].slice(-most));
}
