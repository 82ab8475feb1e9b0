import { fireEvent, render, screen } from '@testing-library/react-native';
import { back, navigate, registerRoutes } from '../core/navigation';
import { dispatch } from '../core/store';
import { route, startAnew } from '../models/testStore';
import { PressArea } from './PressArea';
import { TestPage } from './testPage';

test('a double tap leads one page on, whatever lies under the finger there', async () => {
  startAnew();
  registerRoutes(['UserInfo', 'Detail']);
  const at = { nativeEvent: { pageX: 20, pageY: 40 } };
  const tap = async (name: string) => fireEvent.press(screen.getByRole('button', { name }), at);
  const draw = (name: string, lead: () => unknown) =>
    render(<PressArea accessibilityLabel={name} onPress={lead} />, { wrapper: TestPage });

  const now = jest.spyOn(Date, 'now').mockReturnValue(1_000_000);
  dispatch(navigate('UserInfo'));
  await draw('on', () => dispatch(navigate('Detail' as never)));
  await tap('on');
  await draw('back', () => dispatch(back()));
  await tap('back');
  expect(route().name).toBe('Detail');
  now.mockReturnValue(1_001_000);
  await tap('back');
  expect(route().name).toBe('UserInfo');
});
