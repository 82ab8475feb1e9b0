import { fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { TestPage } from '../../../components/testPage';
import { registerRoutes, reset } from '../../../core/navigation';
import { dispatch, getState } from '../../../core/store';
import { startAnew } from '../../../models/testStore';
import { viewExamStageTest } from '../../../services/lessonTests';
import { CourseStageTestResults } from './CourseStageTestResults';

jest.mock('../../../services/lessonTests');
jest.mock('../../../components/question/results/useFilling', () => ({ useFilling: (value: number) => value }));

// The time on a test counts as long as it is open.
afterEach(() => dispatch(reset('HomeNavigator')));

const metrics = { frame: { x: 0, y: 0, width: 375, height: 667 }, insets: { top: 20, right: 0, bottom: 0, left: 0 } };

test('a refused stage report is asked for again, shows its figures without knowledge points, and waits below a retake', async () => {
  startAnew();
  registerRoutes(['CourseStageTestResults', 'CourseStageTest']);
  dispatch(reset('CourseStageTestResults', { testid: 5, paperid: 75, chapterid: 3101 }));
  const data = { testset: [], testtype: [], examinfo: { id: 5, test_count: 20 }, knowledge: [] };
  jest.mocked(viewExamStageTest).mockResolvedValueOnce({ ret: 500 }).mockResolvedValue({ ret: 200, data });
  await render(
    <SafeAreaProvider initialMetrics={metrics}>
      <TestPage>
        <CourseStageTestResults />
      </TestPage>
    </SafeAreaProvider>,
  );
  await fireEvent.press(await screen.findByText('重试'));
  await screen.findByText('全部：20');
  await fireEvent.press(screen.getByText('重新测试'));
  expect(getState().router.routes.map(({ routeName }) => routeName)).toEqual([
    'CourseStageTestResults',
    'CourseStageTest',
  ]);
});
