import { fireEvent, render, screen } from '@testing-library/react-native';
import { dispatch, getState } from '../../core/store';
import { startAnew } from '../../models/testStore';
import { Label } from '../Label';
import { TestPage } from '../testPage';
import { HeldRoom } from './HeldRoom';
import type { Loaded } from './useLoaded';

type Told = Pick<Loaded<unknown>, 'state' | 'data'>;

const out: Told = { state: 'loading' };
const none: Told = { state: 'loaded', data: [] };
const lost: Told = { state: 'failed' };
const some: Told = { state: 'loaded', data: ['lesson'] };

const room = ({ state, data }: Told) => (
  <HeldRoom loaded={{ state, data }} name="lessons" usual={100}>
    {Array.isArray(data) && data.length > 0 && <Label>lesson</Label>}
  </HeldRoom>
);
const height = () => (screen.toJSON() as { props: { style?: { height?: number } } } | null)?.props.style?.height;

beforeEach(startAnew);

test('a block keeps the room that it last had for this student and major, and none where nothing comes', async () => {
  const open = async (majorId: number) => {
    const { currentMajor } = getState().app;
    dispatch({ type: 'app/updateState', payload: { currentMajor: { ...currentMajor, majorId } } });
    return render(room(out), { wrapper: TestPage });
  };
  const first = await open(3);
  const usual = height();
  expect(usual).toBeGreaterThan(0);
  await first.rerender(room(lost));
  expect(screen.toJSON()).toBeNull();
  // Asked for again, it opens no gap.
  await first.rerender(room(out));
  expect(screen.toJSON()).toBeNull();
  await first.rerender(room(some));
  await fireEvent(screen.getByText('lesson').parent as never, 'layout', { nativeEvent: { layout: { height: 240 } } });
  await first.unmount();

  const second = await open(3);
  expect(height()).toBe(240);
  await second.rerender(room(none));
  expect(screen.toJSON()).toBeNull();
  await second.unmount();

  await open(3);
  expect(screen.toJSON()).toBeNull();
  await screen.unmount();
  await open(9);
  expect(height()).toBe(usual);
});
