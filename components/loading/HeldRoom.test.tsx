import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { dispatch, getState } from '../../core/store';
import { startAnew } from '../../models/testStore';
import { Dialog } from '../dialogs/Dialog';
import { Label } from '../Label';
import { PressArea } from '../PressArea';
import { TestPage } from '../testPage';
import { size } from '../theme';
import { HeldRoom, HeldRooms } from './HeldRoom';
import type { Loaded } from './useLoaded';

type Told = Pick<Loaded<unknown>, 'state' | 'data'>;

const out: Told = { state: 'loading' };
const none: Told = { state: 'loaded', data: [] };
const lost: Told = { state: 'failed' };
const some = (): Told => ({ state: 'loaded', data: ['lesson'] });

const room = ({ state, data }: Told) => (
  <HeldRoom loaded={{ state, data }} name="lessons" usual={100}>
    {Array.isArray(data) && data.length > 0 && <Label>lesson</Label>}
  </HeldRoom>
);
const drawn = () => screen.toJSON() as unknown as { props: { style?: object } } | null;
const height = () => StyleSheet.flatten(drawn()?.props.style as { height?: number })?.height;
const lay = (high: number) => fireEvent(screen.getByTestId('foot'), 'layout', { nativeEvent: { layout: { y: high } } });

const choose = (majorId: number) =>
  dispatch({
    type: 'app/updateState',
    payload: { currentMajor: { ...getState().app.currentMajor, majorId, subjectId: 1 } },
  });
function open(majorId: number) {
  choose(majorId);
  return render(room(out), { wrapper: TestPage });
}

beforeEach(startAnew);
afterEach(() => jest.useRealTimers());

test('a block keeps the room that it last had for this student and major, and none where nothing comes', async () => {
  const first = await open(3);
  const usual = height();
  expect(usual).toBeGreaterThan(0);
  await first.rerender(room(lost));
  expect(drawn()).toBeNull();
  // Asked for again, it opens no gap.
  await first.rerender(room(out));
  expect(drawn()).toBeNull();
  await first.unmount();

  const second = await open(3);
  expect(height()).toBe(usual);
  const told = some();
  await second.rerender(room(told));
  await lay(240);
  // The student has opened something there.
  await lay(400);
  await second.rerender(room(out));
  await act(async () => choose(9));
  expect(height()).toBe(usual);
  await second.rerender(room(none));
  await second.unmount();

  const third = await open(3);
  expect(height()).toBe(240);
  await third.unmount();
  await open(9);
  expect(drawn()).toBeNull();
});

test('a tap counts for nothing just after an answer has moved what it lands on', async () => {
  jest.useFakeTimers({ doNotFake: ['setTimeout', 'setImmediate', 'queueMicrotask', 'nextTick'] });
  const taps: string[] = [];
  const button = (name: string) => (
    <PressArea onPress={() => taps.push(name)}>
      <Label>{name}</Label>
    </PressArea>
  );
  const page = (told: Told) => (
    <>
      <HeldRooms>
        {room(told)}
        {button('below')}
        <Dialog>{button('window')}</Dialog>
      </HeldRooms>
      {button('bar')}
    </>
  );
  const tapAll = async () => {
    taps.length = 0;
    const event = (pageY: number) => ({ nativeEvent: { pageX: 90, pageY } });
    for (const [place, name] of ['below', 'window', 'bar'].entries())
      await fireEvent.press(screen.getByText(name), event(100 + 100 * place));
    return taps.join();
  };
  const pass = (time: number) => jest.advanceTimersByTime(time);
  choose(3);
  await render(page(out), { wrapper: TestPage });
  const usual = size(100);
  const answer = async (high: number) => {
    await screen.rerender(page(some()));
    await lay(high);
  };
  pass(100);
  await answer(usual + 80);
  expect(await tapAll()).toBe('below,window,bar');
  pass(1500);
  await answer(usual + 81);
  expect(await tapAll()).toBe('below,window,bar');
  pass(1500);
  await answer(usual);
  expect(await tapAll()).toBe('window,bar');
  pass(400);
  expect(await tapAll()).toBe('below,window,bar');
});
