import type { Asked } from './asked.ts';

/** The code in every message that the school "sends". */
const smsCode = '123456';

export function sendCode({ school }: Asked, phone: string) {
  school.codesSent.add(phone);
  return { status: 'success', send_status: 'success', msg: '发送成功', result: { statusMsg: '发送成功' } };
}

/** No code went out. */
export const notSent = (msg: string) => ({ status: 'fail', send_status: 'fail', msg, result: { statusMsg: msg } });

export const codeIsRight = ({ school }: Asked, phone: string, code: string) =>
  school.codesSent.has(phone) && code === smsCode;
