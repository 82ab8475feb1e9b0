/*
 * Reads and changes user records directly on the account objects of the school. Changes pass
 * through `ownAccount`, which compares the sent id with the sign-in, while avatars can be read for
 * other users as well.
 */
import { type Answers, type Asked, Refusal } from '../asked.ts';
import { findAccount } from '../school.ts';

/** Users change only their own record. */
function ownAccount(asked: Asked) {
  if (asked.number('id') !== asked.account.user.id) throw new Refusal('用户信息不符');
  return asked.account;
}

/**
 * The asker's own record is skipped by object identity, so keeping one's nickname does not count
 * as taking it. An empty name is never taken.
 */
const isTaken = ({ school, account }: Asked, name: string) =>
  name !== '' && school.accounts.some(({ user }) => user !== account.user && user.user_nicename === name);

/** What users change about themselves. */
export const profile: Answers = {
  '/app/NewUser/checkNickname': (asked) => (isTaken(asked, asked.text('nicename')) ? 1 : 0),
  '/app/NewUser/updateUser': (asked) => {
    const { user } = ownAccount(asked);
    // Checked before the first assignment, so a taken nickname leaves the other fields unchanged
    // too.
    if (isTaken(asked, asked.optional('user_nicename'))) return { code: 0, msg: '昵称已存在！' };
    // An empty or absent field keeps the old value, so this request can replace a value but not
    // blank it.
    user.sex = asked.optional('sex') || user.sex;
    for (const field of ['birthday', 'user_nicename', 'user_qq'] as const)
      user[field] = asked.optional(field) || user[field];
    return { code: 1 };
  },
  '/app/NewUser/saveHeadPortrait': (asked) => {
    ownAccount(asked).user.image_icon = asked.text('image_icon');
    return { status: 1 };
  },
  '/app/NewUser/editUserPass': (asked) => {
    const account = ownAccount(asked);
    if (account.password !== asked.text('user_pass')) throw new Refusal('原密码错误');
    if (asked.text('new_pass') !== asked.text('repeat_pass')) throw new Refusal('两次密码输入不一致');
    account.password = asked.text('new_pass');
    return { code: 1 };
  },
  '/app/NewUser/getAvatar': (asked) =>
    asked
      .text('ids')
      .split(',')
      .map((id) => {
        // An unknown id still gets an entry with the default picture, so the reply matches the ids
        // sent, one for one and in order.
        const user = findAccount(asked.school, Number(id))?.user;
        return { id: Number(id), image_icon: user?.image_icon || asked.optional('default_url') };
      }),
  '/app/NewUser/getCopyright': () => ({ copyright: '© Tarvel网校' }),
};
