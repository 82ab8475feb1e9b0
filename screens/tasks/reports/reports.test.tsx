import { act, render, screen } from '@testing-library/react-native';
import { TestPage } from '../../../components/testPage';
import { registerRoutes } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import { startAnew } from '../../../models/testStore';
import { getUserTaskKnowledgeReport } from '../../../services/tasks';
import { TasksKnowledgeReportView } from './TasksKnowledgeReportView';

jest.mock('../../../services/tasks');

test('figures that the school leaves out are 0', async () => {
  startAnew();
  registerRoutes(['TasksKnowledgeReportView']);
  const payload = { routeName: 'TasksKnowledgeReportView' as const, params: { taskId: 5 } };
  await act(async () => dispatch({ type: 'Navigation/RESET', payload }));
  const data = { learn_data: { learn_time_second: 61 }, knowledge_rate: [] };
  jest.mocked(getUserTaskKnowledgeReport).mockResolvedValue({ ret: 200, data });
  await render(<TasksKnowledgeReportView />, { wrapper: TestPage });
  await act(async () => {});
  for (const text of ['2分', '0个', '0%', '知识点名称']) screen.getByText(text);
  expect(screen.getAllByText('0道')).toHaveLength(4);
});
