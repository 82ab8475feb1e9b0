import { readAs } from '../../../core/requests/shape';
import { questionSet } from '../../../services/questions';
import { item } from './fixture';
import { changeQuestion, flattenSet, groupQuestions, groupsOf, placeOfId, resumeAt, selectQuestions } from './list';
import type { QuestionGroup, QuestionSet } from './types';

const lib = (alias_id: string, ...testlib: QuestionGroup['testlib']): QuestionGroup => ({ alias_id, testlib });

const keys = (questions: readonly { key: number }[]) => questions.map(({ key }) => key);

describe('a set of groups, one of them empty', () => {
  const testset = [
    lib('1', item(), item({ unique_id: 'here' })),
    lib('2'),
    lib('3', item({ test_result: '2' }), item()),
  ];
  const questions = flattenSet(testset, { isParsing: true });

  test('becomes one list in which each question knows its place', () => {
    expect(questions.map(({ key, place, groupSize, group }) => [key, place, groupSize, group.alias_id])).toEqual([
      [0, 0, 2, '1'],
      [1, 1, 2, '1'],
      [2, 0, 2, '3'],
      [3, 1, 2, '3'],
    ]);
    expect(questions.every(({ isParsing }) => isParsing)).toBe(true);
  });

  test('is grouped back with the newest answers, on demand with the empty group', () => {
    const answered = changeQuestion(questions, 2, { test_ans: 'B' });
    expect(groupQuestions(answered).map((section) => section.questions.map(({ test_ans }) => test_ans))).toEqual([
      [undefined, undefined],
      ['B', undefined],
    ]);
    expect(groupQuestions(answered, groupsOf(testset)).map((section) => section.questions.length)).toEqual([2, 0, 2]);
  });

  test('changes one record and leaves the others', () => {
    const changed = changeQuestion(questions, 1, ({ unique_id }) => ({ note_content: `${unique_id}!` }));
    expect(changed[1]).toMatchObject({ key: 1, note_content: 'here!' });
    expect(questions[1]?.note_content).toBeUndefined();
    expect(changed[0]).toBe(questions[0]);
    expect(changeQuestion(questions, 9, { test_ans: 'A' })).toBe(questions);
  });

  test('numbers a selection anew, in which a change still finds its question by key', () => {
    const wrong = selectQuestions(questions, ({ key }) => key === 1 || key > 2);
    expect(wrong.map(({ key, place, groupSize }) => [key, place, groupSize])).toEqual([
      [1, 0, 1],
      [3, 0, 1],
    ]);
    expect(changeQuestion(wrong, 1, { test_collect: '1' }).map(({ test_collect }) => test_collect)).toEqual([
      '1',
      undefined,
    ]);
  });

  test.each<[string, Partial<QuestionSet>, number]>([
    ['the question named', { last_testtype: '1', last_test: 'here' }, 1],
    ['no question type', { last_testtype: '', last_test: 'here' }, 0],
    ['an unknown question', { last_testtype: '1', last_test: 'gone' }, 0],
    ['the markers of another mode', { read_last_testtype: '1', read_last_test: 'here' }, 0],
  ])('resumes by %s', (_, markers, place) => {
    expect(resumeAt(questions, { testset, ...markers }, 'last')).toBe(place);
  });

  test('starts at a question by its id, as a number or text', () => {
    expect(placeOfId(questions, String(questions[2]?.id))).toBe(2);
    expect(placeOfId(questions, '')).toBe(0);
  });
});

test('knowledge points may stand beside groups; the same question under two points has two keys', () => {
  const twice = item({ unique_id: 'same' });
  const sent = [
    { knowledge_name: '刑法', knowledge_id: 7, testset: [lib('1'), null, lib('2', twice)] },
    { ...lib('1', item()), testset: '' },
    { knowledge_name: '民法', knowledge_id: 8, testset: { 1: lib('1', item(), twice) } },
    { knowledge_name: '商法', knowledge_id: 9, testset: '' },
  ];
  const questions = flattenSet((readAs(questionSet, { testset: sent }) as QuestionSet).testset);
  expect(keys(questions)).toEqual([0, 1, 2, 3]);
  expect(questions.map(({ top_knowledge_name }) => top_knowledge_name)).toEqual(['刑法', undefined, '民法', '民法']);
  expect(groupQuestions(questions).map((section) => keys(section.questions))).toEqual([[0], [1], [2, 3]]);
  expect(changeQuestion(questions, 3, { test_ans: 'A' }).map(({ test_ans }) => test_ans)).toEqual([
    undefined,
    undefined,
    undefined,
    'A',
  ]);
});
