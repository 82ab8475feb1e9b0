/** What the compiler says of a reply's type that promises more than the servers keep. */
type Rule = 'write a list as "name: X[]" and a record as "name?: X"';

type Part<V, Sent = Exclude<V, undefined>> = [Sent] extends [readonly unknown[]]
  ? [V] extends [Sent]
    ? Shape<Sent>
    : Rule
  : [Sent, undefined] extends [object, V]
    ? Shape<Sent>
    : Rule;

type Said = string | number | null | undefined;
type HoldsThing<V> = [Extract<V, object>] extends [never] ? false : true;

/**
 * Where a reply has lists and records, drawn as it is sent: `[{ items: [{}] }]` is a list of records that each hold a list
 * of records. The compiler asks for all of them. Texts and numbers are left out, but for a text that must always be one,
 * as it is cut, split or shown: `{ name: '' }`, and for what a record can't be without: `{ img: 'needed' }`. A list of
 * texts is `[]`, or `['']` where each is found by its place: then empty ones stay.
 */
export type Shape<T> = T extends readonly (infer Entry)[]
  ? Entry extends object
    ? readonly [Shape<Entry>]
    : readonly [] | (Entry extends string ? readonly [''] : never)
  : {
      readonly [K in keyof T as HoldsThing<T[K]> extends true ? K : never]-?: string extends K
        ? Shape<T[K]>
        : Part<T[K]>;
    } & {
      readonly [K in keyof T as [T[K]] extends [Said] ? K : never]?: [T[K]] extends [string] ? '' | 'needed' : 'needed';
    };

const isThing = (value: unknown): value is object => typeof value === 'object' && value !== null;
const isSaid = (value: unknown) => typeof value === 'string' || typeof value === 'number';

/**
 * Reads what a server sent by its shape: a list is always one, without empty entries; a record is one, or undefined. The
 * servers send anything empty in place of no record or of an empty list, and a list with gaps as a record by number.
 */
export function readAs(shape: unknown, value: unknown): unknown {
  if (shape === '') return isSaid(value) ? String(value) : '';
  if (shape === 'needed') return isSaid(value) ? value : '';
  if (Array.isArray(shape)) {
    const list = isThing(value) ? Object.values(value) : [];
    if (shape[0] === '') return list.map((entry) => readAs('', entry));
    return shape.length > 0
      ? list.map((entry) => readAs(shape[0], entry)).filter(isThing)
      : list.filter((entry) => isSaid(entry) && entry !== '');
  }
  if (!isThing(value) || Array.isArray(value) || Object.keys(value).length === 0) return undefined;
  const parts = shape as Record<string, unknown>;
  if ('*' in parts) {
    const entries = Object.entries(value).map(([name, entry]) => [name, readAs(parts['*'], entry)]);
    return Object.fromEntries(entries.filter(([, entry]) => entry !== undefined));
  }
  const read: Record<string, unknown> = { ...value };
  for (const name of Object.keys(parts)) read[name] = readAs(parts[name], read[name]);
  return Object.keys(parts).some((name) => parts[name] === 'needed' && read[name] === '') ? undefined : read;
}
