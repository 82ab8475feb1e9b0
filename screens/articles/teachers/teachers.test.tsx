import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { TestPage } from '../../../components/testPage';
import { currentToast, hideToast } from '../../../core/messages/toast';
import { back, push, registerRoutes, reset } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import { laterReply, route, settled, startAnew } from '../../../models/testStore';
import { AddInfoData } from '../../../services/articles';
import {
  GeteachBlessing,
  GetGoodsListbytId,
  GetTeachContent,
  getCourseTeachInfo,
  mainTeacherIndexShow,
  teacherAddTeacherBless,
  teacherGetcansendblesscourse,
} from '../../../services/teachers';
import { pageOf } from './pageOf';
import { SendBlessing } from './SendBlessing';
import { TeachDetail } from './TeachDetail';
import { TeachList } from './TeachList';

jest.mock('../../../services/articles');
jest.mock('../../../services/teachers');
registerRoutes(['TeachList', 'TeachDetail', 'SendBlessing', 'phoneLogin']);

const metrics = { frame: { x: 0, y: 0, width: 375, height: 667 }, insets: { top: 20, right: 0, bottom: 0, left: 0 } };
async function draw(Page: ComponentType) {
  const drawn = await render(
    <SafeAreaProvider initialMetrics={metrics}>
      <Page />
    </SafeAreaProvider>,
    { wrapper: TestPage },
  );
  await act(settled);
  return drawn;
}
const press = async (text: string) => {
  await fireEvent.press(screen.getByText(text));
  await act(settled);
};
const open = (teacherId?: number) => {
  dispatch(push('TeachDetail', { teacherId }));
  return draw(TeachDetail);
};

const blessings = (...ids: number[]) => ({ ret: 200, data: ids.map((id) => ({ id, content: `祝福${id}` })) });
const seen = () => screen.queryAllByText(/^祝福/).map(({ children }) => children.join(''));
const more = '更多精彩点击继续…';

beforeEach(() => {
  jest.resetAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  startAnew();
  hideToast();
  dispatch(reset('HomeNavigator'));
  dispatch({ type: 'app/updateState', payload: { user: { id: 7 } } });
  jest.mocked(GeteachBlessing).mockResolvedValue(blessings());
  jest.mocked(GetTeachContent).mockResolvedValue({ ret: 200, data: { info: [] } });
  jest.mocked(getCourseTeachInfo).mockResolvedValue({ ret: 200, data: { teacher_name: '陈老师', majors: [] } });
});
afterAll(hideToast);

test.each([
  [
    { id: 71, teacher_id: 1, account_id: 12 },
    { teacherId: 1, accountId: 71 },
  ],
  [
    { id: 0, teacher_id: '', account_id: 13 },
    { teacherId: 13, accountId: 13 },
  ],
  [
    { id: '', teacher_id: null, account_id: 13 },
    { teacherId: null, accountId: 13 },
  ],
])('a teacher of the list as %j opens the page with %j', (teacher, params) => {
  expect(pageOf({ teacher_name: '', majors: [], ...teacher })).toEqual({ ...params, fromPage: 'index' });
});

test('teachers that cannot be had read as none', async () => {
  jest.mocked(mainTeacherIndexShow).mockRejectedValue(new Error('no network'));
  dispatch(push('TeachList'));
  await draw(TeachList);
  expect(screen.getByText('暂无老师数据!')).toBeTruthy();
});

test('blessings go on until a page is empty; one that fails can be asked for again, and none stands twice', async () => {
  jest
    .mocked(GeteachBlessing)
    .mockResolvedValueOnce(blessings(1, 2))
    .mockResolvedValueOnce({ ret: 500 })
    .mockResolvedValueOnce(blessings(2, 3));
  await open(1);
  await press(more);
  await press('加载失败了，点击重试');
  expect(seen()).toEqual(['祝福1', '祝福2', '祝福3']);
  await press(more);
  expect(screen.getByText('我是有底线的~')).toBeTruthy();

  // Another has come while the student wrote his own.
  jest.mocked(GeteachBlessing).mockResolvedValueOnce(blessings(4, 1)).mockResolvedValueOnce(blessings(2, 3));
  await press('立即评价');
  expect(route()).toMatchObject({ name: 'SendBlessing', params: { teacherId: 1 } });
  await act(async () => void dispatch(back()));
  await act(settled);
  expect(seen()).toEqual(['祝福4', '祝福1', '祝福2', '祝福3']);
});

test('a teacher opened over another leaves him what is his; a like reaches both', async () => {
  const texts = { info_title: '大纲变化', content: '', info_image: '' };
  const article = { info_id: 5, info_type: 3, ...texts, account_id: 1, upvote_count: 2 };
  jest.mocked(AddInfoData).mockResolvedValue({ ret: 200, status: 200 });
  jest.mocked(GetTeachContent).mockResolvedValue({ ret: 200, data: { info: [article] } });
  jest.mocked(GeteachBlessing).mockResolvedValueOnce(blessings(1)).mockResolvedValueOnce(blessings(2));
  const stack = (...teachers: string[]) => (
    <>
      {teachers.map((teacher) => (
        <TestPage key={teacher}>
          <View testID={teacher}>
            <TeachDetail />
          </View>
        </TestPage>
      ))}
    </>
  );
  const page = (teacher: string) => within(screen.getByTestId(teacher));
  dispatch(push('TeachDetail', { teacherId: 1 }));
  const { rerender } = await render(stack('lower'));
  await act(settled);
  await act(async () => void dispatch(push('TeachDetail', { teacherId: 2 })));
  await rerender(stack('lower', 'upper'));
  await act(settled);
  expect(page('upper').getByText('祝福2')).toBeTruthy();
  expect(page('upper').queryByText('祝福1')).toBeNull();
  await fireEvent.press(page('upper').getByText('备考干货'));
  await fireEvent.press(page('upper').getByLabelText('点赞 2'));
  await act(settled);
  jest.mocked(GeteachBlessing).mockResolvedValue({ ret: 500 });
  await act(async () => void dispatch(back()));
  await act(settled);
  expect(page('lower').getByText('祝福1')).toBeTruthy();
  await fireEvent.press(page('lower').getByText('备考干货'));
  expect(page('lower').getByLabelText('取消点赞 3')).toBeTruthy();
});

