import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { local } from '../../core/storage';
import { pictureSize } from '../../platform/pictureSize';
import { GuidePage } from './GuidePage';

jest.mock('../../platform/pictureSize', () => ({ pictureSize: jest.fn(async () => ({ width: 750, height: 1294 })) }));

const settle = () => act(async () => void (await local.get('settled')));

test('a guide is stepped through once; the user may ask for it again', async () => {
  const ended = jest.fn();
  const { unmount } = await render(<GuidePage onClose={ended} pageId={4} />);
  await settle();
  await fireEvent.press(screen.getByLabelText('下一步'));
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
  await screen.rerender(<GuidePage isFromUser isShow pageId={4} />);
  expect(screen.queryByText('跳过')).toBeNull();
});

test('a guide that opens by itself waits for its picture; one that the user asks for opens without it', async () => {
  jest.mocked(pictureSize).mockRejectedValue(new Error('404'));
  await render(<GuidePage pageId={6} />);
  await settle();
  expect(screen.queryByText('跳过')).toBeNull();
  await screen.rerender(<GuidePage isFromUser pageId={6} />);
  expect(screen.getByText('跳过')).toBeTruthy();
});
