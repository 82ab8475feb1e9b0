import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { TestPage, tapSlowly } from '../../../components/testPage';
import { waitingNote } from '../../../components/useWaitingSign';
import { showToast } from '../../../core/messages';
import { push, registerRoutes, reset } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import { laterReply, route, startAnew } from '../../../models/testStore';
import {
  addSaveAddress,
  deleteSeclectAddress,
  getUserAddressList,
  saveAddress,
  setDefaultAddress,
} from '../../../services/account';
import { getOrderAddress, saveOrderAddress } from '../../../services/afterSales';
import type { Address } from '../../../services/records';
import { AddressList } from './AddressList';
import { EditAddress } from './EditAddress';
import { giveBack, leave } from './giveBack';
import type { EditAddressParams } from './params';
import { ReceAddress } from './ReceAddress';

jest.mock('../../../services/account');
jest.mock('../../../services/afterSales');
jest.mock('../../../core/messages', () => ({ ...jest.requireActual('../../../core/messages'), showToast: jest.fn() }));
jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0, bottom: 0 }) }));
registerRoutes(['OrderConfirm', 'OrderInfoMailingConfirmView', 'AddressList', 'EditAddress', 'ReceAddress']);

const address: Address = {
  id: 811,
  username: '王小满2B',
  telnumber: '13800000005',
  provincename: '北京市',
  cityname: '市辖区',
  region: '海淀区',
  detailinfo: '学院路37号',
  default_option: '0',
};

beforeEach(() => {
  jest.clearAllMocks();
  startAnew();
  dispatch({ type: 'app/updateState', payload: { user: { id: 7 } } });
  dispatch(reset('HomeNavigator'));
});

async function open(params: EditAddressParams) {
  dispatch(push('EditAddress', params));
  await render(<EditAddress />, { wrapper: TestPage });
}
const save = () => fireEvent.press(screen.getByText('保存'));
const told = () => jest.mocked(showToast).mock.lastCall?.[0];

test.each([
  [{ username: '', telnumber: '' }, '收货人姓名为1个以上字符'],
  [{ telnumber: '', region: '' }, '请输入手机号'],
  [{ region: '', detailinfo: '' }, '请完善地区的省市县'],
  [{ detailinfo: '37号院' }, '详细地址需要在5-120个字符之间'],
  [{ detailinfo: '号'.repeat(121) }, '详细地址需要在5-120个字符之间'],
  [{ telnumber: '12800000005', username: '王 小' }, '手机号异常'],
  [{ username: '王 小' }, '收货人不能含有特殊字符'],
])('%j is no address: %s', async (faulty, msg) => {
  await open({ pageType: 'AddressList', item: { ...address, ...faulty } });
  await save();
  expect(told()).toEqual({ msg });
  expect(addSaveAddress).not.toHaveBeenCalled();
});

test.each([
  ['a new one', {}, false, [0, 1]],
  ['the first of an order', {}, true, [1, 1]],
  ['another', { default_option: '0' }, false, [0, 1]],
  ['the default', { default_option: 1 }, false, [1]],
  ['one of which nothing is known', { default_option: 0 }, false, [0]],
])('%s becomes the default, or not', async (_, known, isDefaultAddress, sent) => {
  jest.mocked(addSaveAddress).mockResolvedValue({ ret: 500 });
  const id = Object.keys(known).length > 0 ? 811 : undefined;
  await open({ pageType: 'AddressList', item: { ...address, ...known, id }, isDefaultAddress });
  await save();
  const toggle = screen.queryByRole('switch');
  expect(!!toggle).toBe(sent.length > 1);
  if (toggle) {
    await fireEvent.press(toggle);
    await save();
  }
  expect(jest.mocked(addSaveAddress).mock.calls.map(([{ default_option }]) => default_option)).toEqual(sent);
});

test('an address is saved once, and leads back only from its own page', async () => {
  const { reply, answer } = laterReply<{ ret: number }>();
  jest.mocked(addSaveAddress).mockReturnValue(reply);
  await open({ pageType: 'AddressList', item: address });
  await save();
  await fireEvent.press(screen.getByLabelText('正在提交'));
  await act(async () => dispatch(push('AddressList')));
  await act(async () => answer({ ret: 200 }));
  expect(addSaveAddress).toHaveBeenCalledTimes(1);
  expect(told()).toEqual({ msg: '保存成功' });
  expect(route().name).toBe('AddressList');
});

