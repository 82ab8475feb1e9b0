/*
 * Walks one pop-up through its life: tapped above and below, then opened without its picture, then
 * with it again. The picture's size is mocked, so the test decides whether there is a window. The
 * three callbacks are shared and not cleared, so each expected count builds on the one before.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { pictureSize } from '../../platform/pictureSize';
import { TestPage } from '../testPage';
import { PicturePopup } from './PicturePopup';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0, bottom: 0 }) }));
jest.mock('../../platform/pictureSize', () => ({ pictureSize: jest.fn(async () => ({ width: 600, height: 800 })) }));
jest.spyOn(console, 'log').mockImplementation(() => {});

const told = { onClose: jest.fn(), onLeadOn: jest.fn(), onMissing: jest.fn() };
const popup = (picture: string, visible = true) => (
  <TestPage>
    <PicturePopup picture={picture} visible={visible} {...told} />
  </TestPage>
);
const open = (picture: string) => render(popup(picture));
/**
 * In the order of the keys in `told`: closed, led on, missing. [1, 1, 0] means one tap on each
 * part and no lost picture.
 */
const calls = () => Object.values(told).map((call) => call.mock.calls.length);

test('a pop-up is closed by its upper part and leads on from the rest; without its picture there is no window', async () => {
  await open('camp.png');
  await fireEvent.press(await screen.findByLabelText('关闭'));
  expect(calls()).toEqual([1, 0, 0]);
  await fireEvent.press(screen.getByLabelText('查看详情'));
  expect(calls()).toEqual([1, 1, 0]);

  // The refusal holds for each later request, until a size is set again further down.
  jest.mocked(pictureSize).mockRejectedValue(new Error('404'));
  await screen.unmount();
  await open('gone.png');
  await waitFor(() => expect(calls()).toEqual([1, 1, 1]));
  expect(screen.toJSON()).toBeNull();
  // Opened once more by hand, it doesn't leave its page without the button that does so.
  await screen.rerender(popup('gone.png', false));
  // Hiding and showing changes `visible`, which runs the effect again: the missing count goes from
  // 1 to 2.
  await screen.rerender(popup('gone.png'));
  await waitFor(() => expect(calls()).toEqual([1, 1, 2]));
  // Then it has its picture again.
  jest.mocked(pictureSize).mockResolvedValue({ width: 600, height: 800 });
  await screen.rerender(popup('gone.png', false));
  await screen.rerender(popup('gone.png'));
  await screen.findByLabelText('查看详情');
  expect(calls()).toEqual([1, 1, 2]);
});
