import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { currentToast } from '../../../core/messages/toast';
import { appStore, getState } from '../../../core/store';
import { startAnew } from '../../../models/testStore';
import { TestFooter } from '../footer/QuestionTestFooter';
import { flattenSet } from '../rules';
import { item } from '../rules/fixture';
import { HandInDialogs } from './HandInDialogs';
import { useAnswering } from './useAnswering';
import { useTimedTest } from './useTimedTest';

const set = { testset: [{ testtype: '1', testlib: [item()] }] };
const handIn = jest.fn<Promise<string | undefined>, []>();

function Test({ minutes = 1 }) {
  const answering = useAnswering({ setupType: 2, nextDelay: 500, kindFrom: 'group' });
  if (!answering.list.held.get().set) answering.list.load(set, flattenSet(set.testset));
  const timed = useTimedTest(answering, handIn);
  return (
    <>
      <TestFooter
        isNight={false}
        isPaused={timed.isAsking}
        minutes={minutes}
        onCalculator={() => {}}
        onCard={timed.leave}
        onHandIn={timed.ask}
      />
      <HandInDialogs {...timed} />
    </>
  );
}

const open = (minutes?: number) =>
  render(
    <Provider store={appStore.getStore()}>
      <Test minutes={minutes} />
    </Provider>,
  );
const pass = (seconds: number) => act(async () => jest.advanceTimersByTimeAsync(seconds * 1000));
const isAsked = () => screen.queryByText('交卷提醒') !== null;

beforeEach(() => {
  jest.useFakeTimers();
  startAnew();
  handIn.mockReset();
});
afterEach(() => jest.useRealTimers());

test('the clock stands still while the student is asked, and says how much time was used', async () => {
  await open();
  await pass(1);
  screen.getByText('00:01:00');
  await pass(9);
  await fireEvent.press(screen.getByText('交卷'));
  await pass(30);
  expect(getState().tiku.testTimeState).toEqual({ totalTime: 60, remainingTime: 50, takeTime: 10 });
  await fireEvent.press(screen.getByText('再检查一下'));
  await pass(1);
  screen.getByText('00:00:50');
  expect([isAsked(), getState().tiku.testTime]).toEqual([false, true]);
});

test('with the time used up, the question comes back a second after each refusal, and does not outlive the test', async () => {
  const { unmount } = await open();
  await pass(59);
  expect(isAsked()).toBe(false);
  await pass(1);
  expect(isAsked()).toBe(true);
  await fireEvent.press(screen.getByText('再检查一下'));
  expect(isAsked()).toBe(false);
  await pass(1);
  expect(isAsked()).toBe(true);
  await unmount();
  expect(getState().tiku.testTime).toBe(true);
});

test('a test without a limit counts up', async () => {
  await open(0);
  await pass(3700);
  screen.getByText('01:01:39');
  expect(isAsked()).toBe(false);
});

test('a hand-in that failed can be tried again or given up', async () => {
  await open();
  handIn.mockResolvedValueOnce('系统繁忙').mockRejectedValueOnce(new Error('网络连接失败,请检查网络'));
  for (const reason of ['系统繁忙', '网络连接失败,请检查网络']) {
    await fireEvent.press(screen.getByText('交卷'));
    await fireEvent.press(screen.getByText('立即交卷'));
    expect(currentToast.get()?.msg).toBe(`试卷提交失败${reason}`);
    expect(isAsked()).toBe(false);
  }
  await fireEvent.press(screen.getByText('答题卡'));
  screen.getByText('直接离开');
});
