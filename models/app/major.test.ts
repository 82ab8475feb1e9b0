import { currentToast, hideToast } from '../../core/messages/toast';
import type { Reply } from '../../core/requests/types';
import { appConfig } from '../../core/settings';
import { local } from '../../core/storage';
import { dispatch, getState } from '../../core/store';
import { noAdverts } from '../../services/adverts';
import { GetMajorAuth } from '../../services/majors';
import type { HelperVideo, Major } from '../../services/records';
import { visitorLoginAction } from '../../services/signIn';
import { laterReply, majorOf as readMajor, route, settled, startAnew } from '../testStore';
import { comingRights, dropChoice } from './major';

jest.mock('../../services/signIn');
jest.mock('../../services/majors');

const rights = jest.mocked(GetMajorAuth);
const signIn = jest.mocked(visitorLoginAction);

const majorOf = (id: number, names = ['A', 'B', 'C'], more: Partial<Major> = {}) =>
  readMajor({
    id,
    major_name: `专业${id}`,
    belong: 1,
    belong_name: '学院',
    subjects: names.map((subject_name, place) => ({ id: id * 10 + place, subject_name })),
    ...more,
  });
const good = <T>(data: T) => ({ ret: 200, status: 200, data });
const app = () => getState().app;
const held = () => app().majorWithSubjectMsg.map(({ id }) => id);
const choose = (majorId: number, isRouterType?: 'tk') =>
  dispatch({ type: 'app/getSubjectsByMajor', payload: { majorId, isRouterType } });

beforeEach(() => {
  jest.resetAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  startAnew();
  hideToast();
  dispatch({ type: 'app/updateState', payload: { access_token: 'a', refresh_token: 'r', user: { id: 7 } } });
  rights.mockImplementation(async ({ major_id }) => good(majorOf(Number(major_id))));
});

test('a choice makes the major and its first subject current and opens the home tabs', async () => {
  dispatch({
    type: 'app/updateState',
    payload: { tikuExtensionInfo: noAdverts, majorWithSubjectMsg: [majorOf(2), majorOf(3, [])] },
  });
  const testlib_module_config = [{ type: 1, auto_next: 1, auto_analysis: 0 }];
  rights.mockResolvedValue(good(majorOf(3, ['A', 'B'], { testlib_module_config })));
  await expect(choose(3)).resolves.toBe(true);
  expect(rights).toHaveBeenCalledWith({ id: 7, major_id: 3 });
  expect(app()).toMatchObject({
    tikuExtensionInfo: null,
    currentMajor: {
      collectId: 1,
      collectName: '学院',
      majorId: 3,
      majorName: '专业3',
      subjectId: 30,
      subjectName: 'A',
    },
  });
  expect(held()).toEqual([2, 3]);
  expect(app().majorWithSubjectMsg[1]?.subjects).toHaveLength(2);
  expect(getState().tiku.testSetup).toMatchObject({ chapterToggle: true, isToggle: false });
  expect(route()).toMatchObject({ name: 'HomeNavigator', tab: 'XueIndex' });
});

test('what was shown of another major goes with it; of the same one it stays', async () => {
  const unReadNum = { allUnreadMsgCt: 5 };
  const video = { id: 1 } as HelperVideo;
  for (const [majorId, unread, videos, adverts] of [
    [3, unReadNum, [video], noAdverts],
    [2, 0, null, null],
  ] as const) {
    await choose(3);
    dispatch({ type: 'app/updateState', payload: { unReadNum, tikuExtensionInfo: noAdverts } });
    dispatch({ type: 'tiku/updateState', payload: { learningHelperData: [video] } });
    await choose(majorId);
    const { tikuExtensionInfo } = app();
    expect([app().unReadNum, getState().tiku.learningHelperData, tikuExtensionInfo]).toEqual([unread, videos, adverts]);
  }
});

test('a choice from a tab leads back to it', async () => {
  await choose(3, 'tk');
  expect(route().tab).toBe('TiKuIndex');
});

test.each([
  ['refused', { ret: 500 }],
  ['without subjects', good(majorOf(3, []))],
  ['lost for want of a token', undefined],
])('a major that is %s leaves the user where they are', async (_, reply) => {
  const before = { route: route(), major: app().currentMajor };
  rights.mockResolvedValue(reply);
  await expect(choose(3)).resolves.toBe(false);
  expect(currentToast.get()?.msg).toBe('数据异常，请稍候重试！');
  expect({ route: route(), major: app().currentMajor }).toEqual(before);
});

