import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { TestPage } from '../../../../components/testPage';
import { currentToast } from '../../../../core/messages/toast';
import { back, navigate, registerRoutes } from '../../../../core/navigation';
import { dispatch } from '../../../../core/store';
import { route, startAnew } from '../../../../models/testStore';
import { getErrorAnalysis } from '../../../../services/atlas';
import type { AtlasParams } from './atlasParams';
import { PracticeComDegreeCard } from './PracticeComDegreeCard';
import { PracticeComWeakConsolidate } from './PracticeComWeakConsolidate';
import { PracticeComWrongQuestionAnalysis } from './PracticeComWrongQuestionAnalysis';
import { dayAndTime } from './ScorePredictionHomeView';

jest.mock('../../../../components/question/charts/Chart', () => ({ Chart: () => null }));
jest.mock('../../../../services/atlas', () => ({
  ...jest.requireActual('../../../../services/atlas'),
  getErrorAnalysis: jest.fn(),
}));
registerRoutes(['IntelligentAtlasView', 'SpecialPractice', 'TikuChapterall']);

function show(report: ReactElement, params: AtlasParams) {
  dispatch(navigate('IntelligentAtlasView', params));
  return render(report, { wrapper: TestPage });
}

beforeEach(() => {
  startAnew();
  dispatch({ type: 'Navigation/RESET', payload: { routeName: 'HomeNavigator' } });
});

const analysis = {
  type_distribution: [],
  level_distribution: [],
  tag_distribution: { user_tag: [], sys_tag: [] },
  suggestion: [
    { title: '多选题失分较多', content: '建议进行专项练习', type: '1' },
    { title: '继续保持', content: '错题很少', type: 2 },
  ],
};

test('a suggestion leads to its page', async () => {
  jest.mocked(getErrorAnalysis).mockResolvedValue({ ret: 200, data: analysis });
  const atlas = { isStatus: true, pageName: 'tiku', specialPractice_pop_type: '1' };
  await show(<PracticeComWrongQuestionAnalysis />, atlas);
  await fireEvent.press(await screen.findByText('学习提升'));
  expect(route()).toMatchObject({ name: 'SpecialPractice', params: { isType: 'zx', isStatus: false, pop_type: '1' } });
  expect(screen.queryByText('新建任务')).toBeNull();
});

test('without the right the suggestions stay covered, also after a refusal', async () => {
  jest.mocked(getErrorAnalysis).mockResolvedValue({ ret: 400, msg: '暂无数据' });
  await show(<PracticeComWrongQuestionAnalysis />, {});
  await fireEvent.press(await screen.findByText('升级题库'));
  screen.getByText('智能题库');
  expect(currentToast.get()?.msg).toBe('暂无数据');
  expect(screen.queryByText('错误题型分布')).toBeNull();
});

const chapter = { chapter_id: 5, chapter_name: '存货', master_count: 1, not_master_count: '2', not_does_count: 0 };

test('the weak points of a chapter are practised over the atlas, with the right to it', async () => {
  const { unmount } = await show(<PracticeComWeakConsolidate chapterknowledge={[chapter]} />, { isStatus: false });
  await fireEvent.press(screen.getByText('薄弱知识点学习'));
  screen.getByText('智能题库');
  expect(route().name).toBe('IntelligentAtlasView');
  await unmount();

  await show(<PracticeComWeakConsolidate chapterknowledge={[chapter]} />, { isStatus: true });
  await fireEvent.press(screen.getByText('薄弱知识点学习'));
  expect(route()).toMatchObject({
    name: 'TikuChapterall',
    params: { chapterid: 5, typeid: 'intelligentAtlas' },
  });
  await act(async () => dispatch(back()));
  expect(route()).toMatchObject({ name: 'IntelligentAtlasView', params: { isStatus: true } });
});

test.each([
  [
    [1, 0, 99],
    ['6%', '6%', '99%'],
  ],
  [
    [0, 0, 0],
    ['6%', '6%', '6%'],
  ],
  [
    [1, 1, 1],
    ['33.33%', '33.33%', '33.33%'],
  ],
])('the shares of %j', async (valueList, widths) => {
  await render(<PracticeComDegreeCard valueList={valueList} />);
  const bar = screen.toJSON() as unknown as { children: { props: { style: object } }[] };
  expect(bar.children.map(({ props }) => StyleSheet.flatten(props.style))).toMatchObject(
    widths.map((width) => ({ width })),
  );
});

test('the time stands with two blanks after the day', () =>
  expect(dayAndTime(new Date(2024, 2, 5, 9, 7))).toBe('2024.03.05  09:07'));
