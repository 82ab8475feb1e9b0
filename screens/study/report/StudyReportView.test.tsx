import { act, render, screen } from '@testing-library/react-native';
import { TestPage } from '../../../components/testPage';
import { settled, startAnew } from '../../../models/testStore';
import { getCourseIndexCapabilityForStudyReport, getCourseIndexStat } from '../../../services/studyReport';
import { StudyReportView } from './StudyReportView';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0, bottom: 0 }) }));
jest.mock('../../../services/studyReport');

test('who has not studied yet can take the quick test', async () => {
  startAnew();
  for (const service of [getCourseIndexStat, getCourseIndexCapabilityForStudyReport]) {
    (service as jest.Mock).mockResolvedValue({ ret: 200 });
  }
  await render(<StudyReportView />, { wrapper: TestPage });
  await act(settled);
  screen.getByText('考点随心考');
});
