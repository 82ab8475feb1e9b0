import type { Question } from '../../services/questions';
import { type Given, layOver, type Place } from './marks';

const question = (fields: Partial<Question> = {}): Question => ({
  id: 900,
  qid: 5,
  test_type: '1',
  test_ans: 'A',
  test_result: '2',
  answer_image_url: '',
  test_collect: '0',
  error_tag: null,
  ...fields,
});
const inChapter = (testanswer: string, qid = '5'): Given => ({
  call: 'chapterSave',
  fields: { qid, testanswer, result: testanswer === 'B' ? '1' : '2', answer_image_url: '' },
});
const inTask = { call: 'userTaskSaveBaseChapterTask', fields: { question_id: 5, task_id: 3, test_answer: 'C' } };
const again = { call: 'myErrorSaveResult', fields: { question_id: 5, test_answer: 'D', test_result: '2' } };

test.each<[string, Given[], Place | undefined, string]>([
  ['the newest of a chapter', [inChapter('B'), inChapter('C')], 'practice', 'C'],
  ['none of another question', [inChapter('B', '6')], 'practice', 'A'],
  ['none of a task in its chapter', [inTask], 'practice', 'A'],
  ["a task's own", [inChapter('B'), inTask], 'task 3', 'C'],
  ["none of another task's", [inTask], 'task 4', 'A'],
  ['none where questions begin anew', [inChapter('B'), again], undefined, 'A'],
  ['the last that was judged, for review', [inChapter('B'), again, inTask], 'review', 'D'],
])('over a loaded answer goes %s', (_, given, place, expected) => {
  const set = { testid: 1, testset: [{ testset: [{ testlib: [question()] }] }] };
  expect(layOver(set, given, place)).toMatchObject({
    testid: 1,
    testset: [{ testset: [{ testlib: [{ test_ans: expected }] }] }],
  });
});

test('stars and tags belong to a question everywhere; a question without a number is like no other', () => {
  const given: Given[] = [
    { call: 'star', fields: { question_id: 5, isCollected: true } },
    { call: 'lessonStar', fields: { qid: 6, testanswer: 0 } },
    { call: 'saveErrorTag', fields: { question_id: 5, tag_set: '1,3' } },
    { call: 'star', fields: { isCollected: true } },
  ];
  const loaded = [
    question(),
    question({ qid: 6, test_collect: '1', error_tag: undefined }),
    question({ qid: undefined as never }),
  ];
  expect(layOver(loaded, given)).toMatchObject([
    { test_collect: '1', error_tag: '1,3', test_ans: 'A' },
    { test_collect: '0', error_tag: undefined },
    { test_collect: '0', error_tag: null },
  ]);
});

test('an answer that was taken back has no result, and one that says nothing of photos leaves them', () => {
  const taken = { call: 'chapterSave', fields: { qid: 5, testanswer: '', result: '2', answer_image_url: '' } };
  expect(layOver(question(), [taken], 'practice')).toMatchObject({ test_ans: '', test_result: '' });
  const words = {
    call: 'lessonKnowledgeTestSave',
    fields: { qid: 5, save_type: 'test', testanswer: '税', result: '1' },
  };
  const withPhoto = question({ answer_image_url: 'a.png' });
  expect(layOver(withPhoto, [words], 'practice')).toMatchObject({ test_ans: '税', answer_image_url: 'a.png' });
});
