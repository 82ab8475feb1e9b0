import { backRule } from './backRule';

test.each([
  ['TikuChapterlist', null, 'back'],
  ['XueIndex', null, 'ask'],
  ['HomeView', 8000, 'leave'],
  ['UserLogin', 7999, 'ask'],
  ['MyCenterIndex', 9999, 'leave'],
] as const)('back on %s after a press at %s: %s', (route, firstPress, outcome) => {
  expect(backRule(route, firstPress, 10_000)).toBe(outcome);
});
