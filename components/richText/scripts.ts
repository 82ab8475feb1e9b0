import type { Node } from './html';

const plain = '0123456789+-−=()n';
const low = '₀₁₂₃₄₅₆₇₈₉₊₋₋₌₍₎ₙ';
const high = '⁰¹²³⁴⁵⁶⁷⁸⁹⁺⁻⁻⁼⁽⁾ⁿ';

/** Texts cannot be moved off their line on a phone; the characters for it exist for formulas such as H₂O and x². */
const written = (characters: string) => (content: readonly Node[]) => {
  const [text] = content;
  if (content.length !== 1 || typeof text !== 'string') return;
  const moved = Array.from(text.trim(), (character) => characters[plain.indexOf(character)]);
  return moved.length && moved.every(Boolean) ? moved.join('') : undefined;
};

export const lowered = written(low);
export const raised = written(high);
