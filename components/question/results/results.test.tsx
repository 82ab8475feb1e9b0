import { fireEvent, render, screen } from '@testing-library/react-native';
import type { FinishedKind } from '../../../services/questions';
import { filledPart } from './CircleProgress';
import { Record } from './Record';

const ignore = () => {};

test.each([
  ['zj', { chaptertest_ans: 66.67 }, '67%'],
  ['zj', { chaptertest_ans: '0' }, '0%'],
  ['zj', {}, '0'],
  ['mn', { exam_value: -5 }, '5分'],
  ['mn', { exam_value: '85.5' }, '85.5分'],
])('the result of a test of kind %s, %j', async (testType, result, text) => {
  const seen = jest.fn();
  const list = [{ id: 7, starttime: '2027-01-01 08:30:00', ...result }];
  await render(<Record delModal={ignore} list={list} seeTestrecord={seen} testType={testType} />);
  screen.getByText(text);
  await fireEvent.press(screen.getByText('查看'));
  expect(seen).toHaveBeenCalledWith(list[0]);
});

test('without tests the list says so', async () => {
  await render(<Record delModal={ignore} list={[]} seeTestrecord={ignore} testType="zj" />);
  screen.getByText('暂无测试记录');
});

test.each<[FinishedKind, number, number | undefined, number]>([
  ['zj', 80, undefined, 80],
  ['mn', 120, 150, 80],
  ['FillWeaknessDailyPractice', 73, 100, 73],
  ['mn', 50, 0, 0],
  ['ls', 50, undefined, 0],
])('a ring of kind %s, %s of %s', (kind, fill, total, part) => {
  expect(filledPart(fill, kind, total)).toBe(part);
});
