import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { TestPage } from '../../../../components/testPage';
import { navigate, registerRoutes, reset } from '../../../../core/navigation';
import { dispatch } from '../../../../core/store';
import { laterReply, route, startAnew } from '../../../../models/testStore';
import { getChapters, getTestAlias, syncTest } from '../../../../services/chapterTests';
import { SyncTest } from './SyncTest';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0, bottom: 0 }) }));
jest.mock('../../../../services/chapterTests');

// The time on the page of questions is counted until it is left.
afterEach(() => void dispatch(reset('HomeNavigator')));

test('a choice that was changed while the school looked for questions can be started at once, and alone', async () => {
  startAnew();
  registerRoutes(['SyncTest', 'TikuChapertest']);
  for (const service of [getChapters, getTestAlias]) (service as jest.Mock).mockResolvedValue({ ret: 200, data: [] });
  const [former, newer] = [laterReply<object>(), laterReply<object>()];
  (syncTest as jest.Mock).mockReturnValueOnce(former.reply).mockReturnValueOnce(newer.reply);
  dispatch(navigate('SyncTest', {}));
  await render(<SyncTest />, { wrapper: TestPage });

  await fireEvent.press(screen.getByText('开始做题'));
  screen.getByLabelText('正在加载...');
  await fireEvent.press(screen.getByText('高级设置'));
  await fireEvent.press(screen.getByText('做错'));
  expect(screen.queryByLabelText('正在加载...')).toBeNull();
  await fireEvent.press(screen.getByText('开始做题'));
  expect(syncTest).toHaveBeenLastCalledWith(expect.objectContaining({ test_does: 2 }));

  const enough = { ret: 200, data: { status: true } };
  await act(async () => former.answer(enough));
  expect(route().name).toBe('SyncTest');
  await act(async () => newer.answer(enough));
  expect(route()).toMatchObject({ name: 'TikuChapertest', params: { test_does: 2 } });
});