test('of two choices the newer one stands, whichever reply comes first', async () => {
  const first = laterReply<Reply<Major>>();
  rights.mockReturnValueOnce(first.reply);
  const older = choose(2);
  await settled();
  await choose(3);
  first.answer(good(majorOf(2)));
  await expect(older).resolves.toBe(false);
  expect(app().currentMajor.majorId).toBe(3);
});

test('a choice that is dropped opens nothing, nor at the next start', async () => {
  await choose(3);
  const late = laterReply<Reply<Major>>();
  rights.mockReturnValueOnce(late.reply);
  void local.set(appConfig.localMajor, { localMajorId: 2 });
  const dropped = choose(2);
  await settled();
  expect([!!comingRights(2), comingRights(3)]).toEqual([true, undefined]);
  dropChoice();
  late.answer(good(majorOf(2)));
  await expect(dropped).resolves.toBe(false);
  expect([app().currentMajor.majorId, await local.get(appConfig.localMajor)]).toEqual([3, '{"localMajorId":3}']);
});

test('rights asked for later are not overwritten by an earlier reply', async () => {
  const first = laterReply<Reply<Major>>();
  rights.mockReturnValueOnce(first.reply).mockResolvedValueOnce(good(majorOf(3, ['new'])));
  const refresh = () => dispatch({ type: 'app/UpdateAuthByMarjorWithTiku', payload: { marjorId: 3 } });
  const older = refresh();
  await refresh();
  first.answer(good(majorOf(3, ['old'])));
  await older;
  expect(app().majorWithSubjectMsg[0]?.subjects[0]?.subject_name).toBe('new');
});

test('fresh rights go in front of what the store then holds, and nothing else moves', async () => {
  const reply = laterReply<Reply<Major>>();
  rights.mockReturnValueOnce(reply.reply);
  const refresh = dispatch({ type: 'app/UpdateAuthByMarjorWithTiku', payload: { marjorId: '3' } });
  dispatch({ type: 'app/updateState', payload: { majorWithSubjectMsg: [majorOf(2), majorOf(3)] } });
  const before = { route: route(), major: app().currentMajor };
  reply.answer(good(majorOf(3)));
  await refresh;
  expect(held()).toEqual([3, 2]);
  expect({ route: route(), major: app().currentMajor }).toEqual(before);
});

test.each([
  [[{ id: '31' }], 'B'],
  [[], 'A'],
])('after a purchase of %j subject %s is opened', async (activeSubjects, subjectName) => {
  await dispatch({ type: 'app/UpdateAuthByMarjor', payload: { marjorId: 3, activeSubjects, isRouterType: 'kc' } });
  expect(app().currentMajor).toMatchObject({ subjectName });
  expect(route().tab).toBe('SVipIndex');
});

describe('a choice while nobody is signed in', () => {
  const visitor = { tokens: { access_token: 'v', refresh_token: 'v' }, user: { id: 9, is_visitor: 1 } };
  beforeEach(() =>
    dispatch({ type: 'app/updateState', payload: { access_token: null, refresh_token: null, user: {} } }),
  );

  test('signs a visitor in first and goes on for that user', async () => {
    signIn.mockResolvedValue(good(visitor));
    await expect(choose(3)).resolves.toBe(true);
    expect(rights).toHaveBeenCalledWith({ id: 9, major_id: 3 });
  });

  test('ends with the reason for which no visitor is let in', async () => {
    signIn.mockResolvedValue({ ret: 500, msg: '系统维护中' });
    await expect(choose(3)).resolves.toBe(false);
    expect(rights).not.toHaveBeenCalled();
    expect(currentToast.get()?.msg).toBe('系统维护中');
  });
});

describe('a choice while the token is being renewed', () => {
  beforeEach(() => dispatch({ type: 'app/updateState', payload: { access_token: null } }));

  test('waits for it and is made for the same student', async () => {
    const choice = choose(3);
    await settled();
    expect(rights).not.toHaveBeenCalled();
    dispatch({ type: 'app/updateState', payload: { access_token: 'new' } });
    await expect(choice).resolves.toBe(true);
    expect(rights).toHaveBeenCalledWith({ id: 7, major_id: 3 });
    expect(signIn).not.toHaveBeenCalled();
  });

  test('is given up when the student must sign in again', async () => {
    const choice = choose(3);
    dispatch({ type: 'app/updateState', payload: { refresh_token: null } });
    await expect(choice).resolves.toBe(false);
    expect(currentToast.get()).toBeNull();
  });
});

afterAll(hideToast);
