import { walk } from './played/walk.mjs';

walk(
  'first',
  {},
  async ({ os, tap, see, write, swipe, wait, leave, comeBack, back, swipeBack }) => {
    const next = () => swipe({ x: 300, y: 300 }, { x: 80, y: 305 });
    /** From a screen that the iPhone's swipe may not close, its arrow leads back. */
    const close = () => (os === 'ios' ? tap('返回') : back());
    const goBack = () => (os === 'ios' ? swipeBack() : back());
    if (os === 'android') await tap('同意');
    await tap('会计中级');
    await tap('题库');
    await tap('章节练习');
    await tap('确认');
    await write('请输入手机号', '13800000003');
    await write('请输入密码', 'abc123');
    await tap('已阅读并同意');
    await tap('登录');
    await tap('章节练习');
    await see('第一章 存货');
    await tap('章节练习');
    await tap('我知道了');
    for (const option of ['A', 'B', 'A']) {
      await tap(option);
      await next();
    }
    leave();
    await wait(100);
    comeBack();
    await see(/^4\//);
    await close();
    await see('继续答题：第一章 存货');
    await goBack();
    await see('集中提分');
  },
  async ({ tap, see }) => {
    await tap('题库');
    await tap('章节练习');
    await tap('继续答题：第一章 存货');
    await see(/^3\//);
  },
);
