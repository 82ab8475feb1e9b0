/*
 * Checks where taps on the tab lead and when the user is registered for the trial lectures. Most
 * tests set up a fresh store with open, tap a tile, the task icon or an advert, and read the
 * result with outcome: a page, a question or a toast. The later ones hold back or fail a server
 * reply to check what happens while it is awaited. The services are mocked, so each test supplies
 * the replies it needs.
 */
import { currentOverlay } from '../../../core/messages/overlay';
import { currentToast } from '../../../core/messages/toast';
import { navigate, registerRoutes } from '../../../core/navigation';
import { readAs } from '../../../core/requests/shape';
import type { Reply } from '../../../core/requests/types';
import { dispatch, getState } from '../../../core/store';
import { laterReply, route, settled, startAnew } from '../../../models/testStore';
import { GetMajorAuth } from '../../../services/majors';
import { type Major, major, type Subject, type TestlibPermission } from '../../../services/records';
import { addUser } from '../../../services/teaching';
import { routes } from '../../routes';
import { jumpFromTab } from './advertJump';
import { registerPracticeUser } from './practiceUser';
import {
  focusPromote,
  interviewTiles,
  openInterviewTile,
  openTasks,
  openTile,
  personalRecords,
  syncExercises,
  testSprint,
} from './tiles';

// Jest lifts these mocks above the imports, so the code under test gets them too.
jest.mock('../../../services/teaching', () => ({ addUser: jest.fn() }));
jest.mock('../../../services/majors', () => ({ GetMajorAuth: jest.fn() }));

// Navigation is given only the names of the routes.
registerRoutes(Object.keys(routes));

const right = (auth_code: number, auth_name: string, auth_status: number, pop_type = 0): TestlibPermission => ({
  auth_code,
  auth_name,
  auth_status,
  pop_type,
});

/**
 * Subjects 31 and 32 get the same fields, and 31 is the current one. The store is renewed first,
 * because the new major is built on what currentMajor holds after that. The overlay and the toast
 * are kept outside it and have to be cleared by hand.
 */
function open(majorId: number, subject: Partial<Subject> = {}, isVisitor = 0) {
  startAnew();
  dispatch({ type: 'Navigation/RESET', payload: { routeName: 'HomeNavigator' } });
  currentOverlay.set(null);
  currentToast.set(null);
  const { currentMajor } = getState().app;
  const subjects = [31, 32].map((id) => ({ id, ...subject }));
  dispatch({
    type: 'app/updateState',
    payload: {
      user: { id: 7, is_visitor: isVisitor },
      currentMajor: { ...currentMajor, majorId, subjectId: 31 },
      majorWithSubjectMsg: [readAs(major, { id: majorId, subjects }) as Major],
    },
  });
}

/**
 * Changes the subject and keeps the rest of the current major.
 */
const choose = (subjectId: number) =>
  dispatch({ type: 'app/updateState', payload: { currentMajor: { ...getState().app.currentMajor, subjectId } } });

const asked = () => (currentOverlay.get()?.element as { props: { content: string } } | undefined)?.props.content;
/** What a tap led to: a route and its parameters, a question or a toast. */
function outcome() {
  // The tracking parameter is dropped, so the expected values need not name it. A page that was
  // opened comes before a question, and a question before a toast.
  const { name, params: { sensorsdataparams, ...params } = {} as Record<string, unknown> } = route();
  if (name !== 'HomeNavigator') return [name, params];
  return asked() ?? currentToast.get()?.msg;
}

const tiles = [...syncExercises, ...focusPromote, ...testSprint, ...personalRecords];
const toActivate = '请联系客服开通此功能哦！';

