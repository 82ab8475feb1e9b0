import { item } from '../../../components/question/rules/fixture';
import { startAnew } from '../../../models/testStore';
import { viewChapterTest } from '../../../services/chapterTests';
import { viewWanExam } from '../../../services/leagues';
import { getViewErrorExam, ViewExam } from '../../../services/papers';
import { loadAnalysis } from './loadAnalysis';
import type { AnalysisParams } from './params';

jest.mock('../../../services/chapterTests');

jest.mock('../../../services/papers');

jest.mock('../../../services/leagues');
const answers = (service: unknown, data: object, ret = 200) => (service as jest.Mock).mockResolvedValue({ ret, data });

const [right, wrong, open] = [item({ test_result: '1' }), item({ test_result: '2' }), item({ test_result: '' })];
const set = (fields: object, ...testlib: object[]) => ({ testid: 5, testset: [{ testtype: '1', testlib }], ...fields });

async function mistakes(params: AnalysisParams) {
  const reply = await loadAnalysis(params);
  return [...((await reply?.data?.mistakes) ?? [])];
}

beforeEach(() => {
  startAnew();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

test('mistakes are the questions marked wrong, where the school has counted any', async () => {
  answers(viewChapterTest, set({ error_count: '1' }, right, wrong, open));
  expect(await mistakes({ istest: 'zj' })).toEqual([1]);
  answers(viewChapterTest, set({ error_count: 0 }, right, wrong));
  expect(await mistakes({ istest: 'zj' })).toEqual([]);
  answers(viewChapterTest, set({ error_count: 2 }, right, open));
  expect(await mistakes({ istest: 'zj' })).toEqual([]);
  answers(viewWanExam, { examdata: set({ examinfo: { id: 8, errorcount: 1 } }, wrong, right) });
  expect(await mistakes({ istest: 'ls' })).toEqual([0]);
});

test("a paper's mistakes are those that the school names, found again in the whole paper", async () => {
  answers(ViewExam, set({ examinfo: { id: 8 } }, right, wrong, open));
  answers(getViewErrorExam, set({}, { ...open, id: 99, qid: String(open.qid) }));
  expect(await mistakes({ istest: 'jx' })).toEqual([2]);
  answers(getViewErrorExam, {}, 500);
  expect(await mistakes({ istest: 'jx' })).toEqual([1]);
  jest.mocked(getViewErrorExam).mockRejectedValue(new Error('lost'));
  const reply = await loadAnalysis({ istest: 'jx' });
  expect(reply?.data?.set.testid).toBe(8);
});
