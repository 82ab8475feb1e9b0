import { countReplies } from './load';

/** Each row: the questions in the order in which they were asked, then the replies as they come, and whether each counts. */
test.each<[string, string[], [asked: number, isGood: boolean, counts: boolean][]]>([
  [
    'the newest good reply holds, whichever comes first',
    ['a', 'a'],
    [
      [1, true, true],
      [0, true, false],
    ],
  ],
  [
    'a good reply counts though a later request failed',
    ['a', 'a'],
    [
      [1, false, true],
      [0, true, true],
    ],
  ],
  [
    'a failure takes nothing away that came while it was on its way',
    ['a', 'a'],
    [
      [0, true, true],
      [1, false, false],
    ],
  ],
  [
    'nothing counts that answers a former question',
    ['a', 'b'],
    [
      [1, false, true],
      [0, true, false],
    ],
  ],
  [
    'a question that is asked once more takes its earlier reply',
    ['a', 'b', 'a'],
    [
      [1, true, false],
      [0, true, true],
    ],
  ],
])('%s', (_, questions, replies) => {
  const ask = countReplies();
  const asked = questions.map((question) => ask(question));
  for (const [place, isGood, counts] of replies) expect(asked[place]?.(isGood)).toBe(counts);
});

test('a failure after a good reply counts: the effect says what it means', () => {
  const ask = countReplies();
  expect(ask('a')(true)).toBe(true);
  expect(ask('a')(false)).toBe(true);
});
