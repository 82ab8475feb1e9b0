/*
 * Runs a timed test from its clock to the report with the footer, the dialogs and the store in
 * place, while `send` and `openReport` are mocks. The tests press buttons by their labels and move
 * a fake clock; the shared `answering` lets them change an answer or a photo from outside the
 * drawing. What `send` replies decides whether the hand-in is taken, refused or kept waiting, so a
 * test sets that reply before the press that needs it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { currentToast } from '../../../core/messages/toast';
import { appStore, getState } from '../../../core/store';
import { laterReply, startAnew } from '../../../models/testStore';
import { TestFooter } from '../footer/QuestionTestFooter';
import { flattenSet } from '../rules';
import { item } from '../rules/fixture';
import type { Answering } from './createAnswering';
import { HandInDialogs } from './HandInDialogs';
import { useAnswering } from './useAnswering';
import { useTimedTest } from './useTimedTest';

const send = jest.fn();
const openReport = jest.fn();
let answering: Answering;

function Test({ minutes = 1, test_ans = 'A', opensWhenEmpty = false }) {
  answering = useAnswering({ setupType: 2, nextDelay: 500, kindFrom: 'group' });
  const set = { testset: [{ testtype: '1', testlib: [item({ test_ans })] }] };
  // The set is built anew on each drawing, so it is loaded only while the list holds none;
  // otherwise a redraw would undo what a test has changed.
  if (!answering.list.held.get().set) answering.list.load(set, flattenSet(set.testset));
  const timed = useTimedTest(answering, { send, openReport, opensWhenEmpty });
  return (
    <>
      <TestFooter
        isNight={false}
        isPaused={timed.isPaused}
        minutes={minutes}
        onCalculator={() => {}}
        onCard={timed.leave}
        onHandIn={timed.ask}
      />
      <HandInDialogs {...timed} />
    </>
  );
}

const open = (props?: Parameters<typeof Test>[0]) =>
  render(
    <Provider store={appStore.getStore()}>
      <Test {...props} />
    </Provider>,
  );
/**
 * The async form lets promises settle between the timers, and `act` applies the state that they
 * set.
 */
const pass = (seconds: number) => act(async () => jest.advanceTimersByTimeAsync(seconds * 1000));
const isAsked = () => screen.queryByText('交卷提醒') !== null;

beforeEach(() => {
  jest.useFakeTimers();
  startAnew();
  jest.resetAllMocks();
});
afterEach(() => jest.useRealTimers());

test('the clock stands still while the student is asked, and says how much time was used', async () => {
  await open();
  await pass(1);
  // The display is one tick behind: 60 seconds after the first tick, and 50 after the eleventh,
  // below.
  screen.getByText('00:01:00');
  await pass(9);
  await fireEvent.press(screen.getByText('交卷'));
  await pass(30);
  // Ten of the 60 seconds were gone when he was asked; the 30 that pass behind the question take
  // nothing.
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
  // The flag lives in the store and outlasts the screen; left at false, it would still ask for a
  // hand-in.
  expect(getState().tiku.testTime).toBe(true);
});

test('a test without a limit counts up', async () => {
  await open({ minutes: 0 });
  await pass(3700);
  // After 3700 ticks the display stands at 3699 seconds: 3600 + 60 + 39.
  screen.getByText('01:01:39');
  expect(isAsked()).toBe(false);
});

const handIn = async () => {
  await fireEvent.press(screen.getByText('交卷'));
  await fireEvent.press(screen.getByText('立即交卷'));
};

test('a hand-in that was refused can be tried again or given up', async () => {
  await open();
  send.mockResolvedValue({ ret: 500, msg: '系统繁忙' });
  await handIn();
  expect(currentToast.get()?.msg).toBe('试卷提交失败系统繁忙');
  // The refusal sets `testTime` to true again, which closes the question and leaves him at his
  // answers.
  expect(isAsked()).toBe(false);
  await fireEvent.press(screen.getByText('答题卡'));
  screen.getByText(/现在离开将丢失本次作答/);
  await fireEvent.press(screen.getByText('再次交卷'));
  send.mockResolvedValue({ ret: 200 });
  await fireEvent.press(screen.getByText('立即交卷'));
  expect(openReport).toHaveBeenCalledTimes(1);
});

