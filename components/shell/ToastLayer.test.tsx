import { act, render, screen } from '@testing-library/react-native';
import { Dimensions, StyleSheet } from 'react-native';
import { showToast } from '../../core/messages';
import { hideToast } from '../../core/messages/toast';
import { ToastLayer } from './ToastLayer';

afterEach(hideToast);

test('a message is seen on a phone that lies on its side', async () => {
  await render(<ToastLayer />);
  await act(async () => showToast({ msg: '领取成功！', duration: 60_000 }));
  await act(async () => Dimensions.set({ window: { width: 915, height: 412, scale: 2, fontScale: 1 } }));
  const { top } = StyleSheet.flatten(screen.getByRole('alert').parent?.props.style);
  expect(top).toBe(206);
});
