/*
 * Checks what happens when replies come late: a mark tapped twice, and answers that arrive after
 * the student has moved to another question. The thread services are mocked, and `later` holds
 * each request open until the test answers it by its place in the order of asking.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { Reply } from '../../../core/requests/types';
import { collectAnswer, getRecommendAnswer, type SharedAnswer } from '../../../services/threads';
import { TestAnaly } from '../analysis/TestAnaly';
import { drawQuestions, toast } from '../drawQuestions';
import { question } from '../rules/fixture';
import { TestAnswerListView } from './TestAnswerListView';

jest.mock('../../../services/threads');

const thread = (fields: Partial<SharedAnswer> = {}) => ({ id: 1, question_desc: '为什么？', collect: '0', ...fields });
const tapCollect = () => fireEvent.press(screen.getByLabelText('收藏'));

/** A server that answers each request when the test says so. */
function later<T>() {
  // Collects the resolver of each request, so place 0 is the first one asked. Replies can thus be
  // given in any order.
  const answers: ((reply: Reply<T>) => void)[] = [];
  const ask = () => new Promise<Reply<T>>((answer) => answers.push(answer));
  return { ask, answer: (place: number, reply: Reply<T>) => act(async () => answers[place]?.(reply)) };
}

beforeEach(() => {
  jest.resetAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

test('a second tap while the first is on its way counts nothing', async () => {
  const { ask, answer } = later<never>();
  jest.mocked(collectAnswer).mockImplementation(ask as never);
  // Built outside the draw callback so that every redraw passes the same array; a new one would
  // discard the mark.
  const answers = [thread({ collect_count: '98' })];
  await drawQuestions(() => <TestAnswerListView answers={answers} />, question());
  await tapCollect();
  await tapCollect();
  expect(collectAnswer).toHaveBeenCalledTimes(1);
  await answer(0, { ret: 200, data: 1 as never });
  screen.getByText('99');
  expect(toast()).toMatch('收藏成功');

  await tapCollect();
  expect(collectAnswer).toHaveBeenLastCalledWith({ qa_id: 1, user_id: 7, collect: 0 });
  // Taking the mark back is refused, so the count has to stay at 99 and not fall to 98.
  await answer(1, { ret: 500, msg: '稍后再试' });
  screen.getByText('99');
  expect(toast()).toBe('收藏操作失败msg---稍后再试');
});

test('answers belong to the question for which they were asked', async () => {
  const { ask, answer } = later<SharedAnswer[]>();
  jest.mocked(getRecommendAnswer).mockImplementation(ask as never);
  const { list } = await drawQuestions(
    (view) => <TestAnaly {...view} set={{}} setType="exam" />,
    question({ knoeledge_name: '存货' }),
    question({ knoeledge_name: '折旧' }),
  );
  await fireEvent.press(screen.getByText('答疑'));
  screen.getByText('正在加载，请稍后！');
  // Moves on while request 0 is still open. Its reply comes later and must not show under the
  // second question.
  await act(async () => list.show(1));
  screen.getByText('折旧');
  await fireEvent.press(screen.getByText('答疑'));
  await answer(0, { ret: 200, data: [thread()] });
  expect(screen.queryByText('为什么？')).toBeNull();
  await answer(1, { ret: 200, data: [] });
  screen.getByText('暂无答疑');
  // The first reply for this question was an empty list, and pressing again has to ask once more:
  // that is request 2.
  await fireEvent.press(screen.getByText('答疑'));
  await answer(2, { ret: 200, data: [thread()] });
  screen.getByText('为什么？');
});
