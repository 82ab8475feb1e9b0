/** A text, or a record of one label with the entries that the next column offers under it. */
export type Entry = string | { readonly [label: string]: readonly Entry[] };

export interface Column {
  labels: string[];
  /** Which of them is chosen. */
  place: number;
}

const labelOf = (entry: Entry) => (typeof entry === 'string' ? entry : (Object.keys(entry)[0] ?? ''));
const under = (entry: Entry | undefined) => (typeof entry === 'object' ? (Object.values(entry)[0] ?? []) : []);

/** The columns to draw; where one got shorter than its chosen place, its last entry is chosen. */
export function columnsOf(entries: readonly Entry[], places: readonly number[]): Column[] {
  if (!entries.length) return [];
  const [first = 0, ...deeper] = places;
  const place = Math.min(first, entries.length - 1);
  return [{ labels: entries.map(labelOf), place }, ...columnsOf(under(entries[place]), deeper)];
}

/** Where those labels stand; an unknown one gives way to the first. */
export function placesOf(entries: readonly Entry[], labels: readonly string[]): number[] {
  if (!entries.length) return [];
  const [label, ...deeper] = labels;
  const place = Math.max(
    0,
    entries.findIndex((entry) => labelOf(entry) === label),
  );
  return [place, ...placesOf(under(entries[place]), deeper)];
}

const sexes: Record<string, string | undefined> = { 男: '1', 女: '0', 保密: '0' };

/** What a screen gets: a date such as 2000-1-1, or of a single column its label, in place of a sex "1" or "0". */
export function chosenValue(columns: readonly Column[]): [value: string, kind: 0 | 1] {
  const labels = columns.map(({ labels, place }) => labels[place] ?? '');
  const [label = ''] = labels;
  if (labels.length < 2) return [sexes[label] ?? label, 0];
  return [labels.join('-').replace('年', '').replace('月', '').replace('日', ''), 1];
}
