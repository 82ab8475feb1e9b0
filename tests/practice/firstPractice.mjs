/** A new student wants to practise, and fills in the sign-in page that this brings. */
export async function askToPractise({ os, tap, write }) {
  if (os === 'android') await tap('同意');
  await tap('会计中级');
  await tap('题库');
  await tap('章节练习');
  await tap('确认');
  await write('请输入手机号', '13800000003');
  await write('请输入密码', 'abc123');
}