// Each case gives a tile, the status of its right and the expected outcome. At status 0 some tiles
// ask to have the feature activated, while others open with isStatus false and leave the rest to
// the page.
test.each([
  ['章节练习', 0, toActivate],
  ['章节练习', 1, ['TikuChapterlist', {}]],
  ['每日一练', 1, ['DailyPracticeIndex', {}]],
  ['历年真题', 0, toActivate],
  [
    '历年真题',
    1,
    ['Papertestlist', { subjectid: 31, majorId: 3, userid: 7, istest: 'jx', type: '2', name: '历年真题' }],
  ],
  ['专项练习', 0, ['SpecialPractice', { isType: 'zx', isStatus: false, pop_type: '2' }]],
  ['高频错题', 1, ['OftenError', { isStatus: true, pop_type: '2' }]],
  [
    '密训押题',
    0,
    [
      'Papertestlist',
      {
        subjectid: 31,
        majorId: 3,
        userid: 7,
        istest: 'jx',
        type: '1',
        name: '冲刺押题',
        isStatus: false,
        pop_type: '2',
      },
    ],
  ],
  [
    '智能图谱',
    0,
    [
      'IntelligentAtlasView',
      {
        pageName: 'tiku',
        isStatus: false,
        pop_type: '2',
        specialPracticeStatus: false,
        specialPractice_pop_type: '0',
      },
    ],
  ],
])('%s with the right at %i', (title, status, expected) => {
  open(3);
  const tile = tiles.find((one) => one.title === title);
  if (!tile) throw new Error(title);
  // The tile's right has pop_type 2 as a number, and the pages are expected to get it as the
  // string '2'. The second right belongs to another feature.
  openTile(tile, [right(tile.id, '', status, 2), right(18, 'sprintTask', 1, 1)]);
  expect(outcome()).toEqual(expected);
});

test('a visitor is asked to sign in by every tile and by the task icon', () => {
  open(3, {}, 1);
  for (const tile of tiles) {
    // Without this the question left by the tile before would let the next one pass.
    currentOverlay.set(null);
    openTile(tile, [right(tile.id, '', 1)]);
    expect(outcome()).toBe('您没有使用权限，请登录后进行体验！');
  }
  currentOverlay.set(null);
  openTasks([right(17, 'task', 1)]);
  expect(outcome()).toBe('您没有使用权限，请登录后进行体验！');
});

test('the tasks open for who has the right to them', () => {
  open(3);
  openTasks([right(17, 'task', 0)]);
  expect(outcome()).toBe(toActivate);
  // The message of the first tap may still be there, but outcome looks at the page first.
  openTasks([right(17, 'task', 1)]);
  expect(outcome()).toEqual(['TaskListView', {}]);
});

test('who has just signed in is judged by the own rights, not by those of the visitor before', async () => {
  const held = (status: number) => ({ testlib_permission: [right(1, '', status)] });
  open(3, held(0));
  dispatch(navigate('TiKuIndex'));
  const reply = laterReply<Reply<Major>>();
  jest.mocked(GetMajorAuth).mockReturnValueOnce(reply.reply);
  dispatch({ type: 'app/UpdateAuthByMarjorWithTiku', payload: { marjorId: 3, uid: 7 } });
  // The tile is handed the visitor's rights, whose status 0 would ask for activation. As new
  // rights are still on their way, nothing may happen until they arrive, and then status 1 opens
  // the page.
  openTile(syncExercises[0] as (typeof syncExercises)[0], held(0).testlib_permission);
  expect(outcome()).toBeUndefined();
  reply.answer({ ret: 200, data: readAs(major, { id: 3, subjects: [{ id: 31, ...held(1) }] }) as Major });
  await settled();
  expect(outcome()).toEqual(['TikuChapterlist', {}]);
});

const noRight = '您暂无权限使用此功能！';
/**
 * Belongs to the signed-in user 7. The subject is a string here and a number in the store, and the
 * two must count as the same.
 */
const lectures = { u_id: 7, id: 1, subject_id: '31' };
// The first cases show that a missing right does not block a tile, while one with status 0 does.
// The lecture tiles also need an active subject or course, a user known to the lecture server and
// the same subject on both sides: 32 against the current 31 asks to choose again.
test.each([
  ['结构化题', [], {}, null, 'TikuChapterall'],
  ['结构化题', [right(30, 'structuredQuestion', 0)], {}, null, '您没有使用权限，请联系客服！'],
  ['每日一练', [right(8, '', 0)], {}, null, '您没有使用权限，请联系客服！'],
  ['试讲示范', [], {}, lectures, noRight],
  ['试讲示范', [], { active: true }, null, noRight],
  ['试讲示范', [], { active: true }, { ...lectures, subject_id: 32 }, '科目选择不对请重新选择！'],
  ['实战模拟', [right(33, 'Mese', 0)], { course_active: 1 }, lectures, noRight],
  ['顺序练习', [], { course_active: 1 }, lectures, 'Practise'],
])('%s of the interview major, case %#', (title, rights, subject, practiceUser, expected) => {
  open(19, subject);
  dispatch({ type: 'comment/updateState', payload: { user: practiceUser } });
  const tile = interviewTiles.find((one) => one.title === title);
  if (!tile) throw new Error(title);
  openInterviewTile(tile, rights);
  // A page comes as a name with parameters and a message as a string; flattening leaves the name
  // or the message in first place.
  expect([outcome()].flat()[0]).toBe(expected);
});

