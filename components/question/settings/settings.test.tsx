/*
 * Drives the settings and the report form together, as they share the flags `isSetup` and
 * `isModal` in the store. The services are mocked while the store is real, so a test opens a
 * window by changing the store and then checks the requests, the toast and the state left behind.
 * The cases cover the saving of switches, which questions can be reported, and what becomes of an
 * unsent draft.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { getState } from '../../../core/store';
import { updateTestConfig } from '../../../services/majors';
import { updateFeedBack } from '../../../services/practice';
import { drawQuestions, toast } from '../drawQuestions';
import type { QuestionItem } from '../rules';
import { question } from '../rules/fixture';
import { FeedBackModal } from './FeedBackModal';
import { changeSetup, type SetupType } from './practiceSetup';
import { TestSetup } from './TestSetup';

jest.mock('../../../services/practice');
jest.mock('../../../services/majors');

const tap = (text: string) => fireEvent.press(screen.getByText(text));
const press = (label: string) => fireEvent.press(screen.getByLabelText(label));
const open = () => act(async () => changeSetup({ isSetup: true }));
const draw = (setupType: SetupType, ...questions: Partial<QuestionItem>[]) =>
  drawQuestions(
    (view) => (
      <>
        <TestSetup question={view.question} setupType={setupType} />
        <FeedBackModal question={view.question} />
      </>
    ),
    ...questions.map((fields) => question(fields)),
  );

// The reset also wipes the implementations, so the reply must be set again for each test: the
// component calls `catch` on the result, which would fail on undefined.
beforeEach(() => {
  jest.resetAllMocks();
  jest.mocked(updateTestConfig).mockResolvedValue({ ret: 200 });
});

// Each row holds the type, the one save expected on opening and the automatic rows shown. Type 0
// saves nothing; type 2 sends `auto_analysis` 1 though it has no such row.
test.each<[SetupType, object | undefined, string[]]>([
  [0, undefined, []],
  [1, { type: 1, auto_next: 2, auto_analysis: 2 }, ['自动下一题', '自动显示解析']],
  [2, { type: 2, auto_next: 1, auto_analysis: 1 }, ['自动下一题']],
  [3, { type: 3, auto_next: 2, auto_analysis: 2 }, ['自动下一题', '自动显示解析']],
])('practice %p saves its switches when it opens and when one changes', async (type, first, rows) => {
  const { unmount } = await draw(type, {});
  await open();
  expect(screen.queryAllByRole('switch', { name: /^自动/ }).map((row) => row.props.accessibilityLabel)).toEqual(rows);
  await press('18号字');
  await press('关闭设置');
  await open();
  // The font size was changed and the panel closed and reopened by now, yet there is still one
  // save, since none of these touches an automatic switch.
  expect(jest.mocked(updateTestConfig).mock.calls).toEqual(first ? [[{ user_id: 7, ...first }]] : []);
  if (rows.length === 2) {
    await press('自动显示解析');
    expect(updateTestConfig).toHaveBeenLastCalledWith({ user_id: 7, ...first, auto_analysis: 1 });
  }
  // The panel is still open here, so the closed state checked next comes from the clean-up on
  // unmount. The font size must outlive it.
  await unmount();
  expect(getState().tiku.testSetup).toMatchObject({ fontSize: 18, isSetup: false });
});

// Undefined means the question takes no reports, whereas null means that no kind has been looked
// into yet.
test.each([
  [undefined, false],
  ['1,3,4,5', false],
  ['1,3', true],
  ['', true],
  [null, true],
])('a question with the reports %j looked into can be reported: %p', async (resolved_feed, isOpen) => {
  await draw(0, { resolved_feed });
  await open();
  await press('题目纠错');
  expect(getState().tiku.testSetup).toMatchObject({ isSetup: false, isModal: isOpen });
  expect(toast()).toBe(isOpen ? undefined : '经过教研老师反复确认，此题无误！');
  if (!isOpen) return;
  await tap('错别字');
  // With '1,3' looked into, kind 1 can't be chosen any more, so the tap must leave no checked
  // radio of that name.
  expect(screen.queryByRole('radio', { name: '错别字', checked: true }) !== null).toBe(resolved_feed !== '1,3');
});

test('a report that is not taken waits for the next opening on its question', async () => {
  // Only submits that pass the form's own checks use up a reply, so the failure meets the first
  // complete report and the success the second.
  jest.mocked(updateFeedBack).mockResolvedValueOnce({ ret: 500 }).mockResolvedValueOnce({ ret: 200, data: 1 });
  const { list } = await draw(0, { qid: 5, feedback: 'f', resolved_feed: null }, { qid: 6, resolved_feed: null });
  const report = () => act(async () => changeSetup({ isModal: true }));
  const text = () => screen.getByLabelText('描述').props.value;
  await report();
  await tap('提交');
  expect(toast()).toBe('请选择您要反馈的类型');
  await tap('答案错误');
  await tap('提交');
  expect(toast()).toBe('请输入您详细的描述');
  await fireEvent.changeText(screen.getByLabelText('描述'), '应选 B');
  await tap('提交');
  expect([toast(), getState().tiku.testSetup.isModal]).toEqual(['提交失败', false]);

  // The draft belongs to question 5: question 6 starts empty, and going back brings the text
  // again.
  await act(async () => list.show(1));
  await report();
  expect(text()).toBe('');
  await tap('取消');
  await act(async () => list.show(0));
  await report();
  expect(text()).toBe('应选 B');
  await tap('提交');
  // The kind '3' was chosen before the failed attempt and is not tapped again, so this shows that
  // it was kept along with the text.
  expect(updateFeedBack).toHaveBeenLastCalledWith({ qid: 5, feedback: 'f', user_feedback: '3', feed_info: '应选 B' });
  expect(toast()).toBe('提交成功');
  await report();
  expect(text()).toBe('');
});
