/*
 * Renders the review list with three groups and checks the texts of its cards, the arguments of a
 * tap, and what changes for collected questions and for a missing list.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { question } from '../../../components/question/rules/fixture';
import { ErrTestlistView } from './ErrTestlistView';

/**
 * The empty group in the middle shows that it still counts: the last question is reported in group
 * 2, at place 1.
 */
const groups = [
  { testtype: '1', testlib: [question({ test_title: '第一题', error_count: '3', right_count: 2, test_ans: 'C' })] },
  { testtype: '7', testlib: [] },
  {
    testtype: '3',
    testlib: [question({ test_title: '第二题', test_answer: 'B' }), question({ test_title: '第三题' })],
  },
];

test('a list says how each question went, and a tap tells where the question stands', async () => {
  const open = jest.fn();
  // isCollect is given once as a string and later as a number, and both must work.
  const { rerender } = await render(<ErrTestlistView errTest={groups} goErrtest={open} isCollect="0" />);
  screen.getByText('做错3， 累计答题5');
  screen.getByText('我的答案：C');
  await fireEvent.press(screen.getByText('第三题'));
  expect(open).toHaveBeenCalledWith(2, 1, expect.objectContaining({ test_title: '第三题' }));

  await rerender(<ErrTestlistView errTest={groups} goErrtest={open} isCollect={1} />);
  expect(screen.queryByText(/我的答案/)).toBeNull();
  await rerender(<ErrTestlistView errTest={undefined} goErrtest={open} isCollect={1} />);
  screen.getByText('暂无记录！');
});
