import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { item } from '../../../components/question/rules/fixture';
import { TestPage } from '../../../components/testPage';
import { currentToast } from '../../../core/messages/toast';
import { back, navigate, type RouteName, registerRoutes } from '../../../core/navigation';
import { dispatch, getState } from '../../../core/store';
import { answerQueue } from '../../../models/answerQueue';
import { laterReply, route, settled, startAnew } from '../../../models/testStore';
import {
  chapterSave,
  getSpecialChapterInfo,
  type SpecialSection,
  specialTestClearRecord,
  viewSectionTest,
} from '../../../services/practice';
import { SpecialPractice } from './SpecialPractice';
import { SpecialPracticeTest } from './SpecialPracticeTest';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0, bottom: 0 }) }));
jest.mock('../../../services/practice');

async function open(Screen: ComponentType, routeName: RouteName, params: object) {
  await act(async () => {
    dispatch({ type: 'Navigation/RESET', payload: { routeName: 'Detail' } });
    dispatch({ type: 'Navigation/PUSH', payload: { routeName, params } });
  });
  await render(<Screen />, { wrapper: TestPage });
  await act(settled);
}
const toast = () => currentToast.get()?.msg;
const press = (text: string) => fireEvent.press(screen.getByText(text));
const openSubject = (subjectId: number) =>
  dispatch({ type: 'app/updateState', payload: { currentMajor: { ...getState().app.currentMajor, subjectId } } });

beforeEach(() => {
  jest.resetAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  startAnew();
  registerRoutes(['Detail', 'SpecialPractice', 'SpecialPracticeTest', 'SpecialPracticeListView', 'Player']);
  dispatch({ type: 'app/updateState', payload: { user: { id: 7 } } });
  openSubject(31);
  currentToast.set(null);
});
afterEach(async () => {
  await answerQueue.saveAll();
  dispatch({ type: 'Navigation/RESET', payload: { routeName: 'HomeView' } });
});

const section = (id: number, fields: Partial<SpecialSection> = {}): SpecialSection => ({
  id,
  chapter_id: 990 + id,
  section_name: `专项${id}`,
  does_count: 1,
  total_count: 5,
  is_special: 0,
  ...fields,
});
const showSections = (...sections: SpecialSection[]) =>
  jest.mocked(getSpecialChapterInfo).mockResolvedValue({ ret: 200, data: { sections } });

test.each([
  [{ is_special: '0' }, 'SpecialPracticeTest', undefined],
  [{ is_special: 2 }, 'SpecialPracticeListView', undefined],
  [{ total_count: 0 }, 'SpecialPractice', '当前练习暂无试题！！！'],
])('a section with %j opens %s', async (fields, name, said) => {
  showSections(section(3, fields));
  await open(SpecialPractice, 'SpecialPractice', { isStatus: true });
  await press('开始练习');
  expect([route().name, toast()]).toEqual([name, said]);
});

test('without the right every section offers the upgrade, also an empty one', async () => {
  showSections(section(3, { total_count: 0 }));
  await open(SpecialPractice, 'SpecialPractice', {});
  await press('开始练习');
  screen.getByText('智能题库');
  expect(toast()).toBeUndefined();
});

test('records are cleared once, in the order of choice; a refusal leaves the choice as it was', async () => {
  showSections(section(3), section(7));
  await open(SpecialPractice, 'SpecialPractice', { isStatus: true });
  await fireEvent.press(screen.getByLabelText('清除记录'));
  await press('删除');
  expect(toast()).toBe('请选择要清除的内容！');
  await press('专项7');
  await press('专项3');
  await press('删除');

  jest.mocked(specialTestClearRecord).mockResolvedValueOnce({ ret: 500 });
  await press('清除记录');
  expect(toast()).toBe('清除失败！');

  const later = laterReply<{ ret: number }>();
  jest.mocked(specialTestClearRecord).mockReturnValueOnce(later.reply);
  await press('清除记录');
  await fireEvent.press(screen.getByLabelText('正在提交'));
  expect(specialTestClearRecord).toHaveBeenCalledTimes(2);
  expect(specialTestClearRecord).toHaveBeenLastCalledWith({ user_id: 7, chapter_id: 997, section_id: '7,3' });
  showSections(section(3, { does_count: 0 }));
  await act(async () => later.answer({ ret: 200 }));
  expect(toast()).toBe('清除成功！');
  expect(screen.queryByText('全选')).toBeNull();
  screen.getByText('0/5');
});

