/** What a pinyin keyboard leaves in a field until it has become characters: letters with marks between the syllables. */
const pinyin = /[a-z' \u2006\u278b-\u2792]/g;

export const withoutPinyin = (text: string) => text.replace(pinyin, '');

/** What one change of a text has taken out, and what it has put in that place. */
export function changeOf(before: string, after: string) {
  const shorter = Math.min(before.length, after.length);
  let start = 0;
  while (start < shorter && before[start] === after[start]) start++;
  let end = 0;
  while (end < shorter - start && before.at(-1 - end) === after.at(-1 - end)) end++;
  return {
    removed: before.slice(start, before.length - end),
    added: after.slice(start, after.length - end),
    /** The text with nothing in that place. */
    rest: before.slice(0, start) + before.slice(before.length - end),
  };
}

/** Whether a change leaves little of what stood there: emptied, or replaced in one go. */
export function isWrittenOver(before: string, after: string) {
  const { removed, added } = changeOf(before, after);
  return after === '' || (added !== '' && withoutPinyin(removed).length > before.length / 2);
}
