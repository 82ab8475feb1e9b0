import { type Answers, type Asked, Refusal } from '../asked.ts';
import { codeIsRight, notSent, sendCode } from '../codes.ts';
import { buyerOf } from '../mall/buyers.ts';
import { holds } from '../mall/skus.ts';
import { cancelAccount, findByPhone } from '../school.ts';

function ownAccount(asked: Asked, field: string) {
  if (asked.number(field) !== asked.account.user.id) throw new Refusal('用户信息不符');
  return asked.account;
}

/** The gateway's part of what a code sent to a phone confirms: another number, or the end of the account. */
export const accountEnd: Answers = {
  '/app/UserLogin/editUserPhone': (asked) => {
    const { user } = ownAccount(asked, 'current_id');
    const phone = asked.text('user_phone');
    if (!codeIsRight(asked, phone, asked.text('phone_code'))) return { code: 0, msg: '验证码错误' };
    if (findByPhone(asked.school, phone)) return { code: 0, msg: '该手机号已注册' };
    user.user_phone = phone;
    return { code: 1 };
  },
  '/app/cancle/sendCode': (asked) => {
    const { user } = ownAccount(asked, 'id');
    const phone = asked.optional('phone');
    return phone && phone === user.user_phone ? sendCode(asked, phone) : notSent('该账号没有绑定这个手机号');
  },
  '/app/cancle/doCancle': (asked) => {
    const account = ownAccount(asked, 'id');
    asked.text('reason');
    const { user_phone } = account.user;
    if (asked.text('phone') !== user_phone || !codeIsRight(asked, user_phone, asked.text('code'))) return 0;
    cancelAccount(asked.school, account);
    return 1;
  },
};

/** The user server's part: true when the account holds nothing that still runs. */
export const accountCheck: Answers = {
  '/app/cancle/check': (asked) => {
    const { user, vip } = ownAccount(asked, 'id');
    return vip.length === 0 && !buyerOf(asked.school, user.id).orders.some((order) => holds(asked.school, order));
  },
};
