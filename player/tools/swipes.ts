export interface Point {
  x: number;
  y: number;
}

export interface Area {
  width: number;
  height: number;
}

/** The bars lie along the upper and the lower edge. */
const edge = 35;
const shortest = 10;

const round = (value: number) => Math.round(value * 100) / 100;

/** What a move from a point of the video does; it may do several things at once. */
export function swipeFrom(start: Point, { width, height }: Area, { x: dx, y: dy }: Point) {
  const distance = Math.hypot(dx, dy);
  const isBetween = start.y >= edge && start.y <= Math.trunc(height - edge);
  if (distance <= shortest || !isBetween) return {};
  const isUpright = Math.abs(dx) < shortest;
  const level = (dy > 0 ? -1 : 1) * (Math.min(distance, 1200) / 1200);
  const share = (dx > 0 ? 1 : -1) * round(Math.min(distance, 5000) / 5000);
  return {
    volume: isUpright && start.x >= Math.trunc(0.7 * width) ? level : undefined,
    brightness: isUpright && start.x <= Math.trunc(0.3 * width) ? level : undefined,
    /** Of the whole video. */
    position: Math.abs(dy) < shortest ? share : undefined,
  };
}

/** A level or a position after a step, which never leads beyond the ends. */
export const stepped = (value: number, step: number, most: number) => Math.min(most, Math.max(0, round(value + step)));
