import { fireEvent, render, screen } from '@testing-library/react-native';
import { AnswerInput } from './AnswerInput';

test('a text is counted with all that was typed, and never cut', async () => {
  const onChangeText = jest.fn();
  await render(<AnswerInput inputTitle="问题" maxLength={4} onChangeText={onChangeText} />);
  await fireEvent.changeText(screen.getByLabelText('问题'), ' 好😀 ');
  expect(onChangeText).toHaveBeenLastCalledWith({ value: '好😀', length: 5 });
  expect(screen.getByText('5')).toHaveStyle({ color: '#F6564D' });
});
