import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { TestPage } from '../../../components/testPage';
import { currentToast, hideToast } from '../../../core/messages/toast';
import { navigate, registerRoutes, reset } from '../../../core/navigation';
import { dispatch, getState } from '../../../core/store';
import { laterReply, route, startAnew } from '../../../models/testStore';
import { CheckNickname, EditUserPass, UpdateUser } from '../../../services/account';
import type { User } from '../../../services/records';
import { birthdays, placeOf } from './data/birthdays';
import { nicknameOf } from './data/nickname';
import { UserInfo } from './data/UserInfo';
import { Detail } from './forms/Detail';
import type { DetailParams } from './forms/params';

jest.mock('../../../services/account');
registerRoutes(['UserInfo', 'Detail', 'phoneLogin', 'HomeNavigator']);

const metrics = { frame: { x: 0, y: 0, width: 375, height: 667 }, insets: { top: 20, right: 0, bottom: 0, left: 0 } };
const save = jest.mocked(UpdateUser);
const saved = { ret: 200, data: { code: 1 } };
const user = () => getState().app.user;
const signIn = (fields: User) => dispatch({ type: 'app/updateState', payload: { user: fields, access_token: 'a' } });
const toast = () => currentToast.get()?.msg;
const press = (text: string) => fireEvent.press(screen.getByText(text));

const draw = (page: React.ReactElement) =>
  render(<SafeAreaProvider initialMetrics={metrics}>{page}</SafeAreaProvider>, { wrapper: TestPage });

async function openForm(params: DetailParams) {
  await act(async () => dispatch(navigate('Detail', params)));
  return draw(<Detail />);
}

beforeEach(() => {
  jest.resetAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  startAnew();
  hideToast();
  dispatch(reset('HomeNavigator'));
  signIn({ id: 7, user_phone: '13800000001', user_nicename: '小满', sex: 0, birthday: '' });
});

/** While a form is sent, nobody gets to its fields. */
const hidden = { includeHiddenElements: true };

test('what has been saved changes its own field, and only of the same user', async () => {
  dispatch(navigate('UserInfo'));
  await draw(<UserInfo />);
  for (const next of [
    { id: 7, user_qq: '12345' },
    { id: 900, is_visitor: 1 },
  ]) {
    await act(async () => signIn({ id: 7, user_nicename: '小满' }));
    const { reply, answer } = laterReply<typeof saved>();
    save.mockReturnValueOnce(reply);
    await press('昵称');
    await fireEvent.changeText(screen.getByLabelText('输入昵称'), '橙子');
    for (const _tap of [1, 2]) await fireEvent.press(screen.getByLabelText('保存'));
    // What was changed now would not go along.
    expect(screen.queryByLabelText('清空')).toBeNull();
    await fireEvent.press(screen.getByLabelText('清空', hidden));
    expect(screen.getByLabelText('输入昵称', hidden).props.value).toBe('橙子');
    await act(async () => signIn({ user_nicename: '小满', ...next }));
    await act(async () => answer(saved));
    expect(user()).toEqual({ user_nicename: next.id === 7 ? '橙子' : '小满', ...next });
  }
  expect(save).toHaveBeenCalledTimes(2);
});

test.each<[User, string[]]>([
  [{ sex: '0', birthday: '1996-04-12' }, ['女', '1996-04-12', '小满']],
  [{ sex: 0 }, ['请选择', '请选择', '小满']],
  [{ sex: 1, user_nicename: '' }, ['男', '请选择', '未设置']],
  [{ sex: 1, birthday: '1996-04-12', is_visitor: 1 }, ['请选择', '请选择', '未设置', '登录']],
])('the rows of %j show what holds', async (fields, texts) => {
  signIn({ id: 7, user_nicename: '小满', ...fields });
  await draw(<UserInfo />);
  for (const text of new Set(texts)) {
    expect(screen.getAllByText(text)).toHaveLength(texts.filter((other) => other === text).length);
  }
});

test.each([
  ['1996-04-12', ['1996年', '4月', '12日']],
  ['1995-3-7', ['1995年', '3月', '7日']],
  ['', ['2000年', '1月', '1日']],
])('the wheels stand at %p', (birthday, labels) => expect(placeOf(birthday)).toEqual(labels));

test('the 29th of February is offered in leap years', () => {
  const february = (year: number) => birthdays()[year - 1970]?.[`${year}年`]?.[1]?.['2月'];
  expect([2000, 2019, 2020].map((year) => february(year)?.length)).toEqual([29, 28, 29]);
});

test.each([
  ['今年-必过 a_1', '今年必过a1'],
  ['一二三四五六七八九十', '一二三四五六七八九十'],
  ['一二三四五六七八九十1', undefined],
])('%p gives the nickname %p', (typed, nickname) => expect(nicknameOf(typed)).toBe(nickname));

