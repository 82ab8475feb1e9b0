/*
 * Checks how an answering screen moves, saves and opens analyses, without drawing anything. A test
 * begins a student with some questions, lets him choose, swipe or jump, moves the fake clock on
 * where a delay matters, and compares the place, the analysis, the toast or the recorded saves.
 * The store, the toast and the clock are shared by the tests, so they are set up again before each
 * one.
 */
import { currentToast } from '../../../core/messages/toast';
import { dispatch, getState } from '../../../core/store';
import { startAnew } from '../../../models/testStore';
import type { TestSetup } from '../../../models/tiku/state';
import { choose, flattenSet, type QuestionItem } from '../rules';
import { group, item } from '../rules/fixture';
import type { AnsweringWay } from './answeringWay';
import { createAnswering } from './createAnswering';

const practice: AnsweringWay = {
  setupType: 1,
  nextDelay: 100,
  kindFrom: 'question',
  analysis: 'question',
  looksForAnalysis: true,
};

/**
 * Keeps the settings that are not named, since the payload carries a whole testSetup.
 */
const settings = (fields: Partial<TestSetup>) =>
  dispatch({ type: 'tiku/updateState', payload: { testSetup: { ...getState().tiku.testSetup, ...fields } } });

/** A student before some questions; `choose` taps an option of the one that is shown. */
function begin(way: Partial<AnsweringWay> = {}, items: Partial<QuestionItem>[] = [{}, {}, {}]) {
  const saves: string[] = [];
  const answering = createAnswering(
    { ...practice, ...way },
    { save: ({ key, test_ans }, by) => saves.push(`${key} ${test_ans} ${by}`) },
  );
  const set = { testset: [{ testtype: items[0]?.test_type ?? '1', testlib: items.map(item) }] };
  answering.start({ set, questions: flattenSet(set.testset, { isParsing: false }) });
  const { list } = answering;
  return {
    ...answering,
    saves,
    place: () => list.held.get().index,
    isOpen: () => list.current()?.isParsing,
    choose(letter: string) {
      const question = list.current();
      if (!question) throw new Error('no question is shown');
      // The change must come first: answered saves the question as it stands in the list, and the
      // save would otherwise carry the old answer.
      answering.change(question.key, choose(question, letter));
      answering.answered(question.key, 'choice');
    },
  };
}

beforeEach(() => {
  jest.useFakeTimers();
  startAnew();
  currentToast.set(null);
});
afterEach(() => jest.useRealTimers());

test('the next question comes once, however often the student taps before it does', () => {
  settings({ chapterToggle: true });
  const student = begin();
  student.choose('A');
  jest.advanceTimersByTime(60);
  student.choose('B');
  // 120 ms after A its own delay of 100 would be over; B at 60 has started it again, so the move
  // is due at 160.
  jest.advanceTimersByTime(60);
  expect(student.place()).toBe(0);
  jest.advanceTimersByTime(1000);
  expect(student.place()).toBe(1);
  expect(student.saves).toEqual(['0 A choice', '0 B choice']);
});

test('what the student does himself takes the place of the automatic next question', () => {
  settings({ chapterToggle: true });
  const student = begin();
  student.choose('A');
  student.swipe('forward');
  jest.advanceTimersByTime(1000);
  // The swipe has gone to 1; a delay still running would have gone on to 2.
  expect(student.place()).toBe(1);

  student.choose('A');
  student.jump(0);
  jest.advanceTimersByTime(1000);
  expect(student.place()).toBe(0);

  student.jump(2);
  student.choose('A');
  student.stop();
  jest.advanceTimersByTime(1000);
  expect(student.place()).toBe(2);
  // There is no question after 2, so the place alone proves little; the missing toast shows that
  // nothing tried to go on.
  expect(currentToast.get()).toBeNull();
});

test('a right answer shows its analysis and moves on, a wrong one stays; a swipe passes no analysis unseen', () => {
  settings({ chapterToggle: true, chapterAutoAnalysis: true });
  const student = begin();
  student.choose('A');
  expect(student.isOpen()).toBe(true);
  jest.advanceTimersByTime(100);
  expect(student.place()).toBe(1);
  student.choose('C');
  jest.advanceTimersByTime(1000);
  expect([student.place(), student.isOpen()]).toEqual([1, true]);

  // C left the analysis of 1 open, so the first swipe goes on to 2. There the second swipe only
  // opens the analysis, and the third finds no further question.
  student.swipe('forward');
  student.swipe('forward');
  expect([student.place(), student.isOpen()]).toEqual([2, true]);
  student.swipe('forward');
  expect(student.place()).toBe(2);
  expect(currentToast.get()?.msg).toBe('已经是最后一题了');
});

