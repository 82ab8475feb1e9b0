import { render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { RouteContext } from '../../../core/navigation';
import { appStore } from '../../../core/store';
import { startAnew } from '../../../models/testStore';
import { viewWanExam } from '../../../services/leagues';
import { ExamTestresult } from './ExamTestresult';

jest.mock('../../../services/leagues');
jest.mock('../../../components/question/results/useFilling', () => ({ useFilling: (value: number) => value }));

const metrics = { frame: { x: 0, y: 0, width: 375, height: 667 }, insets: { top: 20, right: 0, bottom: 0, left: 0 } };

test('a report that is returned to with another paper shows that one', async () => {
  startAnew();
  jest.mocked(viewWanExam).mockImplementation(async ({ paper_type }) => {
    const examinfo = { id: 1, exam_value: paper_type === 61 ? 40 : 88, score: 100 };
    return { ret: 200, data: { examdata: { testset: [], examinfo } } } as never;
  });
  const reportOf = (paperid: number) => (
    <Provider store={appStore.getStore()}>
      <SafeAreaProvider initialMetrics={metrics}>
        <RouteContext value={{ key: '', routeName: 'ExamTestresult', params: { istest: 'ls', paperid } }}>
          <ExamTestresult />
        </RouteContext>
      </SafeAreaProvider>
    </Provider>
  );
  const { rerender } = await render(reportOf(61));
  await screen.findByText('不合格');
  await rerender(reportOf(62));
  await screen.findByText('合格');
  screen.getByText('88');
});
