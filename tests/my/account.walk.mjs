import { walk } from '../phones/walk.mjs';

walk(
  'a student changes his picture, birthday and nickname, and is asked for a number',
  { as: ['13800000003', 3, 'UserInfo'] },
  async ({ see, hear, gone, tap, tell, write }) => {
    await tap('头像');
    await tap('从相册选一张照片');
    await gone('从相册选一张照片');
    await tap('生日');
    await see('1991年');
    await tap('9日');
    await tap('确认');
    await see('1991-1-9');
    await tap('昵称');
    await write('输入昵称', '今年必过');
    await tell({ path: '/app/NewUser/updateUser', delay: 1500 });
    await tap('保存');
    await hear('正在提交');
    await see('保存成功');
    await hear('保存成功');
    await tap('绑定手机');
    await write('请输入要绑定的手机号', '139');
    await tap('获取验证码');
    await see('请输入正确的手机号');
    await hear('请输入正确的手机号');
    await tap('返回');
    await see('退出登录');
  },
);

walk(
  'an account is given up',
  { as: ['13800000003', 3, 'PrivacyVerificationLogout'], isSmall: true },
  async ({ see, tap, write }) => {
    await write('注销原因', '已经通过考试');
    await tap('下一步');
    await write('验证码', '123456');
    await tap('注销账号');
    await see('注销提示');
  },
);

walk(
  'a birthday is chosen by ear, and a question put away',
  { as: ['13800000003', 3, 'UserInfo'], isByEar: true },
  async ({ see, gone, tap }) => {
    await see('生日 1991-01-08');
    await tap('生日 1991-01-08');
    await tap('9日');
    await tap('确认');
    await see('生日 1991-1-9');
    await tap('退出登录');
    await see('确定退出账号？');
    await tap('收起');
    await gone('确定退出账号？');
  },
);
