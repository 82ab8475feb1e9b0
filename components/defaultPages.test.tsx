/*
 * Checks when the empty page offers its button and what a press on it hands over.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { DefContents } from './defaultPages';

test('an empty page has a button only with both its name and what it does', async () => {
  const go = jest.fn();
  const { rerender } = await render(<DefContents btnName="去选课" goShoppingMall={null} msg={null} />);
  expect(screen.queryByText('去选课')).toBeNull();
  await rerender(<DefContents btnName={null} goShoppingMall={go} />);
  expect(screen.queryByRole('button')).toBeNull();
  await rerender(<DefContents btnName="去选课" goShoppingMall={go} />);
  await fireEvent.press(screen.getByText('去选课'));
  // Without arguments: the press event must not leak into the handler, which is why the button
  // wraps it.
  expect(go).toHaveBeenCalledWith();
});
