import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { Calculator } from './Calculator';

type Press = (key: ReturnType<typeof screen.getByRole>) => Promise<unknown>;

test.each<[string, Press]>([
  ['a finger', (key) => userEvent.press(key)],
  // It clicks without a touch.
  ['a screen reader', (key) => fireEvent(key, 'click')],
])('each key counts once for %s', async (_, press) => {
  await render(<Calculator />);
  for (const name of ['7', '+', '(', '2', ')', '9']) await press(screen.getByRole('button', { name }));
  await press(screen.getByRole('button', { name: '删除' }));
  expect(screen.getByLabelText('算式')).toHaveTextContent('7+(2)');
});
