import { indexed } from './png.ts';

const clear = 256;
const end = 257;

/** Packs the pixels' colours as a GIF has them: runs that were there before are one number. */
function pack(places: Uint8Array) {
  const bytes: number[] = [];
  let held = 0;
  let count = 0;
  let size = 9;
  let runs = new Map<number, number>();
  let next = end + 1;
  const write = (code: number) => {
    held |= code << count;
    for (count += size; count >= 8; count -= 8) {
      bytes.push(held & 255);
      held >>>= 8;
    }
  };

  write(clear);
  let run = places[0] ?? 0;
  for (const place of places.subarray(1)) {
    const longer = runs.get(run * 256 + place);
    if (longer !== undefined) {
      run = longer;
      continue;
    }
    write(run);
    if (next < 4096) {
      if (next === 1 << size) size++;
      runs.set(run * 256 + place, next++);
    } else {
      write(clear);
      runs = new Map();
      next = end + 1;
      size = 9;
    }
    run = place;
  }
  write(run);
  write(end);
  bytes.push(held & 255);

  const blocks = [];
  for (let at = 0; at < bytes.length; at += 255) {
    const block = bytes.slice(at, at + 255);
    blocks.push(Buffer.from([block.length, ...block]));
  }
  return Buffer.concat([Buffer.from([8]), ...blocks, Buffer.from([0])]);
}

const short = (value: number) => [value & 255, value >> 8];

/** A picture that moves for ever; a frame stands for so many hundredths of a second. What is hardly seen is left out. */
export function movingGif(width: number, height: number, frames: Uint8Array[], delay: number) {
  const { entries, places } = indexed(Buffer.concat(frames));
  const colors = Buffer.alloc(768);
  for (const [place, rgba] of entries.entries()) colors.set(rgba.slice(0, 3), place * 3);
  const area = width * height;
  const hidden = entries.flatMap(([, , , opacity = 255], place) => (opacity < 128 ? place : []));
  const [nothing] = hidden;
  if (nothing !== undefined)
    for (const [at, place] of places.entries()) if (hidden.includes(place)) places[at] = nothing;
  // With a colour that stands for nothing, each frame has to go before the next one comes.
  const kind = nothing === undefined ? 4 : 9;
  return Buffer.concat([
    Buffer.from('GIF89a'),
    Buffer.from([...short(width), ...short(height), 0xf7, 0, 0]),
    colors,
    Buffer.from([0x21, 0xff, 11, ...Buffer.from('NETSCAPE2.0'), 3, 1, 0, 0, 0]),
    ...frames.flatMap((_, place) => [
      Buffer.from([0x21, 0xf9, 4, kind, ...short(delay), nothing ?? 0, 0]),
      Buffer.from([0x2c, 0, 0, 0, 0, ...short(width), ...short(height), 0]),
      pack(places.subarray(place * area, (place + 1) * area)),
    ]),
    Buffer.from([0x3b]),
  ]);
}
