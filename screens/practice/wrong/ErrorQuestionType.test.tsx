import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { TestPage } from '../../../components/testPage';
import { navigate, registerRoutes, reset } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import { laterReply, route, settled, startAnew } from '../../../models/testStore';
import { myErrorGetTag, myErrorGetTagTitle } from '../../../services/mistakes';
import { ErrorQuestionType } from './ErrorQuestionType';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0, bottom: 0 }) }));
jest.mock('../../../platform/pictureSize', () => ({ pictureSize: async () => ({ width: 600, height: 800 }) }));
jest.mock('../../../services/mistakes');

// The time on the page of questions is counted until it is left.
afterEach(() => void dispatch(reset('HomeNavigator')));

test('a group that is tapped while those of another tab are on their way opens with its own mistakes', async () => {
  startAnew();
  registerRoutes(['ErrorQuestionType', 'ErrorExercises']);
  const tabs = ['全部错题', '最近错题'].map((type_name, place) => ({
    type_id: place + 1,
    type_name,
    tag: [{ sub_type_id: place + 10, sub_type_name: '全部', tag_name: '' }],
  }));
  (myErrorGetTagTitle as jest.Mock).mockResolvedValue({ ret: 200, data: { tag_title: tabs } });
  const chapters = { commen: [{ chapter_id: 3101, chapter_name: '第一章 存货', q_count: 4 }], paper: [] };
  (myErrorGetTag as jest.Mock)
    .mockResolvedValueOnce({ ret: 200, data: chapters })
    .mockReturnValue(laterReply<object>().reply);
  dispatch(navigate('ErrorQuestionType', {}));
  await render(<ErrorQuestionType />, { wrapper: TestPage });
  await act(settled);

  await fireEvent.press(screen.getByText('最近错题'));
  await fireEvent.press(screen.getByText('第一章 存货'));
  expect(route()).toMatchObject({
    name: 'ErrorExercises',
    params: { typeIdData: 1, subTypeId: 10, chapterId: 3101 },
  });
});