test('the form of an order waits for its address', async () => {
  const { reply, answer } = laterReply<{ ret: number; data: { data: Address } }>();
  jest.mocked(getOrderAddress).mockReturnValue(reply);
  await open({ pageType: 'OrderList', orderNo: 'T1' });
  expect(screen.queryByText('保存')).toBeNull();
  await act(async () => answer({ ret: 200, data: { data: address } }));
  jest.mocked(saveOrderAddress).mockResolvedValue({ ret: 200 });
  await save();
  const { id, default_option, ...fields } = address;
  expect(saveOrderAddress).toHaveBeenCalledWith({ ...fields, order_no: 'T1' });
  expect(told()).toEqual({ msg: '订单地址修改成功！' });
  expect(route().name).toBe('HomeNavigator');
});

test('an address that comes only after the form has opened replaces nothing that is typed', async () => {
  jest.mocked(getOrderAddress).mockResolvedValueOnce({ ret: 500 });
  await open({ pageType: 'OrderList', orderNo: 'T1' });
  await fireEvent.changeText(screen.getByPlaceholderText('收货人姓名'), '王建国');
  jest.mocked(getOrderAddress).mockResolvedValueOnce({ ret: 200, data: { data: address } });
  await act(async () => dispatch({ type: 'app/updateState', payload: { access_token: 'renewed' } }));
  expect(getOrderAddress).toHaveBeenCalledTimes(2);
  expect(screen.getByDisplayValue('王建国')).toBeTruthy();
});

test('while one address is made the default, no other press is lost; then it is the default, however late the book comes', async () => {
  const { reply, answer } = laterReply<{ ret: number }>();
  jest.mocked(getUserAddressList).mockResolvedValue({ ret: 200, data: [address, { ...address, id: 812 }] });
  jest.mocked(setDefaultAddress).mockReturnValue(reply);
  jest.mocked(deleteSeclectAddress).mockResolvedValue({ ret: 200 });
  tapSlowly();
  dispatch(push('AddressList'));
  await render(<AddressList />, { wrapper: TestPage });
  const press = (text: string, place = 0) => fireEvent.press(screen.getAllByText(text)[place] as never);
  await press('设为默认');
  const before = route();
  for (const text of ['删除', '设为默认', '编辑']) {
    jest.mocked(showToast).mockClear();
    await press(text, 1);
    expect([text, told()]).toEqual([text, { msg: waitingNote }]);
  }
  expect([screen.queryByText('确认'), route()]).toEqual([null, before]);
  jest.mocked(getUserAddressList).mockReturnValue(new Promise(() => {}));
  await act(async () => answer({ ret: 200 }));
  await press('删除');
  expect(told()).toEqual({ msg: '默认地址不能删除' });
  await press('删除', 1);
  await press('确认');
  expect(deleteSeclectAddress).toHaveBeenCalledWith({ user_id: 7, address_id: 812 });
});

test.each([
  ['orderConfirm', 'OrderConfirm', address, address],
  ['OrderInfoMailingConfirmView', 'OrderInfoMailingConfirmView', address, null],
  [undefined, 'OrderConfirm', undefined, undefined],
] as const)('the choice for %s comes back to its page', (asker, page, chosen, left) => {
  const own = { skuInfoId: 6011 };
  const ways = [() => giveBack(asker, address), () => leave(asker, address)];
  for (const [place, addressDic] of [chosen, left].entries()) {
    dispatch(reset('HomeNavigator'));
    dispatch(push(page, own as never));
    dispatch(push('AddressList'));
    ways[place]?.();
    expect(route()).toMatchObject({ name: page, params: addressDic === undefined ? own : { ...own, addressDic } });
  }
});

test('the receiving address is chosen from the province down, and leads on to the order', async () => {
  const stored = { ...address, provincename: '上海市', region: '浦东新区' };
  dispatch({ type: 'app/updateState', payload: { receAddress: stored } });
  const order = { skuInfoId: 6011 };
  dispatch(push('ReceAddress', order as never));
  await render(<ReceAddress />, { wrapper: TestPage });
  await screen.findByText('浦东新区');
  const choose = async (label: string, name: string) => {
    await fireEvent.press(screen.getByText(label));
    await fireEvent.press(screen.getByText(name));
  };
  await choose('省 份：', '重庆市');
  await fireEvent.press(screen.getByText('县 区：'));
  expect(told()).toEqual({ msg: '请先选择城市' });
  await save();
  expect(told()).toEqual({ msg: '请完善您的收货地址！' });
  await choose('城 市：', '县');
  await choose('县 区：', '城口县');
  jest.mocked(saveAddress).mockResolvedValueOnce({ ret: 500, data: { msg: '地址有误' } });
  await save();
  expect(told()).toEqual({ msg: '保存失败地址有误' });
  jest.mocked(saveAddress).mockResolvedValueOnce({ ret: 200 });
  await save();
  expect(saveAddress).toHaveBeenLastCalledWith(
    expect.objectContaining({ provincename: '重庆市', cityname: '县', region: '城口县' }),
  );
  expect(route()).toMatchObject({ name: 'OrderConfirm', params: order });
});
