import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { hideToast, showToast } from '../core/messages/toast';
import { announce } from '../platform/announce';
import { Loading } from './defaultPages';
import { ListFoot } from './loading/ListFoot';
import { SendButton } from './SendButton';

jest.mock('../platform/announce', () => ({ announce: jest.fn() }));

const said = () => jest.mocked(announce).mock.calls.map(([text]) => text);
const wait = (time: number) => act(async () => void jest.advanceTimersByTime(time));

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(announce).mockClear();
});
afterEach(() => {
  hideToast();
  jest.useRealTimers();
});

test('who waits hears it once, however many signs show, and nothing where the answer comes at once', async () => {
  const signs = (
    <>
      <Loading />
      <Loading />
      <SendButton isSending onPress={() => {}} text="提交" />
    </>
  );
  const { rerender } = await render(signs);
  await wait(500);
  await rerender(<Loading msg="正在提交，请耐心等待..." />);
  await wait(500);
  expect(said()).toEqual([]);
  await rerender(signs);
  await wait(5000);
  expect(said()).toEqual(['正在加载...', '正在提交']);
});

test('what a short message has told is not said again', async () => {
  showToast({ msg: '正在加载，请稍后！', duration: 60_000 });
  await render(<Loading />);
  await wait(5000);
  expect(said()).toEqual(['正在加载，请稍后！']);
});

test('of a list only the page that the student has asked for is heard of', async () => {
  const list = { isEnd: false, more: jest.fn(), retry: jest.fn() };
  const { rerender } = await render(<ListFoot list={{ ...list, state: 'loading' }} />);
  const go = async (state: 'loading' | 'loaded' | 'failed') => {
    await rerender(<ListFoot list={{ ...list, state }} />);
    await wait(1000);
  };
  await wait(1000);
  await go('failed');
  expect(said()).toEqual([]);
  list.retry.mockImplementation(() => void rerender(<ListFoot list={{ ...list, state: 'loading' }} />));
  await fireEvent.press(screen.getByText('加载失败了，点击重试'));
  await go('loading');
  await go('failed');
  expect(said()).toEqual(['正在加载...', '加载失败了，点击重试']);
  await go('loaded');
  await go('loading');
  expect(said()).toHaveLength(2);
});
