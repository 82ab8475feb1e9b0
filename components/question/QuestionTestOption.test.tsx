import { act, fireEvent, screen } from '@testing-library/react-native';
import { dispatch, getState } from '../../core/store';
import { readHtml } from '../richText/blocks';
import { drawQuestions, toast } from './drawQuestions';
import { QuestionTestDesc } from './QuestionTestDesc';
import { QuestionTestOption } from './QuestionTestOption';
import { question } from './rules/fixture';

jest.mock('../richText/blocks', () => {
  const real = jest.requireActual('../richText/blocks');
  return { ...real, readHtml: jest.fn(real.readHtml) };
});

const choice = { test_op1: '甲', test_op2: '乙', test_op3: '丙', test_op4: '丁', test_op5: '', test_answer: 'AC' };
const tap = (text: string) => fireEvent.press(screen.getByText(text));
const chosen = () => screen.getAllByRole('checkbox', { checked: true }).length;

test('the first tap on an answered multiple choice begins anew, at each visit of the question', async () => {
  const onAnswered = jest.fn();
  const multiple = { ...choice, test_type: '2', test_ans: 'BD', test_result: '2' };
  const { list } = await drawQuestions(
    (view) => <QuestionTestOption {...view} onAnswered={onAnswered} />,
    question(multiple),
    question(multiple),
  );
  expect(screen.queryByText('E')).toBeNull();
  expect(chosen()).toBe(2);
  await tap('丙');
  expect(list.current()).toMatchObject({ test_ans: 'C', test_result: '2' });
  await tap('甲');
  expect(list.current()).toMatchObject({ test_ans: 'AC', test_result: '1' });
  expect(onAnswered.mock.calls).toEqual([['choice'], ['choice']]);

  await act(async () => list.show(1));
  await act(async () => list.show(0));
  await tap('乙');
  expect(list.current()?.test_ans).toBe('B');
});

test('no text is read again for a tap', async () => {
  await drawQuestions(
    (view) => (
      <>
        <QuestionTestDesc {...view} />
        <QuestionTestOption {...view} />
      </>
    ),
    question({ ...choice, test_title: '<p>正确的是</p>' }),
  );
  jest.mocked(readHtml).mockClear();
  await tap('丙');
  screen.getByRole('radio', { name: /丙/, checked: true });
  expect(readHtml).not.toHaveBeenCalled();
});

test('in review the right letters show and taps do nothing', async () => {
  const { list } = await drawQuestions(
    (view) => <QuestionTestOption {...view} review showsRight />,
    question({ ...choice, test_type: '4', test_ans: 'B' }),
  );
  expect(chosen()).toBe(2);
  await tap('丁');
  expect(list.current()?.test_ans).toBe('B');
});

test('a written answer is judged by the student once there is one', async () => {
  const onAnswered = jest.fn();
  const { list } = await drawQuestions(
    (view) => <QuestionTestOption {...view} onAnswered={onAnswered} />,
    question({ test_type: '7', test_ans: null }),
  );
  await tap('对');
  expect(toast()).toBe('请先给出您得答案！');
  await fireEvent.changeText(screen.getByLabelText('答案'), '先计算成本');
  await tap('错');
  expect(list.current()).toMatchObject({ test_ans: '先计算成本', test_result: '2' });
  expect(onAnswered.mock.calls).toEqual([['judgement']]);
});

test('photos are offered to the majors that answer with them, and shown in review where there are any', async () => {
  const draw = (review: boolean) => (view: Parameters<Parameters<typeof drawQuestions>[0]>[0]) => (
    <QuestionTestOption {...view} review={review} />
  );
  const studies = (majorId: number) =>
    act(async () =>
      dispatch({ type: 'app/updateState', payload: { currentMajor: { ...getState().app.currentMajor, majorId } } }),
    );
  const written = question({ test_type: '7', answer_image_url: 'a.png' });
  await drawQuestions(draw(false), written);
  expect(screen.queryByLabelText('添加照片')).toBeNull();
  await studies(12);
  screen.getByLabelText('添加照片');
  screen.getByLabelText('照片1');

  await drawQuestions(draw(true), written);
  await studies(12);
  screen.getByLabelText('照片1');
  expect(screen.queryByLabelText('删除照片')).toBeNull();
  await drawQuestions(draw(true), question({ test_type: '7', test_ans: '' }));
  expect(screen.queryByText(/./)).toBeNull();
});
