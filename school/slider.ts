import { crc32, deflateSync } from 'node:zlib';

const width = 240;
const band = 150;
const piece = 44;
const pieceTop = 58;

/** How far the piece must slide to fill the gap. */
export const gap = 120;

/** A piece of a puzzle: a square with a round ear on its right side. */
function inPiece(x: number, y: number) {
  if (x < 0 || y < 0 || y >= piece) return false;
  return x < piece || (x - piece) ** 2 + (y - piece / 2) ** 2 < 64;
}

/** Hills under an evening sky. */
function landscape(x: number, y: number) {
  const hill = 96 + 14 * Math.sin(x / 26) + 6 * Math.sin(x / 9);
  const near = 122 + 8 * Math.sin(x / 34 + 2);
  if ((x - 186) ** 2 + (y - 44) ** 2 < 196) return [255, 244, 214];
  if (y > near) return [0, 134, 104];
  if (y > hill) return [52, 176, 138];
  return [120 + y * 0.9, 196 + y * 0.3, 232 - y * 0.4];
}

function colour(x: number, y: number) {
  const row = y % band;
  const slides = inPiece(x, row - pieceTop);
  if (y < band) {
    const dim = inPiece(x - gap, row - pieceTop) ? 0.45 : 1;
    return [...landscape(x, row).map((part) => part * dim), 255];
  }
  if (y < 2 * band) return slides ? [...landscape(x + gap, row), 255] : [0, 0, 0, 0];
  return [...landscape(x, row), 255];
}

function chunk(name: string, data: Buffer) {
  const body = Buffer.concat([Buffer.from(name), data]);
  const frame = Buffer.alloc(8);
  frame.writeUInt32BE(data.length, 0);
  frame.writeUInt32BE(crc32(body), 4);
  return Buffer.concat([frame.subarray(0, 4), body, frame.subarray(4)]);
}

function draw() {
  const rows = Array.from({ length: 3 * band }, (_, y) => [
    0,
    ...Array.from({ length: width }, (_, x) => colour(x, y)).flat(),
  ]);
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(3 * band, 4);
  header.set([8, 6, 0, 0, 0], 8);
  return Buffer.concat([
    Buffer.from('89504e470d0a1a0a', 'hex'),
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(Buffer.from(rows.flat()))),
    chunk('IEND', Buffer.alloc(0)),
  ]).toString('base64');
}

let drawn = '';

/**
 * The picture of the slider check as Base64 text: three bands of equal height, the background with its gap, the
 * piece that slides, and the whole landscape.
 */
export function sliderPicture() {
  drawn ||= draw();
  return drawn;
}
