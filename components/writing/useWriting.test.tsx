import { act, renderHook } from '@testing-library/react-native';
import { modelHide } from '../../core/messages';
import { currentOverlay } from '../../core/messages/overlay';
import { currentToast, hideToast } from '../../core/messages/toast';
import { dispatch } from '../../core/store';
import { laterReply, startAnew } from '../../models/testStore';
import { TestPage } from '../testPage';
import { PageWriter } from './PageWriter';
import { useWriting } from './useWriting';
import { tellUnanswered } from './writings';

const signIn = (id: number) =>
  dispatch({ type: 'app/updateState', payload: { user: { id }, access_token: `a${id}`, refresh_token: `r${id}` } });

beforeEach(startAnew);
afterEach(hideToast);

test('what is on its way when another student signs in neither goes out in his name nor is shown to him', async () => {
  signIn(5);
  const { result } = await renderHook(() => useWriting('question'), {
    wrapper: ({ children }) => (
      <TestPage>
        <PageWriter>{children}</PageWriter>
      </TestPage>
    ),
  });
  const pictures = laterReply<string>();
  const ask = jest.fn(async () => ({ ret: 200 }));
  let isTaken: Promise<boolean> | undefined;
  await act(async () => {
    isTaken = result.current.send(ask, { text: '杠杆系数怎么记？', upload: () => pictures.reply });
  });
  await act(async () => signIn(3));
  await act(async () => pictures.answer('desk.png'));
  expect(await isTaken).toBe(false);
  expect(ask).not.toHaveBeenCalled();
  expect(currentToast.get()).toBeNull();

  // What he writes there himself is his own.
  await act(async () => void (await result.current.send(ask)));
  expect(ask).toHaveBeenCalledTimes(1);
});

test('whoever has lost two answers reads of both', async () => {
  const said = () => JSON.stringify(currentOverlay.get()?.element);
  for (const text of ['第一', '第二', '第三']) tellUnanswered('question', text);
  for (const text of ['第一', '第二', '第三']) {
    expect(said()).toContain(`提问“${text}”可能已经提交`);
    await act(async () => modelHide());
  }
  expect(currentOverlay.get()).toBeNull();
});
