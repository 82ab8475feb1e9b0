/*
 * Checks what becomes of a text when the school's answer to it is missing, late or a refusal. The
 * first test goes through a table of things a student can write: each entry names the page, the
 * taps that send it, the path it goes to and the message expected. The others follow a question,
 * an error report and a note through failure and return, where the text has to be kept and not
 * sent twice. How often a path was asked is counted from the requests the phone noted.
 */
import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import type { RouteName } from '../../core/navigation/index.ts';
import type { ParamsArgument } from '../../core/navigation/types.ts';
import { type Phone, startPhone } from '../support/phone.ts';

const student = '13800000005';

let phone: Phone;
afterEach(() => phone.stop());

const fill = (name: string, text: string) => phone.labelled(name).fill(text);
/**
 * Counts the requests whose address ends in the given path. The path becomes part of a pattern, so
 * signs with a meaning there have to be escaped by the caller.
 */
const asked = async (path: string) => (await phone.asked(new RegExp(`${path}$`))).length;

interface Writing {
  /**
   * The page to open, followed by its parameters if it takes any.
   */
  where: [RouteName, ...unknown[]];
  /** The last tap sends it. */
  write(): Promise<void>;
  /**
   * The request that is left without an answer; it is also the one counted at the end.
   */
  path: string;
  said: string;
  /** Where the student finds it. */
  look?(): Promise<void>;
}

/** What was taken, but not answered. */
const writings: Record<string, Writing> = {
  'a question': {
    where: ['AnswerList', { localIndexData: null }],
    async write() {
      await phone.tap('去提问');
      await fill('问题描述:', '存货跌价准备什么时候转回？');
      await phone.tap('提交');
    },
    path: '/answer/submitQuestion',
    said: '提问“存货跌价准备什么时候转回…”可能已经提交，请先到“答疑”的“待解决”中查看，不要重复提问。',
    async look() {
      await phone.goBack();
      await phone.tap('待解决');
      await phone.see('存货跌价准备什么时候转回？');
      await phone.tap('去提问');
      // The question is known to have been taken by now, so the form must not offer it a second
      // time.
      assert.equal(await phone.labelled('问题描述:').inputValue(), '');
    },
  },
  'a follow-up': {
    where: ['AnswerList', { localIndexData: null }],
    async write() {
      await phone.labelled('未读').first().click();
      await phone.tap('追问');
      await phone.see('3次追问次数');
      await fill('问题描述:', '能举个例子吗？');
      await phone.tap('提交');
    },
    path: '/answer/submitQuestion',
    said: '追问“能举个例子吗？”可能已经提交，请先到答疑详情中查看，不要重复追问。',
    async look() {
      await phone.goBack();
      await phone.see('能举个例子吗？');
    },
  },
  'a comment': {
    where: ['ArticleDetail', { infoId: 9002, accountId: 11 }],
    async write() {
      await phone.tap('说点什么...');
      await fill('评论', '表格很清楚');
      await phone.tap('添加');
    },
    path: '/content/Api/SaveInfoComment',
    said: '评论“表格很清楚”可能已经提交，请先查看评论列表，不要重复发布。',
    look: () => phone.see('表格很清楚'),
  },
  'a blessing': {
    where: ['SendBlessing', { teacherId: 1 }],
    async write() {
      await phone.tap('无');
      await fill('我的祝福', '老师辛苦了');
      await phone.labelled('立即发送').click();
    },
    path: '/course/app/Teacher/addTeacherBless',
    said: '祝福“老师辛苦了”可能已经提交，审核通过后会显示在老师主页。',
  },
  'an appraisal': {
    where: ['sendLearnExprience', { pageType: 'liveList', courseIndexId: 5100 }],
    async write() {
      await phone.labelled('5星').click();
      await fill('我的学员评价', '讲得细');
      await phone.tap('立即发送');
    },
    path: '/course/app/courseAppraise/add',
    said: '评价“讲得细”可能已经提交，审核通过后会显示在学员评价中。',
  },
  'an agreement on paper': {
    where: ['AgreementList'],
    async write() {
      await phone.tap('上传协议');
      await phone.pickPictures('选择图片', 'desk');
      await phone.labelled('已选图片').waitFor();
      await phone.tap('上传协议');
    },
    path: '/app/NewUser/uploadProtocol',
    said: '协议可能已经提交，请先到“查看协议”中查看，不要重复提交。',
    async look() {
      await phone.goBack();
      // Waits for the fourth button of this name, as the list shows one for each agreement that
      // can be looked at.
      await phone.shown('查看协议').nth(3).waitFor();
    },
  },
  'a feedback': {
    where: ['Feedbook'],
    async write() {
      await phone.tap('其他建议');
      await fill('您的问题与意见', '希望有平板版');
      await phone.tap('提交');
    },
    path: '/?service=App.FeedBack.AddFeedback',
    said: '反馈“希望有平板版”可能已经提交，请先到“反馈记录”中查看，不要重复提交。',
    async look() {
      await phone.tap('反馈记录');
      await phone.see('希望有平板版');
    },
  },
};

test('what the school took without an answer is said to be there perhaps, and where', async () => {
  phone = await startPhone();
  for (const [name, { where, write, path, said, look }] of Object.entries(writings)) {
    // Clears what the entry before told the school, so that the entries don't depend on their
    // order.
    await phone.tell({ reset: true });
    await phone.openAs(student, 3, ...(where as [RouteName, ...ParamsArgument<RouteName>]));
    // Told after the page has opened and for one request only; the look at the list afterwards
    // gets ordinary answers.
    await phone.tell({ path, unanswered: true, times: 1 });
    await write();
    await phone.see(said);
    await phone.tap('知道了');
    // Not every entry has a place to look: a blessing or an appraisal shows only after approval,
    // as its message says.
    await look?.();
    // One request and no more: nothing was sent again behind the student's back. The question mark
    // in the path of the feedback would otherwise make the slash before it optional instead of
    // standing for itself.
    assert.equal(await asked(path.replace('?', '\\?')), 1, name);
  }
});

