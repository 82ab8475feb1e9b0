import { type Choices, doneStates, firstChoices, shortName, testOf, toggled } from './choices';

const chapters = [3101, 3102, 3103].map((id) => ({ id, chapter_name: `${id}` }));
const asked = (choices: Partial<Choices>) => {
  const { test_count, chapterSet, test_does, test_level } = testOf({ ...firstChoices, ...choices }, chapters);
  return { test_count, chapterSet, test_does, test_level };
};

test('a test asks for what was chosen, and for its filters only while they are open', () => {
  const undone = doneStates.find(({ name }) => name === '未做')?.id;
  const picked = [3103, 3102, 3101].reduce(toggled, [3102]);
  const choices = { chapters: picked, count: 3, filters: { test_does: undone, test_level: 2 } };
  expect(asked({})).toEqual({ test_count: 15 });
  expect(asked(choices)).toEqual({ test_count: 80 });
  expect(asked({ ...choices, range: 'chapters', isFiltered: true })).toEqual({
    test_count: 80,
    chapterSet: '3101,3103',
    test_does: 0,
    test_level: 2,
  });
});

test.each([
  ['第一章 总论', '第一章'],
  ['第二章 章节综合', '第二章'],
  ['导论', '导论'],
])('the chapter %s is known as %s', (name, short) => {
  expect(shortName(name)).toBe(short);
});
