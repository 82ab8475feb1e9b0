import { act, renderHook } from '@testing-library/react-native';
import type { Loaded } from '../../../components/loading/useLoaded';
import { TestPage } from '../../../components/testPage';
import { back, navigate, registerRoutes, reset } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import { route, settled, startAnew } from '../../../models/testStore';
import type { Lesson, StageLessons } from '../../../services/lessons';
import { useSignInGate } from './useSignInGate';

registerRoutes(['phoneLogin']);

const lesson = { type: 1, id: 5101 } as Lesson;
const list: StageLessons = { coursedetails: [lesson] };
const loading: Loaded<StageLessons> = { state: 'loading', reload: () => {} };
const loaded: Loaded<StageLessons> = { ...loading, state: 'loaded', data: list };

const asVisitor = () => dispatch({ type: 'app/updateState', payload: { user: { id: 1, is_visitor: 1 } } });
const asStudent = () => dispatch({ type: 'app/updateState', payload: { user: { id: 7 } } });
const goTo = (name: 'UserInfo' | 'Detail') => dispatch(navigate(name));

const onReady = jest.fn();
/** A visitor on the list's page who has tapped a lesson and been sent to the sign-in. */
async function sendToSignIn() {
  const { result, rerender } = await renderHook((lessons: Loaded<StageLessons>) => useSignInGate(lessons, onReady), {
    initialProps: loaded,
    wrapper: TestPage,
  });
  await act(async () => expect(result.current(lesson)).toBe(false));
  await act(settled);
  expect(route().name).toBe('phoneLogin');
  return rerender;
}

beforeEach(() => {
  onReady.mockClear();
  startAnew();
  asVisitor();
  dispatch(reset('HomeNavigator'));
  goTo('UserInfo');
});

test('the lesson that a visitor tapped starts after the sign-in, once, as soon as their own list has come', async () => {
  const rerender = await sendToSignIn();
  await act(async () => asStudent());
  await rerender(loading);
  await act(async () => dispatch(back()));
  expect(onReady).not.toHaveBeenCalled();
  await rerender(loaded);
  expect(onReady).toHaveBeenCalledWith(lesson, list);

  await act(async () => goTo('Detail'));
  await act(async () => dispatch(back()));
  expect(onReady).toHaveBeenCalledTimes(1);
});

test('whoever returns without having signed in no longer wants it, whenever they sign in later', async () => {
  await sendToSignIn();
  await act(async () => dispatch(back()));
  await act(async () => goTo('Detail'));
  await act(async () => asStudent());
  await act(async () => dispatch(back()));
  expect(onReady).not.toHaveBeenCalled();
});

test('whoever goes elsewhere while their list is being loaded no longer wants it', async () => {
  const rerender = await sendToSignIn();
  await act(async () => asStudent());
  await rerender(loading);
  await act(async () => dispatch(back()));
  await act(async () => goTo('Detail'));
  await rerender(loaded);
  await act(async () => dispatch(back()));
  expect(onReady).not.toHaveBeenCalled();
});
