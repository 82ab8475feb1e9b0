import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { getTimeStamp } from '../../core/dates';
import { hideToast } from '../../core/messages/toast';
import { laterReply, settled, startAnew } from '../../models/testStore';
import { agreeNote, signProtocol, type ToSign } from '../../services/agreements';
import { TestPage } from '../testPage';
import { identityVerification } from './identity';
import { SignProtocolsCountDown } from './SignProtocolsCountDown';
import { SignProtocolsModal } from './SignProtocolsModal';
import { SignProtocolsModalNew } from './SignProtocolsModalNew';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0, bottom: 0 }) }));
jest.mock('../../services/agreements');

const agreement = {
  id: 31,
  type: '1',
  sign_status: '0',
  soft_name: '全程班',
  protocol_no: 'N1',
  service_provider: '学校',
  credit_code: 'C1',
  service_address: '学府路1号',
  protocol_title: '服务协议',
  protocol_content: '<p>第一条</p>',
};
const notice = { id: 35, type: 2, note_title: '课堂须知', note_content: '<p>请准时</p>', status: '0' };

let now = 1_800_000_000_000;
const hide = jest.fn();

async function open(Modal: typeof SignProtocolsModal, records: ToSign[], canClose?: boolean) {
  await render(<Modal canClose={canClose} hideSignModal={hide} isSignModal signProtocolsData={records} />, {
    wrapper: TestPage,
  });
  now += 1000;
}
const press = (text: string) => fireEvent.press(screen.getByText(text));
const write = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const canBeClosed = () => !!screen.queryByText('关闭');

beforeEach(() => {
  jest.resetAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  jest.spyOn(Date, 'now').mockImplementation(() => now);
  jest.spyOn(performance, 'now').mockImplementation(() => now);
  startAnew();
});
// The form tells its success in one.
afterEach(hideToast);

test.each([
  ['11010119980617001x', true, true],
  ['110101199813170013', false, false],
  ['AB123456(A)', true, true],
  ['A123456789', true, true],
  ['A323456789', false, false],
  ['12345678', true, false],
  ['1234567(8)', true, true],
  ['1234567', false, true],
])('%s is an identity number: in the dialog %s, in the form %s', (number, inDialog, inForm) => {
  expect([identityVerification(number, 'dialog'), identityVerification(number, 'form')]).toEqual([inDialog, inForm]);
});

test.each([
  ['to be signed', agreement, false],
  ['signed', { ...agreement, sign_status: '1' }, true],
  ['expired', { ...agreement, sign_status: '2' }, true],
  ['without a field that it needs', { ...agreement, credit_code: '' }, true],
])('an agreement that is %s: whether its form can be closed', async (_, record, closes) => {
  await open(SignProtocolsModalNew, [notice, record]);
  expect(canBeClosed()).toBe(closes);
  await screen.unmount();
  await open(SignProtocolsModalNew, [record], true);
  expect(canBeClosed()).toBe(true);
});

test('a form is sent once it is whole, and can be closed after a failure', async () => {
  jest.mocked(signProtocol).mockResolvedValueOnce({ ret: 500, msg: '系统繁忙', data: undefined });
  jest.mocked(signProtocol).mockResolvedValueOnce({ ret: 200, data: 1 });
  await open(SignProtocolsModalNew, [agreement]);
  await write('乙方姓名：', '周一');
  await write('身份证号：', ' 110101199806170013');
  await write('联系电话：', '13800000006');
  await write('乙方签名：', '周二');
  await press('保存');
  expect(screen.queryByRole('alert')).toBeNull();
  await fireEvent.press(screen.getByRole('checkbox'));
  await press('保存');
  expect(screen.getByText('乙方姓名与乙方签名必须一致！')).toBeTruthy();

  await write('乙方签名：', '周一 ');
  await press('保存');
  await act(settled);
  expect(screen.getByText('提交失败--系统繁忙')).toBeTruthy();
  expect([canBeClosed(), hide.mock.calls.length]).toEqual([true, 0]);
  await press('保存');
  await act(settled);
  const signer = { user_name: '周一', id_card: '110101199806170013', user_tel: '13800000006', sign_name: '周一' };
  expect(signProtocol).toHaveBeenLastCalledWith({ id: 31, ...signer });
  expect(hide).toHaveBeenCalledTimes(1);
});

test('a double tap accepts one notice, and the next is still read', async () => {
  const first = laterReply<{ ret: number; data: unknown }>();
  jest.mocked(agreeNote).mockReturnValueOnce(first.reply as never);
  await open(SignProtocolsModal, [notice, { ...notice, id: 36, note_title: '诚信承诺' }]);
  expect(canBeClosed()).toBe(false);
  const accept = () =>
    fireEvent.press(screen.getByText(/^(我已阅读并同意|提交中)/), { nativeEvent: { pageX: 180, pageY: 400 } });
  await accept();
  await accept();
  await act(async () => first.answer({ ret: 200, data: 1 }));
  await accept();
  expect(jest.mocked(agreeNote).mock.calls).toEqual([[{ id: 35 }]]);
  expect(screen.getByText('诚信承诺')).toBeTruthy();

  now += 1000;
  jest.mocked(agreeNote).mockRejectedValueOnce(new TypeError('Failed to fetch'));
  await accept();
  await act(settled);
  expect(screen.getByText('提交失败--网络连接失败,请检查网络')).toBeTruthy();
  await press('关闭');
  expect(hide).toHaveBeenCalledTimes(1);
});

test('an older agreement asks for name and number, and leads on when it is closed', async () => {
  jest.mocked(signProtocol).mockResolvedValueOnce({ ret: 200, data: 1 });
  await open(SignProtocolsModal, [agreement, { ...agreement, id: 32, sign_status: '2' }]);
  await press('保存');
  expect(screen.getByText('请完善相关信息后再提交！')).toBeTruthy();
  await write('协议人:', '周一');
  await press('保存');
  expect(screen.getByText('请输入正确的身份证号！')).toBeTruthy();
  await write('协议人身份证号:', '110101199806170013');
  await press('保存');
  await act(settled);
  expect(jest.mocked(signProtocol).mock.calls).toEqual([
    [{ id: 31, user_name: '周一', id_card: '110101199806170013' }],
  ]);
  expect([!!screen.queryByText('已失效'), hide.mock.calls.length]).toEqual([true, 0]);
  await press('关闭');
  expect(hide).toHaveBeenCalledTimes(1);
});

test.each([
  [5_000, '29天 23时 59分'],
  [30 * 86_400_000, '0天0时0分'],
])('%s ms after it was issued, there is left to sign it: %s', async (passed, left) => {
  const created = '2027-01-01 09:00:00';
  now = getTimeStamp(created) + passed;
  await render(<SignProtocolsCountDown time={created} />);
  expect(screen.getByText(left)).toBeTruthy();
});
