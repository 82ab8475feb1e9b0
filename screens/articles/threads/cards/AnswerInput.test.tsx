import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AnswerInput, type Written } from './AnswerInput';

const onChangeText = jest.fn();

function Form() {
  const [text, setText] = useState('');
  const hear = (written: Written) => {
    onChangeText(written);
    setText(written.text);
  };
  return <AnswerInput inputTitle="问题" maxLength={4} onChangeText={hear} text={text} />;
}

test('a text is counted with all that was typed, and never cut', async () => {
  await render(<Form />);
  await fireEvent.changeText(screen.getByLabelText('问题'), ' 好😀 ');
  expect(onChangeText).toHaveBeenLastCalledWith({ text: ' 好😀 ', value: '好😀', length: 5 });
  expect(screen.getByText('5')).toHaveStyle({ color: '#F6564D' });
});
