import { fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { RouteContext } from '../../../core/navigation';
import { appStore } from '../../../core/store';
import { startAnew } from '../../../models/testStore';
import { viewExamStageTest } from '../../../services/tikuReading';
import { CourseStageTestResults } from './CourseStageTestResults';

jest.mock('../../../services/tikuReading');
jest.mock('../../../components/question/results/useFilling', () => ({ useFilling: (value: number) => value }));

const metrics = { frame: { x: 0, y: 0, width: 375, height: 667 }, insets: { top: 20, right: 0, bottom: 0, left: 0 } };

test('a stage report that was refused is asked for again, and shows its figures without knowledge points', async () => {
  startAnew();
  jest.mocked(viewExamStageTest).mockResolvedValueOnce({ ret: 500 });
  jest
    .mocked(viewExamStageTest)
    .mockResolvedValue({ ret: 200, data: { examinfo: { id: 5, test_count: 20 } } } as never);
  const params = { testid: 5, paperid: 75, chapterid: 3101 };
  await render(
    <Provider store={appStore.getStore()}>
      <SafeAreaProvider initialMetrics={metrics}>
        <RouteContext value={{ key: '', routeName: 'CourseStageTestResults', params }}>
          <CourseStageTestResults />
        </RouteContext>
      </SafeAreaProvider>
    </Provider>,
  );
  await fireEvent.press(await screen.findByText('重试'));
  await screen.findByText('全部：20');
});