for (const os of ['android', 'ios'] as const) {
  test(`a question that fails once its page was left is there when the student asks again (${os})`, async () => {
    phone = await startPhone({ os, ...(os === 'ios' && { width: 393, height: 852 }) });
    await phone.openAs(student, 3, 'AnswerList', { localIndexData: null });
    await phone.tap('去提问');
    await phone.tap('财务管理');
    await fill('问题描述:', '杠杆系数怎么记？');
    await phone.pickPictures('上传图片', 'desk');
    await phone.labelled('删除图片').waitFor();
    // The refusal takes 1500 ms. The student leaves after about 400, so it reaches him when the
    // form is no longer open.
    await phone.tell({ path: '/answer/submitQuestion', delay: 1500, ret: 500, msg: '系统繁忙' });
    await phone.tap('提交');
    await phone.page.waitForTimeout(400);
    // What he changed now would not go along.
    await phone.labelled('问题描述:').click({ force: true });
    await phone.page.keyboard.type('？');
    await phone.labelled('删除图片').click({ force: true });
    await phone.goBack();
    await phone.see('提问“杠杆系数怎么记？”未提交成功，系统繁忙');

    // The refusal is replaced by a slow success; 4000 ms leave time to go back, open the form
    // again and tap the resting button.
    await phone.tell({ path: '/answer/submitQuestion', delay: 4000 });
    await phone.tap('去提问');
    await phone.labelled('删除图片').waitFor();
    // The text is the one that was sent, without the question mark typed afterwards, and the
    // picture is there in spite of the tap on its delete button.
    assert.equal(await phone.labelled('问题描述:').inputValue(), '杠杆系数怎么记？');
    await phone.tap('提交');
    await phone.page.waitForTimeout(400);
    await phone.goBack();
    // Until it is known to have arrived, it rests.
    await phone.tap('去提问');
    await phone.page.waitForTimeout(400);
    await phone.labelled('正在提交').click();
    await phone.see('正在提交中');
    await phone.see('提交成功！老师将尽快给予答复！');
    // Once the question has arrived, its draft has to go, or the next one would start with the old
    // text.
    await phone.page.waitForFunction(() => [...document.querySelectorAll('textarea')].every(({ value }) => !value));
    await phone.goBack();
    await phone.tap('待解决');
    await phone.tap('财务管理');
    await phone.see('杠杆系数怎么记？');
    // The refused attempt and the successful one. The tap on the resting button sent nothing.
    assert.equal(await asked('submitQuestion'), 2);
  });

  test(`an error report goes out one at a time, and waits at its question until it is taken (${os})`, async () => {
    phone = await startPhone({ os });
    const report = async () => {
      await phone.labelled('设置').click();
      await phone.labelled('题目纠错').click();
    };
    // Opens the practice from the chapter list; it is needed twice, since the student leaves the
    // question and comes back.
    const practise = async () => {
      await phone.see('第一章 存货');
      await phone.shown('章节练习').last().click();
    };
    await phone.openAs(student, 3, 'TikuChapterlist');
    await practise();
    await phone.tap('我知道了');
    await report();
    await phone.tap('答案错误');
    await fill('描述', '应选 B');
    // After 4000 ms the report is refused; until then the student can open the form again and find
    // it busy.
    await phone.tell({ path: '/app/FeedBack/updateFeedBack', delay: 4000, ret: 500 });
    await phone.tap('提交');
    await report();
    await phone.see('正在提交');
    await phone.tap('正在提交');
    await phone.see('正在提交中');
    await phone.tap('取消');
    await phone.goBack();
    await phone.see('纠错“应选 B”未提交成功');
    // The second tap during the sending only brought a hint, not another request.
    assert.equal(await asked('updateFeedBack'), 1);

    // From here on the school takes the report, without delay or refusal.
    await phone.tell({ path: '/app/FeedBack/updateFeedBack' });
    await practise();
    await report();
    assert.equal(await phone.labelled('描述').inputValue(), '应选 B');
    await phone.tap('提交');
    await phone.see('提交成功');
  });
}

test('a note of a student whose sign-in has ended waits for him, at whichever question he writes it', async () => {
  phone = await startPhone();
  const path = '/app/Intelligent/saveQuestionNote';
  const note = async (text: string) => {
    await phone.tap('解析');
    await phone.tap('+ 添加笔记');
    await fill('题目笔记', text);
    await phone.tap('添加');
  };
  await phone.openAs('13800000003', 3, 'TikuChapterlist');
  await phone.see('第一章 存货');
  await phone.shown('章节练习').last().click();
  await phone.tap('我知道了');
  // The code ends the sign-in, and only the first note gets it.
  await phone.tell({ path, ret: 414, times: 1 });
  await note('第一题');
  await phone.see('您已被迫下线');
  await phone.tap('确认');
  await phone.see('账号密码登录');
  // Leaves the sign-in page without signing in, then cancels to be at the question again and goes
  // on to another one as a visitor.
  await phone.goBack();
  await phone.tap('取消');
  await phone.swipeOn();
  await phone.page.waitForTimeout(500);
  await note('第二题');
  await phone.see('您没有使用权限，请登录后进行体验！');
  // Still one: the second note was stopped in the app, which asks for a sign-in before it sends
  // anything.
  assert.equal(await asked(path), 1);
});
