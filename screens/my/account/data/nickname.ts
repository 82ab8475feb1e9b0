const widthOf = (text: string) => [...text].reduce((width, character) => width + (character > '\xff' ? 2 : 1), 0);

/** What can stand in a nickname of what was typed; nothing when that is too wide: ten Chinese characters at most. */
export function nicknameOf(typed: string) {
  const nickname = typed.replace(/[^a-zA-Z0-9\u4e00-\u9fa5]/g, '');
  return widthOf(nickname) > 20 ? undefined : nickname;
}

/**
 * What the field holds while it is being written. Pinyin stands there, with marks between its syllables, until it has
 * become characters: changed meanwhile, it would be written twice. Nothing when the characters alone are too wide.
 */
export function draftOf(typed: string) {
  const draft = typed.replace(/[^a-zA-Z0-9\u4e00-\u9fa5' \u2006]/g, '');
  return nicknameOf(draft.replace(/[a-z]/g, '')) === undefined ? undefined : draft;
}
