import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { type Password, PasswordEntry } from './Entry';

function Page({ start }: { start: Password }) {
  const [password, setPassword] = useState(start);
  return <PasswordEntry onChange={setPassword} value={password} />;
}

const field = () => screen.getByLabelText('请输入密码').props;
const pressEye = () => fireEvent.press(screen.getByRole('button'));
const type = (text: string) => fireEvent.changeText(screen.getByLabelText('请输入密码'), text);

test('the eye shows a password that was typed, and empties a field that holds any of a remembered one', async () => {
  await render(<Page start={{ text: 'abc123', remembered: 'abc123' }} />);
  await type('bc123x');
  expect(field()).toMatchObject({ value: 'bc123x', secureTextEntry: true });
  await pressEye();
  expect(field().value).toBe('');
  await type('abc');
  expect(field()).toMatchObject({ value: 'abc', secureTextEntry: false });
  await pressEye();
  expect(field()).toMatchObject({ value: 'abc', secureTextEntry: true });
});
