const plain = /[A-Za-z0-9\-_.~]/;
const half = /^[\ud800-\udfff]$/;

function encodeCharacter(character: string) {
  if (plain.test(character)) return character;
  // Half of a character that was cut in two cannot be encoded; it becomes the replacement mark.
  if (half.test(character)) return '%EF%BF%BD';
  return encodeURIComponent(character).replace(
    /[!'()*]/g,
    (mark) => `%${mark.charCodeAt(0).toString(16).toUpperCase()}`,
  );
}

/** Percent-encodes as UTF-8 every character but letters, digits and - _ . ~ */
export const percentEncode = (text: string) => Array.from(text, encodeCharacter).join('');

function pairs(key: string, value: unknown): string[] {
  if (value === undefined) return [];
  if (value === null) return [`${percentEncode(key)}=`];
  if (typeof value !== 'object') return [`${percentEncode(key)}=${percentEncode(String(value))}`];
  return Object.entries(value).flatMap(([name, field]) => pairs(`${key}[${name}]`, field));
}

/** A record as a form: nested fields get bracketed keys, an absent field no pair, null an empty value. */
export const encodeForm = (body?: object | null) =>
  Object.entries(body ?? {})
    .flatMap(([key, value]) => pairs(key, value))
    .join('&');
