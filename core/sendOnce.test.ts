import { sendOnce } from './sendOnce';

test('the same again is the one on its way; what differs goes out behind it, even if that fails', async () => {
  const sent: string[] = [];
  const ends: ((failure: Error) => void)[] = [];
  const ask = (title: string) =>
    sendOnce('invoice T1', { title }, () => {
      sent.push(title);
      return new Promise<string>((_, reject) => ends.push(reject));
    }).catch(() => `${title} failed`);
  const replies = [ask('林'), ask('林'), ask('王')];
  expect(sent).toEqual(['林']);
  ends[0]?.(new Error('lost'));
  expect(await Promise.all(replies.slice(0, 2))).toEqual(['林 failed', '林 failed']);
  expect(sent).toEqual(['林', '王']);
  ends[1]?.(new Error('lost'));
  await replies[2];
  void ask('王');
  expect(sent).toEqual(['林', '王', '王']);
});

test('what hangs for more than a minute can be sent again', () => {
  jest.useFakeTimers();
  const send = jest.fn(() => new Promise<void>(() => {}));
  const ask = () => void sendOnce('goods 605', {}, send);
  ask();
  jest.advanceTimersByTime(59_000);
  ask();
  expect(send).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(2000);
  ask();
  ask();
  expect(send).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});
