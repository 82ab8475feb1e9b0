import { flattenSet, type QuestionGroup, type QuestionSet } from '../../../components/question/rules';
import { item } from '../../../components/question/rules/fixture';
import { rnSensorsAnalytics } from '../../../core/analytics';
import { registerRoutes } from '../../../core/navigation';
import { dispatch, getState } from '../../../core/store';
import { route, startAnew } from '../../../models/testStore';
import { wanExamPaper, wanExamSave } from '../../../services/leagues';
import { ExamSave, ExamTest, examPaper } from '../../../services/papers';
import { getUserTaskPaperTask } from '../../../services/tasks';
import type { LessonListParams } from '../../courses/lessons/params';
import { handInPaper, openReport } from './handIn';
import { loadPaper, paperRows } from './paperKinds';
import type { PaperKind, PaperTestParams } from './params';

jest.mock('../../../core/analytics');
jest.mock('../../../services/papers');
jest.mock('../../../services/leagues');
jest.mock('../../../services/tasks');

const paper = (istest: PaperKind, fields: Partial<PaperTestParams> = {}): PaperTestParams => ({
  istest,
  testType: 'cs',
  chapterid: 8201,
  paperid: 3121,
  ...fields,
});

beforeEach(() => {
  jest.resetAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  startAnew();
  registerRoutes(['ExamTestresult']);
  const currentMajor = { ...getState().app.currentMajor, majorId: 3, subjectId: 31 };
  dispatch({ type: 'app/updateState', payload: { user: { id: 7 }, currentMajor } });
});

test.each([
  ['a new mock test', paper('mn', { pageType: 'syncTest' }), ExamTest, { subject_id: 31, user_id: 7 }],
  [
    'a mock test again',
    paper('mn', { pageType: 'syncTest', testType: 'cz', testid: 77 }),
    ExamTest,
    { subject_id: 31, user_id: 7, exam_id: 77 },
  ],
  ['a league', paper('ls', { subid: 32, paperid: 61 }), wanExamPaper, { subject_id: 32, user_id: 7, paper_type: 61 }],
  ['a paper of a list', paper('jx'), examPaper, { user_id: 7, chapter_id: 8201, paper_id: 3121 }],
  [
    'a forecast paper again',
    paper('jx', { testType: 'cz', testid: null }),
    examPaper,
    { user_id: 7, chapter_id: 8201, paper_id: 3121, examtest_id: null },
  ],
  ['a paper of a task', paper('task', { taskId: 5 }), getUserTaskPaperTask, { taskId: 5, userId: 7 }],
])('%s is asked for', async (_, params, service, fields) => {
  await loadPaper(params);
  expect(service).toHaveBeenCalledWith(fields);
});

const choice = { test_type: '2', test_answer: 'ABC', test_result: '2' };
const groups: QuestionGroup[] = [
  {
    testtype: '2',
    type_score: '2',
    single_option: '0.5',
    testlib: [item({ ...choice, test_ans: 'AB' }), item(choice)],
  },
  {
    testtype: '7',
    type_score: 10,
    testlib: [item({ test_type: '7', test_ans: '略', test_result: '1', scoreTextValue: '8' })],
  },
];

function handIn(istest: PaperKind, testset: QuestionGroup[]) {
  const set: QuestionSet = { testset, examinfo: { id: 77, test_count: '3', score: '100' } };
  return handInPaper(paper(istest), { set, questions: flattenSet(testset), userId: 7 }, () => {});
}

test('a paper earns part of the points for some of the letters, and what the student gave his own answer', async () => {
  jest.mocked(ExamSave).mockResolvedValue({ ret: 200, data: { result: 1 } });
  await expect(handIn('jx', groups)).resolves.toMatchObject({ ret: 200 });
  const [sent] = jest.mocked(ExamSave).mock.lastCall ?? [];
  expect(sent).toMatchObject({ exam_id: 77, user_id: 7, examvalue: 9 });
  expect(sent?.save).toHaveLength(2);
  expect(rnSensorsAnalytics).toHaveBeenCalledWith(
    'TExamSubmit',
    expect.objectContaining({ question_count: 3, question_finish_count: 2, total_score: 100, score: 9 }),
  );
});

test.each([
  ['mn', ExamSave, undefined, 0],
  ['ls', wanExamSave, null, 200],
] as const)('without an answer, and with the result as a text: %s', async (istest, service, save, ret) => {
  jest.mocked(service).mockResolvedValue({ ret: 200, data: { result: '1' } });
  await expect(handIn(istest, [])).resolves.toMatchObject({ ret });
  expect(jest.mocked(service).mock.lastCall?.[0].save).toBe(save);
});

test("the report gets a task's paper from what was loaded, and a stage test's way back", () => {
  const loaded = { testset: [], examinfo: { id: 77, chapter_id: 8401, paper_id: 500 } };
  openReport(paper('task'), loaded);
  expect(route()).toMatchObject({ name: 'ExamTestresult', params: { testid: 77, chapterid: 8401, paperid: 500 } });
  const listparams = { stageid: 12 } as LessonListParams;
  openReport(paper('stageTestScore', { listparams }), loaded);
  expect(route().params).toMatchObject({ testid: 77, chapterid: 8201, paperid: 3121, subjectid: 31, listparams });
});

test.each([
  ['mn', 3, '请输入您的答案！'],
  ['mn', 11, '请上传您的答案！'],
  ['jx', 11, '请先给出您得答案！'],
] as const)('%s in major %s: a written answer is scored only once it is there', (istest, majorId, refusal) => {
  dispatch({ type: 'app/updateState', payload: { currentMajor: { ...getState().app.currentMajor, majorId } } });
  const { whyNotScored } = paperRows[istest].way;
  const [question] = flattenSet([{ testlib: [item({ test_type: '7' })] }]);
  if (!question) throw new Error('no question');
  expect(whyNotScored?.(question)).toBe(refusal);
  expect(whyNotScored?.({ ...question, test_ans: '略', answer_image_url: 'a.png' })).toBeUndefined();
});