test('the practice user is registered once for a user and subject, and again after a failure', async () => {
  const mayPractise = { active: true, testlib_permission: [right(32, 'sequentialExercise', 1)] };
  const register = jest.mocked(addUser);
  // Gives the subjects of all registrations so far, so a list that has not grown means that no
  // request was sent.
  const calls = async () => {
    await registerPracticeUser();
    await settled();
    return register.mock.calls.map(([{ subject_id }]) => subject_id);
  };
  open(19, mayPractise);
  register.mockRejectedValueOnce(new Error('connection lost'));
  expect(await calls()).toEqual([31]);
  // The server answers without naming a user.
  register.mockResolvedValue({ ret: 200, data: undefined });
  // The failure was forgotten, so the same user and subject are sent again. The next call adds
  // nothing, since the success is remembered although the reply names no user.
  expect(await calls()).toEqual([31, 31]);
  expect(await calls()).toEqual([31, 31]);
  choose(32);
  expect(await calls()).toEqual([31, 31, 32]);
  // A visitor is not registered, even with a new user id.
  dispatch({ type: 'app/updateState', payload: { user: { id: 8, is_visitor: 1 } } });
  expect(await calls()).toEqual([31, 31, 32]);

  // Who enters the major again is registered for the subject that is current then.
  open(3);
  await calls();
  // These subjects carry no rights, so it is the change from major 3 to 19 alone that lets the
  // registration through.
  open(19);
  expect(await calls()).toEqual([31, 31, 32, 31]);
});

test('a tile of the lectures waits until its user is registered for the subject chosen last', async () => {
  const tile = interviewTiles.find(({ title }) => title === '我的点评');
  if (!tile) throw new Error('No tile');
  // Gives the outcome right after the tap and again once the reply has settled. Going back to the
  // tab first puts away the page that the tap before has opened.
  const tap = async (subjectId: number, answer: ReturnType<typeof addUser>) => {
    jest.mocked(addUser).mockReturnValueOnce(answer);
    dispatch(navigate('TiKuIndex'));
    choose(subjectId);
    openInterviewTile(tile, []);
    const before = outcome();
    await settled();
    return [before, outcome()];
  };
  const named = (subject_id: number) => Promise.resolve({ ret: 200, data: { users: { ...lectures, subject_id } } });
  open(19, { active: true, testlib_permission: [right(32, 'sequentialExercise', 1)] });
  expect(await tap(32, named(32))).toEqual([undefined, ['MyComments', { subjectid: 32 }]]);
  // A failed registration opens no page and shows the reason. The next tap on the same subject
  // tries again and succeeds.
  expect(await tap(31, Promise.reject(new Error('connection lost')))).toEqual([undefined, '网络连接失败,请检查网络']);
  currentToast.set(null);
  expect(await tap(31, named(31))).toEqual([undefined, ['MyComments', { subjectid: 31 }]]);
});

// The type of an advert may be a string or a number. For type 9 the subject decides: has_handle 0
// gives a message, and 1 opens the page.
test('an advert leads where its type says', () => {
  open(3, { has_handle: 0 });
  jumpFromTab({ id: 1, type: '14', value: '88' });
  expect(outcome()).toEqual(['AdvertisementModalView', { infoId: '88' }]);
  open(3, { has_handle: 0 });
  jumpFromTab({ id: 1, type: 9, value: '3' });
  expect(outcome()).toBe('本功能VIP学员可以使用哦!');
  open(3, { has_handle: 1 });
  jumpFromTab({ id: 1, type: 9, value: '3' });
  expect(outcome()).toEqual(['AnswerList', { index: null }]);
});
