import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { TestPage, tapSlowly } from '../../../components/testPage';
import { currentToast, hideToast } from '../../../core/messages/toast';
import { push, registerRoutes, reset } from '../../../core/navigation';
import type { Reply } from '../../../core/requests/types';
import { local } from '../../../core/storage';
import { dispatch, getState } from '../../../core/store';
import { laterReply, settled, startAnew } from '../../../models/testStore';
import {
  type Examples,
  getExample,
  getTaskDetail,
  getTaskList,
  jzAppDpAppGetExample,
} from '../../../services/teaching';
import { Commentdetails } from './Commentdetails';
import { MyComments } from './MyComments';
import { SearchForView } from './SearchForView';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0, bottom: 0 }) }));
jest.mock('../../../services/teaching');
registerRoutes(['SearchForView', 'MyComments', 'Commentdetails']);

const field = () => screen.getByLabelText('搜索');
const write = (text: string) => act(async () => void fireEvent.changeText(field(), text));
const submit = () => act(async () => void fireEvent(field(), 'submitEditing'));
const found = (example_title: string): Reply<Examples> => ({
  ret: 200,
  data: {
    teacher_example: [{ id: 1, example_title, teacher_id: 1, create_time: '2026-12-20' }],
    good_speech_example: [],
  },
});

beforeEach(async () => {
  jest.resetAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  tapSlowly();
  startAnew();
  hideToast();
  await local.remove('searchForRecordData');
  dispatch(reset('HomeNavigator'));
  dispatch({ type: 'app/updateState', payload: { currentMajor: { ...getState().app.currentMajor, subjectId: 215 } } });
});

async function openSearch() {
  dispatch(push('SearchForView'));
  await render(<SearchForView />, { wrapper: TestPage });
  await act(settled);
}

test('the newest search wins; what was typed since stays, and the searched term is noted', async () => {
  const [older, newer] = [laterReply<Reply<Examples>>(), laterReply<Reply<Examples>>()];
  jest.mocked(jzAppDpAppGetExample).mockReturnValueOnce(older.reply).mockReturnValueOnce(newer.reply);
  await openSearch();
  await write('小巷');
  await submit();
  await write('风筝');
  await submit();
  await write('灯');
  await act(async () => newer.answer(found('《风筝》')));
  await act(async () => older.answer(found('《小巷》')));
  await act(settled);
  expect([screen.queryByText('《风筝》') !== null, screen.queryByText('《小巷》')]).toEqual([true, null]);
  expect(field().props.value).toBe('灯');
  await act(async () => void fireEvent(field(), 'focus'));
  expect(screen.getByText('风筝')).toBeTruthy();
});

test('a search that fails says why and keeps the text; a history that can not be read counts as none', async () => {
  await local.set('searchForRecordData', 'no record');
  jest.mocked(jzAppDpAppGetExample).mockResolvedValueOnce({ ret: 500, msg: '系统繁忙' });
  jest.mocked(jzAppDpAppGetExample).mockResolvedValue(found('《风筝》'));
  await openSearch();
  await write('风筝');
  await submit();
  expect([currentToast.get()?.msg, field().props.value]).toEqual(['搜索失败---系统繁忙', '风筝']);
  await submit();
  await act(settled);
  expect([screen.queryByText('《风筝》') !== null, field().props.value]).toEqual([true, '']);
});

test('a lecture that is slow to open says so at its button', async () => {
  const { reply, answer } = laterReply<Awaited<ReturnType<typeof getExample>>>();
  jest.mocked(getExample).mockReturnValue(reply);
  jest.mocked(jzAppDpAppGetExample).mockResolvedValue(found('《风筝》'));
  await openSearch();
  await write('风筝');
  await submit();
  await act(async () => void fireEvent.press(screen.getByLabelText('试讲示范《风筝》')));
  expect(screen.getByLabelText('正在加载...')).toBeTruthy();
  await act(async () => answer({ ret: 500 }));
  expect([screen.queryByLabelText('正在加载...'), currentToast.get()?.msg]).toEqual([null, '数据获取失败！']);
});

test('lectures and comments that can not be had are offered again, and not called missing', async () => {
  jest.mocked(getTaskList).mockResolvedValue({ ret: 200 });
  jest.mocked(getTaskDetail).mockRejectedValue(new TypeError('Failed to fetch'));
  dispatch(push('MyComments', { subjectid: 215 }));
  const list = await render(<MyComments />, { wrapper: TestPage });
  await act(settled);
  expect([screen.queryByText('重试') !== null, screen.queryByText('快去练习点评吧')]).toEqual([true, null]);
  await list.unmount();
  dispatch(push('Commentdetails', { id: 3001 }));
  await render(<Commentdetails />, { wrapper: TestPage });
  await act(settled);
  expect([screen.queryByText('重试') !== null, screen.queryByText('等待老师点评中...')]).toEqual([true, null]);
});
