function toUtf8(unit: number) {
  if (unit < 0x80) return [unit];
  if (unit < 0x800) return [0xc0 | (unit >> 6), 0x80 | (unit & 0x3f)];
  return [0xe0 | (unit >> 12), 0x80 | ((unit >> 6) & 0x3f), 0x80 | (unit & 0x3f)];
}

/** The UTF-8 bytes of a text, a line break being one byte; each half of a surrogate pair is written for itself. */
function encode(text: string) {
  const unix = text.replaceAll('\r\n', '\n');
  const bytes = Array.from({ length: unix.length }, (_, place) => toUtf8(unix.charCodeAt(place))).flat();
  return btoa(bytes.map((byte) => String.fromCharCode(byte)).join(''));
}

function decode(text: string) {
  const bytes = atob(text.replace(/[^A-Za-z\d+/]/g, ''));
  const low = (place: number) => bytes.charCodeAt(place) & 0x3f;
  let decoded = '';
  for (let place = 0; place < bytes.length; ) {
    const first = bytes.charCodeAt(place);
    const length = first < 0x80 ? 1 : first < 0xe0 ? 2 : 3;
    const unit = {
      1: first,
      2: ((first & 0x1f) << 6) | low(place + 1),
      3: ((first & 0xf) << 12) | (low(place + 1) << 6) | low(place + 2),
    }[length];
    decoded += String.fromCharCode(unit as number);
    place += length;
  }
  return decoded;
}

/** Base64 of a text of any script, where `btoa` takes only Latin ones. */
export const base64 = { encode, decode };
