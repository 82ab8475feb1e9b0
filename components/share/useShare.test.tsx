import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { currentToast, hideToast } from '../../core/messages/toast';
import { wechat } from '../../platform/wechat';
import { Label } from '../Label';
import { useShare } from './useShare';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ bottom: 0 }) }));
jest.spyOn(console, 'log').mockImplementation(() => {});
const isInstalled = jest.spyOn(wechat, 'isInstalled');
const send = jest.spyOn(wechat, 'shareWebPage');
const page = { title: '一起学习', description: '每日一练', thumbnail: 'a.png', url: 'https://example.com/' };

function Host({ onShared }: { onShared?: () => void }) {
  const share = useShare({ page: () => page, isLink: false, onShared });
  return (
    <>
      <Label onPress={share.open}>分享</Label>
      {share.panel}
    </>
  );
}
afterEach(hideToast);

test.each([
  ['is taken: the window closes', true, () => Promise.resolve({ errCode: 0 }), undefined, true],
  ['is cancelled: it stays', true, () => Promise.resolve({ errCode: -2 }), undefined, false],
  ['is refused by WeChat: it stays and says so', true, () => Promise.resolve({ errCode: -3 }), '分享失败', false],
  ['fails: it stays and says so', true, () => Promise.reject(new Error('lost')), '分享失败', false],
  ['finds no WeChat: it stays and says so', false, () => Promise.resolve({ errCode: 0 }), '请安装微信', false],
])('a share that %s', async (_, installed, answer, toast, closes) => {
  isInstalled.mockResolvedValue(installed);
  send.mockClear().mockImplementation(answer);
  const onShared = jest.fn();
  await render(<Host onShared={onShared} />);
  await fireEvent.press(screen.getByText('分享'));
  expect(screen.queryByText('复制链接')).toBeNull();
  await fireEvent.press(screen.getByText('朋友圈'));
  await act(async () => {});
  if (installed) expect(send).toHaveBeenCalledWith({ ...page, scene: 1 });
  expect(currentToast.get()?.msg).toBe(toast);
  expect(screen.queryByText('朋友圈') === null).toBe(closes);
  expect(onShared).toHaveBeenCalledTimes(closes ? 1 : 0);
});
