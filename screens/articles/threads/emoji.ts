/**
 * What the school's servers don't take in a question: emoji, and with them arrows, mathematical signs and numbers in
 * circles.
 */
const emoji = new RegExp(
  [
    '[\\u{1F000}-\\u{1FBFF}]',
    '[0-9*#]\\uFE0F\\u20E3',
    '[0-9#]\\u20E3',
    '[\\u203C-\\u3299]\\uFE0F',
    '[\\u2122-\\u2B55\\u303D\\u3030\\u00A9\\u00AE]',
  ].join('|'),
  'u',
);

export const holdsEmoji = (text: string) => emoji.test(text);
