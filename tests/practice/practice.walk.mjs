/*
 * Practises on both phones: a new student's first answers and their return after a restart, then
 * two details of the question page, its dimming and its calculator. The first walk has two visits,
 * and the second relies on what the first left on the phone.
 */
import assert from 'node:assert/strict';
import { walk } from '../phones/walk.mjs';
import { askToPractise } from './firstPractice.mjs';

walk(
  'a first practice, and the last answer again after a restart',
  {},
  async (hand) => {
    const { tap, see, swipe, back, leaveAndReturn } = hand;
    await askToPractise(hand);
    await tap('已阅读并同意');
    await tap('登录');
    await tap('章节练习');
    await see('第一章 存货');
    await tap('章节练习');
    await tap('我知道了');
    // Three answers, each with a swipe, lead to 4/8.
    for (const option of ['A', 'B', 'A']) {
      await tap(option);
      await swipe();
    }
    await leaveAndReturn();
    await see('4/8');
    await back();
    await see('继续答题：第一章 存货');
    await back();
    await see('集中提分');
  },
  async ({ tap, see }) => {
    await tap('题库');
    await tap('章节练习');
    await tap('继续答题：第一章 存货');
    // After a restart the chapter opens at the last answered question, the third, not at the
    // fourth, where he had left.
    await see('3/8');
  },
);

walk(
  'what dims a page reaches the lower edge',
  { as: ['13800000003', 3, 'TikuChapterlist'] },
  async ({ screen, tap, see, find }) => {
    await see('第一章 存货');
    await tap('章节练习');
    await tap('我知道了');
    await tap('设置');
    await see('关闭设置');
    const [{ y, height }] = find('关闭设置');
    // Top plus height is the lower edge, which must fall exactly on that of the screen.
    assert.equal(y + height, screen.height);
  },
);

walk(
  'a result of the calculator is read out',
  { as: ['13800000003', 3, 'TikuChapterlist'] },
  async ({ see, tap, hear }) => {
    await see('第一章 存货');
    await tap('章节练习');
    await tap('我知道了');
    await tap('计算器');
    for (const key of ['7', '+', '2', '=']) await tap(key);
    await hear('结果 9');
  },
);
