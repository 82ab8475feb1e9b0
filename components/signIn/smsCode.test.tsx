import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { currentToast, hideToast } from '../../core/messages/toast';
import { dispatch } from '../../core/store';
import { startAnew } from '../../models/testStore';
import { getGraphicValidation, submitGraphicValidation, UserIsExist } from '../../services/signIn';
import { GraphicValidationView } from './GraphicValidationView';
import { type CodeSender, useSmsCode } from './useSmsCode';

jest.mock('../../services/signIn');

const picture = jest.mocked(getGraphicValidation);
const judge = jest.mocked(submitGraphicValidation);
const send = jest.fn<ReturnType<CodeSender['send']>, [string]>();
const toast = () => currentToast.get()?.msg;

const wait = (ms: number) => act(async () => void (await jest.advanceTimersByTimeAsync(ms)));

/** Drags the knob and lets go of it. */
async function drag(distance: number) {
  const knob = screen.getByLabelText('滑块');
  await fireEvent(knob, 'responderGrant', { nativeEvent: { pageX: 50 } });
  await fireEvent(knob, 'responderMove', { nativeEvent: { pageX: 50 + distance } });
  await fireEvent(knob, 'responderRelease', { nativeEvent: { pageX: 50 + distance } });
  await wait(0);
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.resetAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  startAnew();
  dispatch({ type: 'app/updateState', payload: { access_token: 'a' } });
  picture.mockResolvedValue({ ret: 200, data: 'picture' });
  judge.mockResolvedValue({ ret: 200, data: true });
  send.mockResolvedValue({ ret: 200, data: { status: 'success' } });
});
afterEach(() => {
  hideToast();
  jest.useRealTimers();
});

describe('the slider check', () => {
  const host = { sendVerificationClick: jest.fn(), closeVisibleModal: jest.fn() };
  const open = async () => {
    const view = await render(<GraphicValidationView {...host} userPhone="13800000001" visible />);
    await wait(0);
    picture.mockClear();
    return view;
  };

  test.each([230, -10])('a finger that travels %p is judged by just that', async (distance) => {
    await open();
    await drag(distance);
    expect(judge).toHaveBeenCalledWith({ offset: distance });
  });

  test('once passed it hands the phone number back a second later, and closes', async () => {
    await open();
    await drag(120);
    await wait(999);
    expect(host.sendVerificationClick).not.toHaveBeenCalled();
    await wait(1);
    expect(host.sendVerificationClick).toHaveBeenCalledWith('13800000001');
    expect(host.closeVisibleModal).toHaveBeenCalledTimes(1);
    expect(picture).not.toHaveBeenCalled();
  });

  test('a host that is gone is not called', async () => {
    const { unmount } = await open();
    await drag(120);
    await unmount();
    await wait(2000);
    expect(host.sendVerificationClick).not.toHaveBeenCalled();
  });

  test.each([
    ['refused', async () => ({ ret: 500, msg: '没对上' }), '提交验证失败msg---没对上'],
    ['answered without a verdict', async () => ({ ret: 200, data: '' }), '提交验证失败msg---'],
    ['lost', async () => Promise.reject(new Error('断网')), '提交验证失败err---网络连接失败,请检查网络'],
  ])('an attempt that is %s gets a new picture once the knob has run back', async (_, answer, message) => {
    judge.mockImplementation(answer);
    await open();
    await drag(60);
    expect(toast()).toBe(message);
    expect(screen.queryByText('滑动箭头验证')).toBeNull();
    expect(picture).not.toHaveBeenCalled();
    await wait(1200);
    expect(picture).toHaveBeenCalledTimes(1);
    expect(screen.getByText('滑动箭头验证')).toBeOnTheScreen();
  });
});

interface ScreenProps {
  phone: string;
  sender: CodeSender;
  tell?: (msg: string) => void;
}

function Screen({ phone, sender, tell }: ScreenProps) {
  const code = useSmsCode(phone, sender, tell);
  return (
    <>
      <Text onPress={code.press}>{code.text}</Text>
      {code.check}
    </>
  );
}

describe('the code button', () => {
  const show = (phone = '13800000001', more: Partial<CodeSender> = {}) =>
    render(<Screen phone={phone} sender={{ send, ...more }} />);
  const press = async (text: string) => {
    await fireEvent.press(screen.getByText(text));
    await wait(0);
  };
  const isChecking = () => screen.queryByLabelText('滑块') !== null;

  test('counts for 61 seconds after a code was sent, and does nothing meanwhile', async () => {
    await show();
    await press('获取验证码');
    await drag(120);
    await wait(1000);
    expect(send).toHaveBeenCalledWith('13800000001');
    expect(toast()).toBe('手机验证码已发送！');
    await press('60s');
    expect(isChecking()).toBe(false);
    await wait(60_000);
    expect(screen.getByText('0s')).toBeOnTheScreen();
    await wait(1000);
    await press('获取验证码');
    expect(isChecking()).toBe(true);
  });

  test("goes to the account's own number whatever its form, and says in the page's own way that a request was lost", async () => {
    const tell = jest.fn();
    send.mockRejectedValue(new TypeError('Failed to fetch'));
    await render(<Screen phone="" sender={{ send, isOwnNumber: true, lostMessage: '发送失败-' }} tell={tell} />);
    await press('获取验证码');
    await drag(120);
    await wait(1000);
    expect([tell.mock.calls, toast()]).toEqual([[['发送失败-网络连接失败,请检查网络']], undefined]);
  });

  test.each([
    [{ ret: 200, data: { status: 'fail', msg: '今日次数已用完' } }, '今日次数已用完'],
    [{ ret: 200, data: { status: 'fail' } }, '发送失败'],
    [{ ret: 500, msg: '系统繁忙' }, '系统繁忙'],
  ])('says why after %j, and can be pressed again', async (reply, message) => {
    send.mockResolvedValue(reply);
    await show();
    await press('获取验证码');
    await drag(120);
    await wait(1000);
    expect(toast()).toBe(message);
    await press('获取验证码');
    expect(isChecking()).toBe(true);
  });

  test.each([
    ['12800000001', 0, '请输入正确的手机号'],
    ['13800000001', 1, '用户已存在'],
    ['13800000001', '0', undefined],
  ])('for %s, registered %p, says %p', async (phone, userisexist, message) => {
    jest.mocked(UserIsExist).mockResolvedValue({ ret: 200, data: { userisexist } });
    await show(phone, { registered: { wanted: 0, otherwise: '用户已存在' } });
    await press('获取验证码');
    expect(toast()).toBe(message);
    expect(isChecking()).toBe(message === undefined);
  });
});
