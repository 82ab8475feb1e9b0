/** @jest-environment node */
import { openForTests } from './asking';

const { ask, tell, signIn } = openForTests();

/**
 * Both name one account: feedback is asked for by phone, goods and counts by id, and cancelling
 * takes both, so they must change together.
 */
const phone = '13800000005';
const user_id = 10005;

// The tests bind another number, cancel the account and cut the wait for answers to 0, so each
// needs a fresh school and a sign-in of its own.
beforeEach(async () => {
  await tell({ reset: true });
  await signIn(phone);
});

const code = (to: string, more: object) => ask('/gateway/app/CheckTool/getShortMsgCode', { phone: to, ...more });
const register = (user_phone: string) => {
  const fields = { user_phone, user_pass: 'abc123', phone_code: '123456' };
  return ask('/gateway/auth/regAndLoginNew', fields, '');
};

// A wrong code gives 0 and mustn't spoil the next try, in which the same number is bound with the
// right code and gives 1.
test('a number is bound with its code, unless another account has it', async () => {
  const bind = (user_phone: string, phone_code = '123456') =>
    ask('/gateway/app/UserLogin/editUserPhone', { current_id: user_id, user_phone, phone_code });
  expect((await code('13800000001', { type: 'register' })).data.status).toBe('fail');
  expect((await code('13900000005', { type: 'register' })).data.status).toBe('success');
  expect((await bind('13900000005', '000000')).data.code).toBe(0);
  expect((await bind('13900000005')).data.code).toBe(1);
  expect((await ask('/user/app/App/getUser')).data.user_phone).toBe('13900000005');
});

// The wrong code (0) must leave the account alive for the right one (1) to end it. The phone stays
// the same when it registers again, so only the id tells the new account from the old.
test('a cancelled account is gone, and its number begins anew', async () => {
  expect((await ask(`/user/app/cancle/check?id=${user_id}`)).data).toBe(false);
  const end = { id: user_id, phone, reason: '不再考试了' };
  expect((await ask('/gateway/app/cancle/sendCode', end)).data.status).toBe('success');
  expect((await ask('/gateway/app/cancle/doCancle', { ...end, code: '654321' })).data).toBe(0);
  expect((await ask('/gateway/app/cancle/doCancle', { ...end, code: '123456' })).data).toBe(1);
  expect((await ask('/user/app/App/getUser')).ret).toBe(401);
  const { code: refused, info } = (await register(phone)).data;
  expect([refused, info.tokens.user.id]).not.toContain(user_id);
  // The new account sends its own token, as the one from beforeEach belongs to the account that is
  // gone.
  expect(
    (await ask(`/user/app/cancle/check?id=${info.tokens.user.id}`, {}, info.tokens.tokens.access_token)).data,
  ).toBe(true);
});

// The udid stays the same, so the visitor does too until he registers. Here code 0 means success,
// while binding a number gives 1.
test('who registers as a visitor leaves his device to a new visitor', async () => {
  const visit = async () => (await ask('/user/auth/visitorLogin', { udid: 'phone-1' }, '')).data;
  const { tokens, user } = await visit();
  expect((await visit()).user.id).toBe(user.id);
  await code('13900000009', { type: 'register' });
  const fields = { user_phone: '13900000009', user_pass: 'abc123', phone_code: '123456' };
  expect((await ask('/gateway/auth/updateVisitor', fields, tokens.access_token)).data.code).toBe(0);
  const next = (await visit()).user;
  expect(next).toMatchObject({ is_visitor: 1 });
  expect(next.id).not.toBe(user.id);
});

test('feedback is listed, then answered, and reading the answer lowers the counts', async () => {
  const adverts = (service: string, fields: object) => ask(`/adverts/?service=${service}`, fields);
  const list = async () => (await adverts('App.FeedBack.GetFeedbackByPhoneNew', { phone })).data.feed_back_list;
  const counts = async () => (await adverts('NApp.Advmsg.unreadNewMsgNum', { user_id, major_id: 3 })).data;
  // The student may have unread messages already, so later counts are compared with these: from 1
  // and 4, say, they stay so while the feedback waits, become 2 and 5 once it is answered, and
  // fall back when it is read.
  const before = await counts();
  await adverts('App.FeedBack.AddFeedback', { phone, content: '收不到验证码', type: 3, img: 'a.png,b.png' });
  expect((await list())[0]).toMatchObject({ content: '收不到验证码', img: 'a.png,b.png', status: '0' });
  expect(await counts()).toEqual(before);
  // This also reaches feedback already sent, so the test needn't wait.
  await tell({ minutesToAnswer: 0 });
  const [{ status, is_read, msg_id }] = await list();
  expect([status, is_read]).toEqual(['1', '0']);
  const more = { feedbackUnreadMsgCt: before.feedbackUnreadMsgCt + 1, allUnreadMsgCt: before.allUnreadMsgCt + 1 };
  expect(await counts()).toEqual(more);
  const read = await adverts('NApp.Advmsg.setReadStatusNew', { user_id, msg_id, type: 'personal_msg' });
  expect(read.data.code).toBe(0);
  expect(await counts()).toEqual(before);
});

test('goods are appraised once, by who has them, and shown when the school has read it', async () => {
  const state = async (goods_id: number) =>
    (await ask('/goods/app/goods/isexitappraise', { user_id, goods_id })).data.code;
  const write = async (goods_id: number, content: string) => {
    const fields = { user_id, goods_id, score: 4, content, image_url: '' };
    return (await ask('/gateway/newpay/app/goods/addgoodsappraise', fields)).data.code;
  };
  const { data } = await ask('/goods/app/goods/getmygoods', { user_id });
  const states = await Promise.all(data.map(({ id }: { id: number }) => state(id)));
  // Goods may share a state, hence the sets: each of the five must occur, and no other.
  expect(new Set(states)).toEqual(new Set([0, -1, 1, -2, -3]));
  expect(await write(602, '很好')).toBe(1);
  // A refused text (1) mustn't use up the one appraisal of 603, so the next is still taken (0).
  expect(await write(603, '加微信领资料')).toBe(1);
  expect(await write(603, '例题讲得很透')).toBe(0);
  expect(await state(603)).toBe(2);
  await tell({ minutesToAnswer: 0 });
  expect(await state(603)).toBe(1);
  const page = await ask('/gateway/newpay/app/goods/detailNew', { id: 603, user_id });
  expect(page.data.appraise[0]).toMatchObject({ content: '例题讲得很透', score: 4 });
});

test('an agreement signed on paper is handed in as a picture', async () => {
  const list = async () => (await ask('/user/app/NewUser/getProtocol', { user_id })).data;
  // protocol_url is the number 1 until a picture is handed in, then its address as text.
  const [{ series_number, protocol_url }] = await list();
  expect(protocol_url).toBe(1);
  await ask('/user/app/NewUser/uploadProtocol', { user_id, series_number, protocol_url: 'https://pictures/1' });
  expect((await list())[0].protocol_url).toBe('https://pictures/1');
});