test('sections chosen while others are being cleared stay chosen', async () => {
  showSections(section(3), section(7));
  await open(SpecialPractice, 'SpecialPractice', { isStatus: true });
  const later = laterReply<{ ret: number }>();
  jest.mocked(specialTestClearRecord).mockReturnValue(later.reply);
  await fireEvent.press(screen.getByLabelText('清除记录'));
  await press('专项3');
  await press('删除');
  await press('清除记录');
  await press('暂不清除');
  await press('专项7');
  await act(async () => later.answer({ ret: 200 }));
  expect(toast()).toBe('清除成功！');
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(2);
});

test('records are cleared behind the answers that are still on their way', async () => {
  showSections(section(3));
  await open(SpecialPractice, 'SpecialPractice', { isStatus: true });
  const sent: string[] = [];
  jest.mocked(chapterSave).mockRejectedValueOnce(new Error('Failed to fetch'));
  await act(async () => void answerQueue.add('chapterSave', { user_id: 7, qid: 1 } as never));
  await act(settled);
  jest.mocked(chapterSave).mockImplementation(async () => ({ ret: sent.push('answer') && 200 }));
  jest.mocked(specialTestClearRecord).mockImplementation(async () => ({ ret: sent.push('clear') && 200 }));
  await fireEvent.press(screen.getByLabelText('清除记录'));
  await press('专项3');
  await press('删除');
  await press('清除记录');
  await act(settled);
  expect(sent).toEqual(['answer', 'clear']);
});

test('the sections of another subject are gone before the new ones come, and where there are none', async () => {
  showSections(section(3));
  await open(SpecialPractice, 'SpecialPractice', { isStatus: true });
  const later = laterReply<{ ret: number }>();
  jest.mocked(getSpecialChapterInfo).mockReturnValue(later.reply);
  await act(async () => openSubject(32));
  expect(screen.queryByText('专项3')).toBeNull();
  await act(async () => later.answer({ ret: 400 }));
  screen.getByText('暂无数据');
  expect(screen.queryByLabelText('清除记录')).toBeNull();
});

const questions = [
  item({ unique_id: 'u1', test_title: '第一题' }),
  item({ unique_id: 'u2', test_title: '第二题', test_ans: 'B', test_analysis: '因为', test_collect: '1' }),
];
const set = { testset: [{ alias_id: '2', testtype: '1', testlib: questions }], last_testtype: 2, last_test: 'u2' };
const holds = (data: object) => (viewSectionTest as jest.Mock).mockResolvedValue({ ret: 200, data });
const practise = () => open(SpecialPracticeTest, 'SpecialPracticeTest', { sectionId: 3, chapterId: 993 });

const lost = () => Promise.reject(new Error('Failed to fetch'));
test.each([
  ['taken', [], '已为您自动保存当前答题进度'],
  ['not taken', [lost, lost], undefined],
])('a section goes on where the student stopped; his answer is %s', async (_, failures, said) => {
  holds(set);
  await practise();
  expect(toast()).toBe('已为您自动跳转上次退出时的停留页面!');
  screen.getByText('第二题');
  screen.getByText('解析：');

  jest.mocked(chapterSave).mockResolvedValue({ ret: 200 });
  for (const failure of failures) jest.mocked(chapterSave).mockImplementationOnce(failure);
  await fireEvent.press(screen.getAllByText('A')[0] as never);
  expect(chapterSave).toHaveBeenCalledWith(
    expect.objectContaining({ chapter_id: 993, testanswer: 'A', result: '1', strbak: true }),
  );
  currentToast.set(null);
  await fireEvent.press(screen.getByLabelText('返回'));
  expect(route().name).toBe('Detail');
  await act(settled);
  expect(toast()).toBe(said);
});

test('back from a video, the student sees its question; from other pages, the one that he left', async () => {
  holds({ testset: set.testset });
  await practise();
  screen.getByText('第一题');
  const cover = () => act(async () => dispatch(navigate('Player', { pageType: 'testVideoAnalysis' } as never)));
  const uncover = () => act(async () => dispatch(back()));
  await cover();
  await act(async () => dispatch({ type: 'courseList/updateState', payload: { chapterTestUniqueId: 'u2' } }));
  await uncover();
  screen.getByText('第二题');
  screen.getByText('解析：');

  await fireEvent.press(screen.getByText('答题卡'));
  await fireEvent.press(screen.getByText('1'));
  await cover();
  await uncover();
  screen.getByText('第一题');
});

test('a section that cannot be had says so and why, and is asked for again', async () => {
  jest.mocked(viewSectionTest).mockResolvedValue({ ret: 500, msg: '系统繁忙' });
  await practise();
  expect(toast()).toBe('系统繁忙');
  expect(screen.queryByText('暂无试题')).toBeNull();
  currentToast.set(null);
  holds({ testset: [], last_testtype: 2, last_test: 'u2' });
  await press('重试');
  screen.getByText('暂无试题');
  expect(toast()).toBeUndefined();
});