const ten = '一二三四五六七八九十';
test.each<[string, string[], string, string?]>([
  ['pinyin', ['j', 'jin', 'jin\u2006n', "jin'nian", '今年', '今年b', '今年必-'], '今年必'],
  ['the keys of nine', ['➏', '➏➍', '你'], '你'],
  ['a whole phrase at once', ["yi'er'san'si'wu'liu'qi'ba'jiu'shi", ten], ten],
  ['a character too many', [ten, `${ten}yi`, `${ten}一`], ten],
  ['one too many before the others', [ten, `yi${ten}`, `一${ten}`], ten],
  [
    'one too many behind letters',
    ['ABC一二三四五六七八xy', 'ABC一二三四五六七八xywo', 'ABC一二三四五六七八xy我'],
    'ABC一二三四五六七八xy',
    '',
  ],
  ['a capital letter too many', ['ABCDEFGHIJKLMNOPQRST', 'ABCDEFGHIJKLMNOPQRSTU'], 'ABCDEFGHIJKLMNOPQRST'],
  ['letters left over', ["小满ni'"], "小满ni'", '小满ni'],
  ['letters left over without room', [`${ten}yi`], `${ten}yi`, ''],
])('a nickname is written with %s', async (_, typed, shown, sent = shown) => {
  save.mockResolvedValue(saved);
  await draw(<UserInfo />);
  await press('昵称');
  const held: string[] = [];
  for (const text of typed) {
    await fireEvent.changeText(screen.getByLabelText('输入昵称'), text);
    held.push(screen.getByLabelText('输入昵称').props.value);
  }
  // Changed on the way, it would be written twice.
  expect(held).toEqual([...typed.slice(0, -1), shown]);
  await fireEvent.press(screen.getByLabelText('保存'));
  expect(save.mock.calls).toEqual(sent ? [[{ id: 7, user_nicename: sent }]] : []);
});

test('a new account gets a nickname, then a QQ number, and goes on', async () => {
  signIn({ id: 7 });
  jest.mocked(CheckNickname).mockResolvedValue({ ret: 200, data: 0 });
  save.mockResolvedValue(saved);
  const { unmount } = await openForm({ header: '设置昵称', fromRouter: 'login' });
  await fireEvent.changeText(screen.getByLabelText(/^昵称/), '橙子');
  await press('确定');
  expect(screen.getByLabelText(/^昵称/).props.editable).toBe(false);
  const next = { header: '设置QQ', account: '1*********8', fromRouter: 'login' };
  expect([user().user_nicename, route().params]).toEqual(['橙子', next]);
  await unmount();
  await draw(<Detail />);
  await fireEvent.changeText(screen.getByLabelText(/QQ号$/), '12a345');
  await press('确定');
  expect(save).toHaveBeenLastCalledWith({ id: 7, user_nicename: '橙子', user_qq: '12345' });
  expect(route().name).toBe('Selectitem');
});

test.each([
  ['设置昵称', '', '昵称不能为空！'],
  ['设置昵称', '橙_子', '昵称由2-6位字母、数字或汉字组成'],
  ['设置昵称', '橙子', '昵称已存在！'],
  ['设置QQ', '1234', 'qq格式错误(5-11位数字)'],
  ['设置QQ', '12345', undefined],
])('the form %s answers %p with %p', async (header, text, message) => {
  jest.mocked(CheckNickname).mockResolvedValue({ ret: 200, data: 1 });
  save.mockRejectedValue(new TypeError('Failed to fetch'));
  await openForm({ header });
  await fireEvent.changeText(screen.getByLabelText(/^昵称|QQ号$/), text);
  await press('确定');
  expect(toast()).toBe(message);
});

test.each([
  [['', '', ''], '请输入旧的密码'],
  [['abc12', 'abc12', 'abc12'], '新密码不能与原密码相同'],
  [['abc123', 'abc12', 'abc12'], '新密码由6-12位字母和数字组成'],
  [['abc123', 'neu456', 'neu457'], '两次密码输入不一致'],
  [['abc123', 'neu456', 'neu456'], '原密码错误'],
])('the passwords %j are answered with %p', async (passwords, message) => {
  jest.mocked(EditUserPass).mockResolvedValue({ ret: 500, msg: '原密码错误' });
  await openForm({ header: '修改密码' });
  for (const [place, label] of [/旧密码$/, /^密码6/, /^确认您/].entries()) {
    await fireEvent.changeText(screen.getByLabelText(label), passwords[place] ?? '');
  }
  await press('确认修改');
  expect(toast()).toBe(message);
});

test('a page that no form is for leads back', async () => {
  await openForm({ header: '其他' });
  await press('获取数据失败，点击返回重试！');
  expect(route().name).toBe('HomeNavigator');
});
