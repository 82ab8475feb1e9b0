import { fireEvent, render, screen } from '@testing-library/react-native';
import { IconFont } from './IconFont';

test('an icon without a colour takes that of its style, and a tap on it is heard', async () => {
  const onPress = jest.fn();
  await render(<IconFont name="zhengque1" size={16} style={{ color: '#00CC99', margin: 4 }} onPress={onPress} />);
  const icon = screen.getByText('\ue94a');

  expect(icon).toHaveStyle({ color: '#00CC99', fontSize: 16, fontFamily: 'icomoon', margin: 4 });
  await fireEvent.press(icon);
  expect(onPress).toHaveBeenCalledTimes(1);
});
