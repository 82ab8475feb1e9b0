import { act, renderHook } from '@testing-library/react-native';
import { picturesOf } from '../../../components/PictureTiles';
import { TestPage } from '../../../components/testPage';
import { currentToast, hideToast } from '../../../core/messages/toast';
import { navigate, registerRoutes } from '../../../core/navigation';
import type { Reply } from '../../../core/requests/types';
import { dispatch } from '../../../core/store';
import { laterReply, startAnew } from '../../../models/testStore';
import { getSubjectByMajor } from '../../../services/majors';
import type { Major } from '../../../services/records';
import type { AnswerItem } from '../../../services/threads';
import { holdsEmoji } from './emoji';
import { sortQuestions, splitThread } from './threads';
import { useAskingForm } from './useAskingForm';
import { useMajorChoice } from './useMajorChoice';

jest.mock('../../../services/majors');
registerRoutes(['QuestionAnswering']);

test.each(['好😀', '1️⃣', '#⃣', '☀️', '①', 'a≥b', '©', '〰'])('%s holds an emoji', (text) =>
  expect(holdsEmoji(text)).toBe(true),
);
test.each(['为什么、怎么办。', '税率13%，第2题#', '“借”＞“贷”（×）', '𠮷', ''])('%s holds none', (text) =>
  expect(holdsEmoji(text)).toBe(false),
);

test('answered questions come unread first; pictures and follow-ups may be missing', () => {
  const questions: AnswerItem[] = [
    { id: 1, global_status: '1', read_status: '1' },
    { id: 2, global_status: 0, read_status: 0 },
    { id: 3, global_status: '1', read_status: '0' },
  ];
  const { replied, unresolved, hasUnread } = sortQuestions(questions);
  expect([replied.map(({ id }) => id), unresolved.map(({ id }) => id), hasUnread]).toEqual([[3, 1], [2], true]);
  expect([null, '', 'a,b'].map(picturesOf)).toEqual([[], [], ['a', 'b']]);
  const [further, asked] = [
    { id: 5, parent_id: 4 },
    { id: 4, parent_id: null },
  ];
  expect(splitThread([further, asked])).toEqual({ question: asked, followUps: [further] });
  expect(splitThread([])).toEqual({ question: undefined, followUps: [] });
});

test('the page begins with the current major as soon as there is one, and the newest choice holds', async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  startAnew();
  const replies = new Map<unknown, ReturnType<typeof laterReply<Reply<Major>>>>();
  jest.mocked(getSubjectByMajor).mockImplementation(({ major_id }) => {
    const reply = laterReply<Reply<Major>>();
    replies.set(major_id, reply);
    return reply.reply;
  });
  const answer = (id: number, reply: Reply<Major> = { ret: 200, data: { id, subjects: [] } as never }) =>
    act(async () => replies.get(id)?.answer(reply));
  const { result } = await renderHook(() => useMajorChoice(), { wrapper: TestPage });
  const choose = (id: number) => act(async () => result.current.chooser?.props.getSubjectCallBack(id, 0, 'all'));
  expect(result.current.loaded.state).toBe('loading');
  expect(getSubjectByMajor).not.toHaveBeenCalled();

  await act(async () => {
    dispatch({ type: 'app/updateState', payload: { currentMajor: { majorId: 3 } as never } });
  });
  await answer(3);
  await act(async () => result.current.choose());
  await choose(4);
  await choose(5);
  await answer(5);
  await answer(4);
  expect(result.current.held?.major.id).toBe(5);
  expect(result.current.chooser?.props.isMajorModal).toBe(false);

  await act(async () => result.current.choose());
  await choose(6);
  await answer(6, { ret: 200 });
  expect(currentToast.get()?.msg).toBe('获取专业数据失败');
  expect(result.current.held?.major.id).toBe(5);
  expect(result.current.chooser?.props.isMajorModal).toBe(true);
  hideToast();
});

test.each([
  ['corrected', ['为什么选B？', "为什么选B？bu'ying'gai'xuan'C", '为什么选B？不应该选C', '为什么选'], 5],
  ['emptied', ['', '教材'], null],
  ['replaced in one go', ['老师，教材里没有这一章吗？'], null],
])('an unsent question about an exam question that is %s in the list', async (_, texts, testQid) => {
  startAnew();
  dispatch({ type: 'app/updateState', payload: { user: { id: 7 } } });
  const ask = async (about: number | null) => {
    dispatch(navigate('QuestionAnswering', { pageType: 'answerList', parentId: null, testQid: about }));
    return renderHook(useAskingForm, { wrapper: TestPage });
  };
  const first = await ask(5);
  await act(async () => first.result.current.writeText('老师，为什么选B？'));
  await act(async () => void (await first.result.current.send(async () => ({ ret: 0 }), { onFailure: null })));
  await first.unmount();

  const { result } = await ask(null);
  expect(result.current.form).toMatchObject({ text: '老师，为什么选B？', testQid: 5 });
  for (const text of texts) await act(async () => result.current.writeText(text));
  expect(result.current.form.testQid).toBe(testQid);
  await act(async () => result.current.clear());
});
