import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { back, navigate, registerRoutes } from '../core/navigation';
import { dispatch } from '../core/store';
import { route, startAnew } from '../models/testStore';
import { PressArea } from './PressArea';
import { TestPage } from './testPage';

const at = { nativeEvent: { pageX: 20, pageY: 40 } };
const tap = async (name: string) => fireEvent.press(screen.getByRole('button', { name }), at);

test('a double tap leads one page on, whatever lies under the finger there', async () => {
  startAnew();
  registerRoutes(['UserInfo', 'Detail']);
  const draw = (name: string, lead: () => unknown) =>
    render(<PressArea accessibilityLabel={name} onPress={lead} />, { wrapper: TestPage });

  const now = jest.spyOn(performance, 'now').mockReturnValue(1_000_000);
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

function BarOverLesson({ open }: { open: () => void }) {
  const [hasBar, setBar] = useState(true);
  return (
    <>
      <PressArea accessibilityLabel="lesson" onPress={open} />
      {hasBar && <PressArea accessibilityLabel="close" onPress={() => setBar(false)} />}
    </>
  );
}

test('a double tap that closes something does not open what lay under it', async () => {
  const open = jest.fn();
  const now = jest.spyOn(performance, 'now').mockReturnValue(2_000_000);
  await render(<BarOverLesson open={open} />, { wrapper: TestPage });
  await tap('close');
  await tap('lesson');
  expect(open).not.toHaveBeenCalled();
  now.mockReturnValue(2_001_000);
  await tap('lesson');
  expect(open).toHaveBeenCalledTimes(1);
});
