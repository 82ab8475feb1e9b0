import { changeOf, withoutPinyin } from '../../../../components/writing/typing';

const widthOf = (text: string) => [...text].reduce((width, character) => width + (character > '\xff' ? 2 : 1), 0);

/** What can stand in a nickname of what was typed; nothing when that is too wide: ten Chinese characters at most. */
export function nicknameOf(typed: string) {
  const nickname = typed.replace(/[^a-zA-Z0-9\u4e00-\u9fa5]/g, '');
  return widthOf(nickname) > 20 ? undefined : nickname;
}

/** The pinyin of ten characters. */
export const longestDraft = 70;

/**
 * What the field holds of what was typed. Pinyin stays until it has become characters: changed meanwhile, it would be
 * written twice. What has no room is refused, and its pinyin goes with it; all else that stood there stays.
 */
export function draftOf(typed: string, before: string) {
  const draft = [...typed].filter((character) => nicknameOf(character) || !withoutPinyin(character)).join('');
  if (nicknameOf(withoutPinyin(draft)) !== undefined) return { draft, isRefused: false };
  const { removed, rest } = changeOf(before, typed);
  return { draft: withoutPinyin(removed) ? before : rest, isRefused: true };
}
