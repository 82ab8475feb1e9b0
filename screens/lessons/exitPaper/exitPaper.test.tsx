import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Label } from '../../../components/Label';
import { TestPage } from '../../../components/testPage';
import { rnSensorsAnalytics } from '../../../core/analytics';
import { currentToast, hideToast } from '../../../core/messages/toast';
import { dispatch } from '../../../core/store';
import { settled, startAnew } from '../../../models/testStore';
import { getCourseModal, type LessonPopup, SubmitCourseModal } from '../../../services/besideLessons';
import { modalDataHandle, tapLetter } from '../papers/courseExitModal';
import { useExitPaper } from './useExitPaper';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0, bottom: 0 }) }));
jest.mock('../../../core/analytics');
jest.mock('../../../services/besideLessons');

const paper = (paper_type: number, testset: LessonPopup['testset']): LessonPopup => ({
  id: 7,
  is_first: 1,
  paper_info: { popup_name: '小调查', popup_content: '一分钟', paper_type },
  testset,
});
const stars = { test_name: '打分', test_type: 5, testlib: [{ id: 5, test_type: 5, test_title: '难度' }] };
const words = { test_name: '建议', test_type: 4, testlib: [{ id: 4, test_type: 4, test_title: '还有' }] };
const choice = {
  test_name: '习惯',
  test_type: 2,
  testlib: [{ id: 2, test_type: 2, test_title: '资料', test_op1: '讲义', test_op2: '教材', test_op3: '笔记' }],
};

const lesson = { lessonId: 12, videoData: { title: '第一讲' } };
const onLeave = jest.fn();
function Page({ isCounted }: { isCounted: boolean }) {
  const exit = useExitPaper({ lessonId: 12, showPopup: '1', lesson: isCounted ? lesson : undefined, onLeave });
  return (
    <>
      <Label onPress={() => exit.offer() || onLeave()}>离开</Label>
      {exit.window}
    </>
  );
}
async function leave(reply: LessonPopup, isCounted = false) {
  jest.mocked(getCourseModal).mockResolvedValue({ ret: 200, data: reply });
  await render(<Page isCounted={isCounted} />, { wrapper: TestPage });
  await settled();
  await fireEvent.press(screen.getByText('离开'));
}
const press = (name: string) => fireEvent.press(screen.getByText(name));

beforeEach(() => {
  startAnew();
  jest.clearAllMocks();
  dispatch({ type: 'app/updateState', payload: { user: { id: 3 }, access_token: 'a', refresh_token: 'b' } });
  jest.mocked(SubmitCourseModal).mockResolvedValue({ ret: 200, data: 1 });
});
afterEach(hideToast);

test('a questionnaire with stars to give is handed in once all that it needs is answered', async () => {
  await leave(paper(1, [choice, stars, words]));
  await press('教材');
  await press('讲义');
  await press('提交');
  screen.getByText('请选择完毕后提交!');
  expect(onLeave).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByLabelText('4星'));
  expect(screen.getByLabelText('4星')).toBeChecked();
  expect(screen.getByLabelText('3星')).not.toBeChecked();
  await press('提交');
  expect(onLeave).toHaveBeenCalledTimes(1);
  await act(settled);
  expect(SubmitCourseModal).toHaveBeenCalledWith({
    papertest_id: 7,
    save: [
      { id: 2, ans: 'BA' },
      { id: 5, ans: 4 },
    ],
  });
  expect(currentToast.get()?.msg).toBe('提交成功，感谢您的宝贵意见！');
  expect(rnSensorsAnalytics).not.toHaveBeenCalled();
});

test('an evaluation that is closed counts as unanswered, and is not offered again', async () => {
  await leave(paper(2, [words, stars]), true);
  await fireEvent.press(screen.getByLabelText('关闭'));
  expect(rnSensorsAnalytics).toHaveBeenCalledWith(
    'CourseExitModal',
    expect.objectContaining({ lesson_id: 12, lesson_name: '第一讲', popup_type: '课后评价', has_ans: false }),
  );
  await press('离开');
  expect(onLeave).toHaveBeenCalledTimes(2);
  expect(SubmitCourseModal).not.toHaveBeenCalled();
});

test('who has had the paper leaves at once', async () => {
  await leave({ ...paper(1, [choice]), is_first: 0 });
  expect(onLeave).toHaveBeenCalledTimes(1);
});

test('an evaluation begins with its last group, and needs only its stars', async () => {
  const evaluation = paper(2, [words, stars]);
  expect(modalDataHandle(evaluation)?.test.map(({ test_name }) => test_name)).toEqual(['打分', '建议']);
  await leave(evaluation);
  await press('提交');
  expect(onLeave).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByLabelText('3星'));
  await press('提交');
  await act(settled);
  expect(SubmitCourseModal).toHaveBeenCalledWith({ papertest_id: 7, save: [{ id: 5, ans: 3 }] });
});

test('letters stay in the order of tapping, and a single choice stays chosen', () => {
  const tap = (test_type: number, letters: string) =>
    [...letters].reduce<string>(
      (answer, letter) => tapLetter({ id: 1, test_type, user_test_answer: answer }, letter),
      '',
    );
  expect([tap(2, 'AB'), tap(2, 'ABA'), tap(2, 'ABAA'), tap(1, 'AA'), tap(3, 'AB')]).toEqual([
    'AB',
    'B',
    'BA',
    'A',
    'B',
  ]);
});
