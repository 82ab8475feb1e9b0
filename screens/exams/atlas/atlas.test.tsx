import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { TestPage } from '../../../components/testPage';
import { back, getActiveRouteName, navigate, registerRoutes } from '../../../core/navigation';
import { dispatch, getState } from '../../../core/store';
import { laterReply, startAnew } from '../../../models/testStore';
import { getWeakPoint } from '../../../services/atlas';
import type { AtlasParams } from './cards/atlasParams';
import { IntelligentAtlasView } from './IntelligentAtlasView';
import { needleAngle, stepsAt } from './prediction';

jest.mock('../../../services/atlas', () => ({
  ...jest.requireActual('../../../services/atlas'),
  getCapability: jest.fn(),
  getErrorAnalysis: jest.fn(),
  getWeakPoint: jest.fn(),
}));
jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0, bottom: 0 }) }));
registerRoutes(['IntelligentAtlasView', 'StudyReportView']);

/** Opens the atlas; the school answers when the test says so. */
async function open(params: AtlasParams) {
  startAnew();
  dispatch({ type: 'Navigation/RESET', payload: { routeName: 'HomeNavigator' } });
  const { reply, answer } = laterReply<Awaited<ReturnType<typeof getWeakPoint>>>();
  jest.mocked(getWeakPoint).mockReturnValue(reply);
  dispatch(navigate('IntelligentAtlasView', params));
  await render(<IntelligentAtlasView />, { wrapper: TestPage });
  return (has_knowledge: number) =>
    act(async () => answer({ ret: 200, data: { has_knowledge, chapter_knowledge: [] } }));
}

const chosen = () => screen.getByRole('tab', { selected: true });

test.each([
  [undefined, 1, '能力模型'],
  [1, 1, '薄弱点巩固'],
  [1, 0, '错题分析'],
  [2, 1, '错题分析'],
  [2, 0, '考分预测'],
])('opened at tab %s, weak points %s', async (tabInxData, hasWeakPoints, name) => {
  const answer = await open({ tabInxData });
  await answer(hasWeakPoints);
  expect(chosen()).toHaveTextContent(name);
  expect(screen.getAllByRole('tab')).toHaveLength(3 + hasWeakPoints);
});

test('a tab chosen before the weak points have come stays', async () => {
  const answer = await open({ tabInxData: 1 });
  await fireEvent.press(screen.getByText('考分预测'));
  await answer(1);
  expect(chosen()).toHaveTextContent('考分预测');
});

test('back on the atlas, the student is on the same tab, also where he has weak points by now', async () => {
  const answer = await open({ tabInxData: 1 });
  await answer(0);
  jest.mocked(getWeakPoint).mockResolvedValue({ ret: 200, data: { has_knowledge: 1, chapter_knowledge: [] } });
  await act(async () => dispatch(navigate('StudyReportView')));
  await act(async () => dispatch(back()));
  expect(screen.getAllByRole('tab')).toHaveLength(4);
  expect(chosen()).toHaveTextContent('错题分析');
});

test.each([
  ['index', 'XueIndex'],
  ['StudyReportView', 'StudyReportView'],
  [undefined, 'TiKuIndex'],
])('opened by %s, it leads back there', async (pageName, name) => {
  await open({ pageName });
  await fireEvent.press(screen.getByLabelText('返回'));
  expect(getActiveRouteName(getState().router)).toBe(name);
});

test.each([
  [105, 20, 135],
  ['75', 31, 135],
  [0, 31, 0],
  [110, 31, 198],
  ['暂无', 31, 0],
  [undefined, 31, 0],
])('a score of %s in subject %s', (score, subject, angle) => expect(needleAngle(score, subject)).toBe(angle));

test.each([
  [0, []],
  [25, [true]],
  [26, [true, false]],
  [100, [true, true, true, true]],
])('the steps at %s%%', (percentage, done) => expect(stepsAt(percentage).map(({ isDone }) => isDone)).toEqual(done));
