import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { announce } from '../../../platform/announce';
import { Calculator } from './Calculator';

jest.mock('../../../platform/announce', () => ({ announce: jest.fn() }));

type Press = (key: ReturnType<typeof screen.getByRole>) => Promise<unknown>;

test.each<[string, Press]>([
  ['a finger', (key) => userEvent.press(key)],
  // It clicks without a touch.
  ['a screen reader', (key) => fireEvent(key, 'click')],
])('each key counts once for %s', async (_, press) => {
  await render(<Calculator />);
  for (const name of ['7', '+', '(', '2', ')', '9']) await press(screen.getByRole('button', { name }));
  await press(screen.getByRole('button', { name: '删除' }));
  screen.getByLabelText('算式 7+(2)');
});

test('each "=" says the result once, also that it is wrong', async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  await render(<Calculator showLiveResult />);
  const said = async (keys: string[]) => {
    jest.mocked(announce).mockClear();
    for (const name of keys) await userEvent.press(screen.getByRole('button', { name }));
    return jest.mocked(announce).mock.calls.flat();
  };
  expect(await said(['7', '+', '2', '='])).toEqual(['结果 9']);
  expect(await said(['='])).toEqual(['结果 9']);
  expect(await said(['+', '='])).toEqual(['结果 错误']);
  screen.getByLabelText('结果 错误');
});
