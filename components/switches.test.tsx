/*
 * Checks when the two switches report a change. Fake timers drive the 300 ms slide of `SwitchBtn`,
 * so each test decides whether the knob is still on its way; `ToggleButton` has no slide and is
 * tested without waiting.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SwitchBtn, ToggleButton } from './switches';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const tap = () => fireEvent.press(screen.getByRole('switch'));
const wait = (time: number) => act(async () => jest.advanceTimersByTime(time));

test('a slide reports once, when it has ended, however often it was tapped', async () => {
  const onChange = jest.fn();
  await render(<SwitchBtn changeCheckedStatus={onChange} defaultStatus />);
  await tap();
  await wait(150);
  expect(onChange).not.toHaveBeenCalled();
  // The switch still counts as on, so this tap starts the slide to "off" anew: one `false` is
  // reported, not two.
  await tap();
  await wait(400);
  await tap();
  await wait(400);
  expect(onChange.mock.calls).toEqual([[false], [true]]);
});

test('a choice holds when its screen closes before the knob has arrived', async () => {
  const onChange = jest.fn();
  const { unmount } = await render(<SwitchBtn changeCheckedStatus={onChange} />);
  await tap();
  await unmount();
  // Time goes on after the unmount to show that the choice is not reported twice.
  await wait(400);
  expect(onChange.mock.calls).toEqual([[true]]);
});

test('a toggle keeps its own state', async () => {
  const onChange = jest.fn();
  await render(<ToggleButton changeCheckedStatus={onChange} />);
  await tap();
  await tap();
  expect(onChange.mock.calls).toEqual([[true], [false]]);
});