test('goods are asked for anew whenever their tab is shown', async () => {
  const goods = (length: number) => ({
    ret: 200,
    data: Array.from({ length }, (_, id) => ({ id, name: `书课${id}` })) as never,
  });
  jest.mocked(GetGoodsListbytId).mockResolvedValueOnce(goods(10)).mockResolvedValueOnce(goods(9));
  await open(1);
  await press('推荐书课');
  expect(screen.getByText(more)).toBeTruthy();
  await press('学员评价');
  await press('推荐书课');
  expect(screen.getByText('我是有底线的~')).toBeTruthy();
  expect(jest.mocked(GetGoodsListbytId).mock.calls.map(([{ page }]) => page)).toEqual([1, 1]);
});

test('without a teacher only the articles are asked for; a visitor is asked to sign in before he writes', async () => {
  dispatch({ type: 'app/updateState', payload: { user: { id: 8, is_visitor: 1 } } });
  await open();
  expect(screen.getByText('教师当前没有获得祝福')).toBeTruthy();
  expect(screen.queryByText('推荐书课')).toBeNull();
  expect(GetTeachContent).toHaveBeenCalledWith({ teacher_id: null, page: 1, account_id: '', customer_id: 8 });
  expect(GeteachBlessing).not.toHaveBeenCalled();
  expect(getCourseTeachInfo).not.toHaveBeenCalled();
  await press('立即评价');
  expect(route().name).toBe('phoneLogin');
});

test('only a long introduction is cut, until the student opens it', async () => {
  jest
    .mocked(getCourseTeachInfo)
    .mockResolvedValue({ ret: 200, data: { teacher_name: '陈老师', majors: [], content: '十二年教学经验' } });
  await open(1);
  const text = () => screen.getByText('十二年教学经验');
  const lineHeight = Number((text().props.style as { lineHeight: number }).lineHeight);
  const layOut = (lines: number) =>
    fireEvent(text(), 'layout', { nativeEvent: { layout: { height: lines * lineHeight } } });
  await layOut(4);
  expect(text().props.numberOfLines).toBe(3);
  await fireEvent.press(screen.getByLabelText('展开简介'));
  await layOut(4);
  expect(text().props.numberOfLines).toBeUndefined();
  expect(screen.queryByLabelText('展开简介')).toBeNull();
});

describe('a blessing', () => {
  const courses = (...course: { id: number; course_name: string }[]) => ({ ret: 200, data: { course } });
  const write = (text: string) => fireEvent.changeText(screen.getByPlaceholderText('请写下您对老师的祝福~'), text);
  const send = async () => {
    await fireEvent.press(screen.getByLabelText('立即发送'));
    await act(settled);
  };
  const told = () => currentToast.get()?.msg;
  async function begin() {
    dispatch(push('TeachDetail', { teacherId: 1 }));
    dispatch(push('SendBlessing', { teacherId: 1 }));
    await draw(SendBlessing);
  }

  test('needs a text and a choice of class', async () => {
    jest.mocked(teacherGetcansendblesscourse).mockResolvedValue(courses({ id: 51, course_name: '精讲班' }));
    jest.mocked(teacherAddTeacherBless).mockResolvedValue({ ret: 200, data: { code: 1 } });
    await begin();
    await send();
    expect(told()).toBe('您暂未编辑内容!');
    await write(' ');
    await send();
    expect(told()).toBe('您暂未选择班级!');
    await press('精讲班');
    await send();
    expect(teacherAddTeacherBless).toHaveBeenCalledWith({ teacher_id: 1, user_id: 7, content: ' ', course_id: 51 });
  });

  test('is sent once, and leads back when it was taken', async () => {
    jest.mocked(teacherGetcansendblesscourse).mockResolvedValue(courses());
    const late = laterReply<{ ret: number; data: { code: number } }>();
    jest.mocked(teacherAddTeacherBless).mockReturnValue(late.reply);
    await begin();
    await write('谢谢老师');
    await send();
    await send();
    expect(teacherAddTeacherBless).toHaveBeenCalledTimes(1);
    expect(route().name).toBe('SendBlessing');
    await act(async () => late.answer({ ret: 200, data: { code: 1 } }));
    expect(told()).toBe('添加评论成功，后台审核通过后支持查看！');
    expect(route().name).toBe('TeachDetail');
  });

  test.each([
    ['was sent before', async () => ({ ret: 200, data: { code: 0 } }), '您已对该课程的老师发送过祝福'],
    ['is refused', async () => ({ ret: 400, msg: '祝福中含有联系方式' }), '发送失败，祝福中含有联系方式'],
  ])('that %s stays, and the student hears why', async (_, answer, why) => {
    jest.mocked(teacherGetcansendblesscourse).mockResolvedValue(courses());
    jest.mocked(teacherAddTeacherBless).mockImplementation(answer as never);
    await begin();
    await write('谢谢老师');
    await send();
    expect(told()).toBe(why);
    expect(screen.getByDisplayValue('谢谢老师')).toBeTruthy();
    expect(route().name).toBe('SendBlessing');
  });
});
