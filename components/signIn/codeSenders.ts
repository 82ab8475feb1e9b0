import type { Reply } from '../../core/requests';
import { getState } from '../../core/store';
import { cancleSendCode } from '../../services/account';
import {
  appleBindPhoneValidate,
  bindPhoneValidate,
  GetBackValidate,
  GetValidate,
  getAppGetCodee,
} from '../../services/signIn';
import type { CodeSender } from './useSmsCode';

type OldAnswer = Reply<{ send_status: string; result?: { statusMsg?: string } }>;

/** The older senders answer in other fields. */
const renamed = (reply: OldAnswer): Reply<{ status?: string; msg?: string }> =>
  reply && { ...reply, data: reply.data && { status: reply.data.send_status, msg: reply.data.result?.statusMsg } };

const registration = (user_phone: string) => GetValidate({ user_phone, type: 'register' }).then(renamed);

/** How each screen has its SMS code sent. */
export const codeSenders = {
  login: { send: (user_phone) => getAppGetCodee({ user_phone }), unit: '秒后重发' },
  bindPhone: { send: (phone) => bindPhoneValidate({ phone, type: 'bindPhone' }) },
  appleBindPhone: { send: (user_phone) => appleBindPhoneValidate({ user_phone }).then(renamed) },
  register: { send: registration, registered: { wanted: 0, otherwise: '用户已存在，请登录' } },
  retrieve: {
    send: (phone) => GetBackValidate({ phone, type: 'retrievePassword' }),
    registered: { wanted: 1, otherwise: '用户不存在，请注册' },
  },
  upgrade: {
    send: registration,
    registered: { wanted: 0, otherwise: '用户已存在' },
    phoneMessage: '请输入正确手机号',
    sentMessage: '已发送验证码',
    failMessage: '发送失败',
  },
  newPhone: {
    send: (phone) => bindPhoneValidate({ phone, type: 'register' }),
    lostMessage: '验证码发送失败err-',
    unit: 's后重发',
  },
  cancellation: {
    send: (phone) => cancleSendCode({ phone, id: getState().app.user.id }),
    isOwnNumber: true,
    unit: '秒后重发',
  },
} satisfies Record<string, CodeSender>;
