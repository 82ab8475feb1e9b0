import { showToast } from '../core/messages';

type Rule = [holds: boolean, otherwise: string];

/** Whether all rules hold; else the user is told of the first that does not. */
export function passes(rules: Rule[], duration?: number) {
  const broken = rules.find(([holds]) => !holds);
  if (broken) showToast({ msg: broken[1], duration });
  return !broken;
}

export const wrongPhone = '请输入正确的手机号';
export const wrongPassword = '密码由6-12位字母和数字组成';