test('a written answer that nobody judged is saved once when the student goes on', () => {
  const student = begin({}, [{ test_type: '7' }, { test_type: '7' }]);
  student.change(0, { test_ans: '增' });
  student.change(0, { test_ans: '增值税' });
  student.swipe('forward');
  student.swipe('back');
  // Two changes make one save with the last text, and coming back adds none.
  expect(student.saves).toEqual(['0 增值税 leaving']);

  student.change(0, { test_ans: '消费税' });
  student.change(0, { test_result: '1' });
  student.answered(0, 'judgement');
  // Judging has saved the answer already, so stop finds nothing left to save.
  student.stop();
  expect(student.saves.slice(1)).toEqual(['0 消费税 judgement']);
});

test('a question without an answer and an analysis has nothing to open, and nothing opens it', () => {
  settings({ chapterAutoAnalysis: true });
  const nothing = { test_answer: '', test_analysis: '' };
  const student = begin({}, [nothing, {}]);
  student.toggleAnalysis();
  expect(student.isOpen()).toBe(false);
  expect(currentToast.get()?.msg).toBe('当前试题暂无解析！');
  student.swipe('forward');
  expect(student.place()).toBe(1);

  // Questions can arrive with isParsing set; the one with nothing to read is closed on loading.
  student.start({
    set: { testset: [] },
    questions: group({}, nothing, {}).map((one) => ({ ...one, isParsing: true })),
  });
  expect(student.list.held.get().questions).toMatchObject([{ isParsing: false }, { isParsing: true }]);
});

test('a question that stands under two points is one; in a test each answer stays by itself', () => {
  // The number 5 and the text '5' count as the same question, but two questions without a qid do
  // not.
  const items = [{ qid: 5 }, { qid: '5' }, { qid: undefined }, { qid: undefined }];
  const student = begin({}, items);
  student.choose('B');
  student.change(0, { note_content: '笔记' });
  student.toggleCollected();
  const same = { test_ans: 'B', test_result: '2', note_content: '笔记', test_collect: '1', isAnsweredNow: true };
  expect(student.list.held.get().questions).toMatchObject([same, same, {}, {}]);
  student.jump(2);
  student.choose('C');
  expect(student.list.question(3)).not.toHaveProperty('test_ans');

  // With setupType 2 the answer to the first 5 leaves the second untouched.
  const test = begin({ setupType: 2 }, items);
  test.choose('B');
  expect(test.list.question(1)).not.toHaveProperty('test_ans');
});

test('what comes late finds its question among those that were loaded since, and so does what is being written', () => {
  const written = { test_type: '7', qid: 5 };
  const student = begin({}, [written, {}]);
  student.change(0, { test_ans: '增值税' });
  student.start({ set: { testset: [] }, questions: group({}, {}, written) });
  expect(student.saves).toEqual(['0 增值税 leaving']);
  // Key 0 still means the question it named before the second start. In the new list that one
  // stands at index 1, so the picture goes there and not to the question now at 0.
  student.change(0, { answer_image_url: 'a.png' });
  expect(student.list.held.get().questions).toMatchObject([{}, { test_ans: '增值税', answer_image_url: 'a.png' }]);
  expect(student.list.held.get().questions[0]).not.toHaveProperty('answer_image_url');
});

test('a screen that remembers the analysis for all questions closes it before the next one comes', () => {
  settings({ chapterToggle: true, chapterAutoAnalysis: true });
  const student = begin({ analysis: 'screen', nextDelay: 500 });
  student.choose('A');
  expect(student.isOpenForAll.get()).toBe(true);
  jest.advanceTimersByTime(500);
  expect([student.place(), student.isOpenForAll.get()]).toEqual([1, false]);
  student.toggleAnalysis();
  // A jump, unlike the automatic step, leaves the analysis open.
  student.jump(2);
  expect(student.isOpenForAll.get()).toBe(true);
});

test('an analysis that an answer has opened needs no swipe of its own', () => {
  settings({ chapterAutoAnalysis: true });
  const student = begin({ analysis: 'screen' });
  student.choose('A');
  student.swipe('forward');
  expect([student.place(), student.isOpenForAll.get()]).toEqual([1, false]);
});

test('what is changed while only some questions are shown holds among all of them', () => {
  const { list, select, toggleCollected, change } = begin();
  select(({ key }) => key > 0);
  // The place counts within what is shown: key 1 comes first and gets place 0, and has place 1
  // again once all are back.
  expect(list.held.get()).toMatchObject({ index: 0, questions: [{ key: 1, place: 0 }, { key: 2 }] });
  toggleCollected();
  // A late reply about a question that is not shown.
  change(0, { note_content: '笔记' });
  select();
  expect(list.held.get().questions).toMatchObject([{ note_content: '笔记' }, { test_collect: '1', place: 1 }, {}]);
  select(({ key }) => key === 1);
  expect(list.current()).toMatchObject({ test_collect: '1', groupSize: 1 });
});
