import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { currentToast, hideToast } from '../../core/messages/toast';
import { saveToAlbum } from '../../platform/album';
import { AlbumRefusal } from '../../platform/albumRefusal';
import { shareFile } from '../../platform/sharing';
import { viewPicture } from '../../platform/viewPicture';
import { wechat } from '../../platform/wechat';
import { TestPage } from '../testPage';
import { PublicCourseIndexShare } from './PublicCourseIndexShare';

jest.mock('../../platform/album');
jest.mock('../../platform/sharing');
jest.mock('../../platform/viewPicture');

const close = jest.fn();
const fails = async () => {
  throw new Error('no');
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  hideToast();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  jest.spyOn(wechat, 'isInstalled').mockResolvedValue(true);
  jest.mocked(viewPicture).mockResolvedValue('file:///code.png');
  jest.mocked(saveToAlbum).mockResolvedValue();
  jest.mocked(shareFile).mockResolvedValue();
});
afterEach(() => {
  hideToast();
  jest.useRealTimers();
});

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

async function forward() {
  await render(
    <SafeAreaProvider
      initialMetrics={{
        frame: { x: 0, y: 0, width: 375, height: 667 },
        insets: { top: 0, right: 0, bottom: 0, left: 0 },
      }}
    >
      <PublicCourseIndexShare
        closeReservationPop={close}
        isReservationStatus
        pageType="courseList"
        reservationInfo="a.png"
      />
    </SafeAreaProvider>,
    { wrapper: TestPage },
  );
  await pass(500);
  await fireEvent.press(screen.getByText('转发图片到微信'));
  await fireEvent.press(screen.getByText('正在保存...'));
}

test.each<[string, () => void]>([
  ['分享成功,请到相册查看！', () => {}],
  ['分享失败，请稍后再试', () => jest.mocked(viewPicture).mockImplementation(fails)],
  ['保存失败，请稍后再试', () => jest.mocked(saveToAlbum).mockImplementation(fails)],
  ['您拒绝授权，分享失败', () => jest.mocked(saveToAlbum).mockRejectedValue(new AlbumRefusal())],
  ['分享失败,请安装微信', () => jest.mocked(wechat.isInstalled).mockResolvedValue(false)],
  ['分享失败,请稍后再试！', () => jest.mocked(shareFile).mockImplementation(fails)],
])('passing the code on ends with "%s", however often it was tapped', async (msg, prepare) => {
  prepare();
  await forward();
  await pass(1000);
  expect(currentToast.get()?.msg).toBe(msg);
  expect(close).toHaveBeenCalledTimes(1);
  expect(viewPicture).toHaveBeenCalledTimes(1);
});

test('a window that was closed meanwhile passes nothing on', async () => {
  await forward();
  await fireEvent.press(screen.getByLabelText('关闭'));
  await pass(1000);
  expect(saveToAlbum).not.toHaveBeenCalled();
  expect(currentToast.get()).toBeNull();
});
