/*
 * Follows a guide through its life with real steps and stored marks: opened, finished, kept shut
 * on the next visit, and opened again on request. A second test makes the picture fail and checks
 * that the stored marks stay as they were. The picture's size is mocked, since a guide waits for
 * it before it opens.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { currentToast } from '../../core/messages/toast';
import { local } from '../../core/storage';
import { pictureSize } from '../../platform/pictureSize';
import { GuidePage } from './GuidePage';

jest.mock('../../platform/pictureSize', () => ({ pictureSize: jest.fn(async () => ({ width: 750, height: 1294 })) }));

/**
 * The guide reads its mark from the same storage when it mounts. Awaiting another read inside
 * `act` gives that one time to finish and its state time to be drawn.
 */
const settle = () => act(async () => void (await local.get('settled')));

test('a guide is stepped through once; the user may ask for it again', async () => {
  const ended = jest.fn();
  const { unmount } = await render(<GuidePage onClose={ended} pageId={4} />);
  await settle();
  await fireEvent.press(screen.getByLabelText('下一步'));
  // This guide has two pictures, so one step reaches the last page, where skipping gives way to
  // finishing.
  expect(screen.queryByText('跳过')).toBeNull();
  await fireEvent.press(screen.getByText('我已知晓'));
  expect(ended).toHaveBeenCalledTimes(1);
  expect(JSON.parse((await local.get('ShoppingMall1')) ?? '')).toEqual({ pageName: 'ShoppingMall1' });
  expect(screen.queryByText('我已知晓')).toBeNull();
  await unmount();

  await render(<GuidePage pageId={4} />);
  await settle();
  expect(screen.queryByText('跳过')).toBeNull();
  await screen.rerender(<GuidePage isFromUser pageId={4} />);
  expect(screen.getByText('跳过')).toBeTruthy();
  // `isShow` hides the guide even when the user has asked for it.
  await screen.rerender(<GuidePage isFromUser isShow pageId={4} />);
  expect(screen.queryByText('跳过')).toBeNull();
});

test('without its picture no guide opens, nor counts as seen; who has asked for it is told', async () => {
  jest.mocked(pictureSize).mockRejectedValue(new Error('404'));
  await render(<GuidePage pageId={6} />);
  await settle();
  expect(screen.queryByText('跳过')).toBeNull();
  await screen.unmount();

  const closed = jest.fn();
  // Stored beforehand, as a guide on request removes its mark once it opens; here it never opens,
  // so the mark must survive.
  await local.set('TiKuIndex1', { pageName: 'TiKuIndex1' });
  await render(<GuidePage closeGuide={closed} isFromUser pageId={2} />);
  await settle();
  expect(screen.queryByText('跳过')).toBeNull();
  expect(currentToast.get()?.msg).toBe('加载失败了，请稍候重试!');
  expect(closed).toHaveBeenCalledTimes(1);
  // The reminders of a course's end need it.
  expect(await local.get('TiKuIndex1')).toBeTruthy();
});
