import { crc32, deflateSync } from 'node:zlib';

type Color = { rgba: number[]; count: number; entry: number };

const channels = [0, 1, 2, 3];

const used = (group: Color[]) => group.reduce((sum, { count }) => sum + count, 0);

/** The widest channel of a group of colours, and how much is lost by drawing them all alike. */
function spread(group: Color[]) {
  let widest = { channel: 0, loss: 0 };
  for (const channel of channels) {
    const values = group.map((color) => color.rgba[channel] ?? 0);
    const loss = (Math.max(...values) - Math.min(...values)) ** 2 * Math.sqrt(used(group));
    if (loss > widest.loss) widest = { channel, loss };
  }
  return widest;
}

/** Halves the group that loses most until there are 256. */
function palette(colors: Color[]) {
  const groups = [{ group: colors, ...spread(colors) }];
  while (groups.length < 256) {
    const index = groups.reduce((best, { loss }, at) => (loss > (groups[best]?.loss ?? 0) ? at : best), 0);
    const chosen = groups[index];
    if (!chosen || chosen.loss === 0) break;
    const { group, channel } = chosen;
    group.sort((a, b) => (a.rgba[channel] ?? 0) - (b.rgba[channel] ?? 0));
    const half = group.reduce((sum, { count }) => sum + Math.sqrt(count), 0) / 2;
    let cut = 0;
    for (let sum = 0; cut < group.length - 1 && sum < half; cut++) sum += Math.sqrt(group[cut]?.count ?? 0);
    const parts = [group.slice(0, cut), group.slice(cut)];
    groups.splice(index, 1, ...parts.map((part) => ({ group: part, ...spread(part) })));
  }
  return groups.map(({ group }, entry) => {
    const total = used(group);
    for (const color of group) color.entry = entry;
    return channels.map((channel) =>
      Math.round(group.reduce((sum, { rgba, count }) => sum + (rgba[channel] ?? 0) * count, 0) / total),
    );
  });
}

function chunk(type: string, data: Uint8Array) {
  const body = Buffer.concat([Buffer.from(type), data]);
  const length = Buffer.alloc(4);
  const check = Buffer.alloc(4);
  length.writeUInt32BE(data.length);
  check.writeUInt32BE(crc32(body));
  return Buffer.concat([length, body, check]);
}

/** The renderer multiplies colours by their opacity, a PNG doesn't. */
const straight = ([red = 0, green = 0, blue = 0, opacity = 0]: Uint8Array) =>
  opacity === 0 ? [0, 0, 0, 0] : [...[red, green, blue].map((value) => Math.round((value * 255) / opacity)), opacity];

/** The picture in at most 256 colours: them, and the place among them of each pixel. */
export function indexed(pixels: Uint8Array) {
  const colors = new Map<number, Color>();
  const words = new DataView(pixels.buffer, pixels.byteOffset, pixels.byteLength);
  for (let at = 0; at < pixels.length; at += 4) {
    const key = words.getUint32(at);
    const color = colors.get(key);
    if (color) color.count++;
    else colors.set(key, { rgba: straight(pixels.subarray(at, at + 4)), count: 1, entry: 0 });
  }
  const entries = palette([...colors.values()]);
  const places = new Uint8Array(pixels.length / 4);
  for (let at = 0; at < places.length; at++) places[at] = colors.get(words.getUint32(at * 4))?.entry ?? 0;
  return { entries, places };
}

/** A PNG of at most 256 colours: flat drawings look the same and take a third of the room. */
export function smallPng(width: number, height: number, pixels: Uint8Array) {
  const { entries, places } = indexed(pixels);
  const rows = Buffer.alloc((width + 1) * height);
  for (let y = 0; y < height; y++) rows.set(places.subarray(y * width, (y + 1) * width), y * (width + 1) + 1);
  const head = Buffer.alloc(13);
  head.writeUInt32BE(width, 0);
  head.writeUInt32BE(height, 4);
  head.set([8, 3], 8);
  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    chunk('IHDR', head),
    chunk('PLTE', Buffer.from(entries.flatMap((rgba) => rgba.slice(0, 3)))),
    chunk('tRNS', Buffer.from(entries.map((rgba) => rgba[3] ?? 255))),
    chunk('IDAT', deflateSync(rows, { level: 9 })),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}