test.each([true, false])(
  'without an answer, a refusal opens the report only where the test says so: %s',
  async (opensWhenEmpty) => {
    await open({ test_ans: '', opensWhenEmpty });
    // A reply with a `ret`, even 500, counts as taken when no question is answered and
    // `opensWhenEmpty` is set; otherwise it is a refusal.
    send.mockResolvedValue({ ret: 500 });
    await handIn();
    expect(openReport).toHaveBeenCalledTimes(opensWhenEmpty ? 1 : 0);
  },
);

/** A test in the queue, as long as the school doesn't answer. */
function keep(tried: Promise<unknown> = Promise.resolve()) {
  const late = laterReply<object>();
  const test = { tried, rest: jest.fn(async () => true), goOn: jest.fn() };
  // Holds for one call only, so a second hand-in gets the reply that the test sets later. `onWait`
  // runs before the reply, as the hook expects.
  send.mockImplementationOnce((_set, _questions, onWait) => {
    onWait(test);
    return late.reply;
  });
  return { ...test, answer: late.answer };
}

test('a student whose answers do not get through hears that they wait, and sees the report once they have', async () => {
  const { answer } = keep();
  await open();
  await handIn();
  // `testTime` is still false here; the question is hidden because `onWait` has put the leaving
  // dialog in its place.
  expect(isAsked()).toBe(false);
  screen.getByText(/试卷已保存在手机上/);
  await act(async () => answer({ ret: 200 }));
  expect(openReport).toHaveBeenCalled();
});

test('while the school may be taking the test in, he can only leave', async () => {
  const later = laterReply<undefined>();
  // As long as `tried` is open the step stays at 'sending', so `canGoBack` is false; once it
  // settles, the step becomes 'waiting' and the ways back appear.
  keep(later.reply);
  await open();
  await handIn();
  screen.getByText('直接离开');
  expect([screen.queryByText('再次交卷'), screen.queryByLabelText('关闭')]).toEqual([null, null]);
  await act(async () => later.answer(undefined));
  screen.getByText('再次交卷');
  screen.getByLabelText('关闭');
});

test.each([true, false])(
  'back at his answers the test rests, and on leaving goes on its way; changed: %s',
  async (isChanged) => {
    const { rest, goOn } = keep();
    const { unmount } = await open();
    await handIn();
    expect(rest).not.toHaveBeenCalled();
    await fireEvent.press(screen.getByLabelText('关闭'));
    expect(rest).toHaveBeenCalled();
    expect(screen.queryByText(/试卷已保存在手机上/)).toBeNull();
    // A change gives the list another array of questions, and by that the hook knows on leaving
    // that the kept answers are out of date.
    if (isChanged) await act(async () => void answering.list.change(0, { test_ans: 'B' }));
    send.mockResolvedValue({ ret: 200 });
    await unmount();
    // Leaving isn't awaited by the unmount, so its promises get a turn before the calls are
    // counted.
    await act(async () => {});
    // Changed, the answers are sent a second time and the old test never goes on; unchanged, the
    // one already sent goes on.
    expect([send.mock.calls.length, goOn.mock.calls.length]).toEqual(isChanged ? [2, 0] : [1, 1]);
    if (isChanged) expect(send.mock.lastCall?.[1]).toMatchObject([{ test_ans: 'B' }]);
  },
);

test('a photo on its way holds the hand-in back; one that is lost, or a second thought, leads back to the answers', async () => {
  await open();
  const upload = (state?: 'running' | 'failed') => act(async () => void answering.list.change(0, { upload: state }));
  await upload('running');
  await handIn();
  // The hand-in was waiting for this photo; its failure ends the wait without a call of `send`.
  await upload('failed');
  expect(isAsked()).toBe(false);

  await upload('running');
  await handIn();
  // He goes back while the photo is still on its way, so its arrival finds `testTime` true and
  // nothing is sent.
  await fireEvent.press(screen.getByText('再检查一下'));
  await upload();
  expect(send).not.toHaveBeenCalled();

  send.mockResolvedValue({ ret: 200 });
  await upload('running');
  await handIn();
  expect(send).not.toHaveBeenCalled();
  await upload();
  expect(openReport).toHaveBeenCalledTimes(1);
});
