/*
 * Drives the saving of pictures through the real store: a test puts a request into
 * `isSavingPictures`, presses the buttons, and reads the toast and the store afterwards. The album
 * is mocked, so each test decides how and when a save ends. The component is rendered anew before
 * each test, while the store is shared by all of them.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { currentToast, hideToast } from '../../core/messages/toast';
import { appStore, dispatch, getState, registerModel } from '../../core/store';
import * as album from '../../platform/album';
import * as links from '../../platform/links';
import * as sizes from '../../platform/pictureSize';
import { SavingPictures } from './SavingPictures';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0, bottom: 0 }) }));
jest.mock('../../platform/album', () => ({ saveToAlbum: jest.fn() }));
registerModel({ name: 'app', initialState: { isSavingPictures: null }, effects: {} } as never);
// Without a size the preview remains a placeholder; the buttons don't depend on it.
jest.spyOn(sizes, 'pictureSize').mockRejectedValue(new Error('no picture'));
// A successful save goes on to WeChat; this answer ends that step before a link is opened.
jest.spyOn(links, 'canOpenLink').mockResolvedValue(false);
jest.spyOn(console, 'log').mockImplementation(() => {});
const save = jest.mocked(album.saveToAlbum);

const ask = (inxImg: string) =>
  act(async () => dispatch({ type: 'app/updateState', payload: { isSavingPictures: { isState: true, inxImg } } }));

beforeEach(() =>
  render(
    <Provider store={appStore.getStore()}>
      <SavingPictures />
    </Provider>,
  ),
);
// Two rows below expect the same toast, so one left over could pass for the next one's.
afterEach(hideToast);

test.each([
  ['small.png,full.png', 'full.png', '保存成功', async () => {}],
  ['only.png', 'only.png', '保存成功', async () => {}],
  ['small.png,full.png', 'full.png', '保存失败', () => Promise.reject(new Error('refused'))],
])('of "%s" the picture %s is saved: %s', async (inxImg, address, toast, answer) => {
  save.mockImplementation(answer);
  await ask(inxImg);
  await fireEvent.press(screen.getByLabelText('保存图片'));
  expect(save).toHaveBeenLastCalledWith(address);
  expect(currentToast.get()?.msg).toBe(toast);
  expect(getState().app.isSavingPictures).toBeNull();
});

test('a request without a picture is cleared at once', async () => {
  await ask('');
  expect(getState().app.isSavingPictures).toBeNull();
  expect(screen.queryByLabelText('保存图片')).toBeNull();
});

test('a poster is left without saving it, and a slow save leaves the next one alone', async () => {
  // Keeps the promise's `done`, so the save stays pending until the test calls `finish`.
  let finish = () => {};
  save.mockReturnValue(new Promise((done) => (finish = done)));
  await ask('first.png');
  await fireEvent.press(screen.getByLabelText('保存图片'));
  expect(screen.getByText('正在保存...')).toBeTruthy();
  await fireEvent.press(screen.getByLabelText('关闭'));
  expect(getState().app.isSavingPictures).toBeNull();
  await ask('second.png');
  // The first save ends while the second request is in the store. It still shows its toast, but
  // must not clear a request that isn't its own.
  await act(async () => finish());
  expect(currentToast.get()?.msg).toBe('保存成功');
  expect(screen.getByLabelText('保存图片')).toBeTruthy();
});
