import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { TestPage } from '../../../components/testPage';
import { hideToast } from '../../../core/messages/toast';
import { back, navigate, registerRoutes, reset } from '../../../core/navigation';
import { dispatch, getState } from '../../../core/store';
import { route, startAnew } from '../../../models/testStore';
import { getKnowledgeDetail, saveQuestionNote } from '../../../services/notes';
import { KnowledgePointView } from './KnowledgePointView';

jest.mock('../../../services/notes');
registerRoutes(['KnowledgePointView', 'Player']);

const metrics = { frame: { x: 0, y: 0, width: 375, height: 667 }, insets: { top: 20, right: 0, bottom: 0, left: 0 } };
async function open() {
  dispatch(navigate('KnowledgePointView', { sourcePage: 'testQuestion', testQid: 3101001 }));
  await render(
    <SafeAreaProvider initialMetrics={metrics}>
      <KnowledgePointView />
    </SafeAreaProvider>,
    { wrapper: TestPage },
  );
}

beforeEach(() => {
  startAnew();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});
afterEach(() => {
  hideToast();
  // Ends the counting of study time.
  dispatch(reset('HomeNavigator'));
});

test('each point of a question has its own clip and its own note, which stays once it is saved', async () => {
  const url = 'lesson.mp4';
  jest.mocked(getKnowledgeDetail).mockResolvedValue({
    ret: '200',
    data: [
      { id: 1, knowledge_name: '存货的确认', chapter_name: '第一章 存货 第一节', level: 0, content: '旧笔记' },
      {
        id: 2,
        knowledge_name: '合理损耗',
        chapter_name: '',
        video_info: { video_url: url, start_time: '0:01:30' },
        content: '',
      },
    ],
  });
  jest.mocked(saveQuestionNote).mockResolvedValue({ ret: 200 });
  await open();
  await screen.findByText('旧笔记');
  expect(screen.queryByText('难度')).toBeNull();
  expect(screen.queryByText(/第一节/)).toBeNull();

  await fireEvent.press(screen.getByText('修改'));
  await fireEvent.changeText(screen.getByLabelText('知识点笔记'), '新笔记');
  await fireEvent.press(screen.getByText('添加'));
  await screen.findByText('新笔记');
  expect(saveQuestionNote).toHaveBeenLastCalledWith(expect.objectContaining({ relation_id: 1, note_type: 2 }));

  await fireEvent.press(screen.getByText('合理损耗'));
  expect(screen.queryByText('新笔记')).toBeNull();
  await fireEvent.press(screen.getByLabelText('播放视频解析'));
  expect(getState().courseList.currentObj).toEqual({ url, title: '合理损耗' });
  expect(route()).toMatchObject({ name: 'Player', params: { videoPath: url, startTime: 90, endTime: 0 } });

  await act(async () => dispatch(back()));
  await fireEvent.press(screen.getByText('存货的确认'));
  screen.getByText('新笔记');
});

test.each([
  [{ ret: 200, data: [] }, true],
  [{ ret: 500, msg: '系统繁忙' }, false],
])('the answer %j says that there are no points: %p', async (reply, isSaid) => {
  jest.mocked(getKnowledgeDetail).mockResolvedValue(reply);
  await open();
  expect(!!screen.queryByText('暂无知识点！')).toBe(isSaid);
});
