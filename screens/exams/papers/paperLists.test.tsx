import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { RouteContext } from '../../../core/navigation';
import { local, readValue } from '../../../core/storage';
import { appStore, dispatch } from '../../../core/store';
import { startAnew } from '../../../models/testStore';
import { GetAdvertisement } from '../../../services/adverts';
import { getForecastOrPass, getPaperTestPaperConfig, type Paper } from '../../../services/papers';
import { PaperTestDettagliView } from './PaperTestDettagliView';
import { Papertestlist } from './Papertestlist';
import { nextStep, outcome } from './paperLists';
import { partScore } from './paperPlan';
import type { PaperListParams } from './params';

jest.mock('../../../services/adverts');
jest.mock('../../../services/papers');
jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0, bottom: 0 }) }));

const paper: Paper = { id: 1, chapter_id: 8101, paper_name: '冲刺押题卷（一）', isview: '0', has_done: '0' };

test.each([
  ['unlock', { isview: 1, has_done: 1 }, true],
  ['wait', { isview: 1, has_done: 1 }, false],
  ['take', {}, false],
  ['report', { has_done: '1' }, false],
])('the button of a paper: %s', (step, fields, isLocked) => {
  expect(nextStep({ ...paper, ...fields }, isLocked, 0)).toBe(step);
});

test.each([
  ['6', 10, '合格'],
  [5.9, 10, '不合格'],
  [5, 0, '不合格'],
  [null, null, '不合格'],
])('%s of %s points: %s', (exam_value, score, word) => {
  expect(outcome({ ...paper, exam_value, score }).word).toBe(word);
});

test('the points of a part count its sub-questions, where it has any', () => {
  const value = { TEST_COUNT: '5', TEST_VALUE: 2 };
  const scores = [{ ...value, TEST_COUNT_CHILD: 3 }, { ...value, TEST_COUNT_CHILD: '0' }, value, {}];
  expect(scores.map((part) => partScore({ name: '31_1', value: part }))).toEqual([30, 10, 10, 0]);
});

const show = (page: React.ReactNode, params: object = {}) =>
  render(
    <Provider store={appStore.getStore()}>
      <RouteContext value={{ key: '', routeName: 'Papertestlist', params: params as Record<string, unknown> }}>
        {page}
      </RouteContext>
    </Provider>,
  );

const forecasts: PaperListParams = { type: '1', name: '冲刺押题', subjectid: 31, majorId: 3 };
const slot = (rules: object) => ({ ret: 200, data: { fomat_text: JSON.stringify({ updateTips: [rules] }) } });

beforeEach(async () => {
  jest.resetAllMocks();
  startAnew();
  dispatch({ type: 'app/updateState', payload: { user: { id: 7 } } });
  await local.remove('updateModal');
  jest
    .mocked(getForecastOrPass)
    .mockResolvedValue({ ret: 200, data: [{ id: 8101, chapter_name: '考前冲刺卷', papers: [] }] });
  jest.mocked(GetAdvertisement).mockResolvedValue(slot({ notice: '每周五更新' }));
});

test('the update rules open by themselves until they were closed for the list, also without a rule in them', async () => {
  const other = { userid: 8, data: [{ subid: 31, chapterid: 8101 }] };
  await local.set('updateModal', { updateModalState: [other] });
  const first = await show(<Papertestlist />, forecasts);
  await fireEvent.press(await screen.findByLabelText('关闭'));
  const own = { userid: 7, data: [{ subid: 31, chapterid: 8101 }] };
  await waitFor(async () => expect(await readValue('updateModal')).toEqual({ updateModalState: [other, own] }));
  await first.unmount();

  await show(<Papertestlist />, forecasts);
  await screen.findByText('每周五更新');
  expect(screen.queryByText('更新规则')).toBeNull();
  await fireEvent.press(screen.getByText('每周五更新'));
  screen.getByText('更新规则');
});

test.each([
  ['past papers', { type: '2' }],
  ['a major without rules', { majorId: '11' }],
])('%s have no update rules', async (_, params) => {
  await show(<Papertestlist />, { ...forecasts, ...params });
  await screen.findByText('考前冲刺卷');
  expect(GetAdvertisement).not.toHaveBeenCalled();
});

test('what the plan of a paper lacks is left out, and the paper can be taken', async () => {
  const plan = { settime: null, score: 100, type_config: [{ name: '' }, { name: '1_2', value: { TEST_COUNT: 5 } }] };
  jest.mocked(getPaperTestPaperConfig).mockResolvedValue({ ret: 200, data: plan });
  await show(<PaperTestDettagliView />);
  await screen.findByText(/共分为.*2.*个部分/);
  screen.getByText('总分：100分');
  expect(screen.queryByText(/考试时间/)).toBeNull();
  expect(screen.getAllByText(/本类题共/)).toHaveLength(1);
  screen.getByText('开始考试');
});
