/*
 * Runs adverts' and cards' jumps against the real navigation and store, and reads where they led
 * from the page in front. What leaves the app, such as WeChat and links, is replaced by spies that
 * answer at once. Before each test the spies' calls are cleared and the navigation is reset, so a
 * test starts from the tabs. `clickAdvData` stands for the adverts and `advJump` for the cards of
 * a course list; they share the item types but differ in titles, counting and chat.
 */
import { currentToast, hideToast } from '../../core/messages/toast';
import { back, getActiveRoute, push, registerRoutes } from '../../core/navigation';
import { appConfig } from '../../core/settings';
import { dispatch, getState, registerModel } from '../../core/store';
import { analytics } from '../../platform/analytics';
import * as links from '../../platform/links';
import { wechat } from '../../platform/wechat';
import type { AdvJumpItem } from '../../services/adverts';
import { advJump, clickAdvData } from './jump';

registerRoutes(['AdvertisementModalView', 'webview', 'newGoodsDetail', 'ArticleDetail', 'PublicDetails', 'TeachList']);
/**
 * The `has_handle` of the current subject decides what `answers` is told for type 9 with value 3.
 */
const subject = { id: 7, subject_name: '会计实务', has_handle: 1 };
// The space in the user's name shows whether the chat address is encoded.
registerModel({
  name: 'app',
  initialState: {
    user: { id: 5, user_nicename: '小 明' },
    currentMajor: { majorId: 2, subjectId: 7 },
    majorWithSubjectMsg: [{ id: 2, subjects: [subject] }],
    isSavingPictures: null,
  },
  effects: {},
} as never);

const openChat = jest.spyOn(wechat, 'openCustomerService').mockResolvedValue();
const launch = jest.spyOn(wechat, 'launchMiniProgram').mockResolvedValue({});
const openLink = jest.spyOn(links, 'openLink').mockResolvedValue(undefined as never);
const track = jest.spyOn(analytics, 'track');
jest.spyOn(wechat, 'register').mockResolvedValue(true);
/**
 * Kept in a variable because one test lets a single check fail.
 */
const supports = jest.spyOn(wechat, 'supportsOpenApi').mockResolvedValue(true);
jest.spyOn(wechat, 'isInstalled').mockResolvedValue(true);

/**
 * The WeChat steps are chained promises. `setImmediate` runs after those already able to go on, so
 * their effects can be checked then.
 */
const settle = () => new Promise(setImmediate);
const front = () => getActiveRoute(getState().router);

beforeEach(() => {
  // Clears the recorded calls but keeps the answers given above.
  jest.clearAllMocks();
  dispatch({ type: 'Navigation/RESET', payload: { routeName: 'HomeNavigator' } });
});

afterAll(hideToast);

/**
 * The expected address for user 5, whose name is percent-encoded with %20 for the space; without a
 * picture `avatar` stays empty.
 */
const chatPage = (group: string) =>
  `${appConfig.consultUrl}?u=${appConfig.consultAccount}&g=${group}&uid=5&name=%E5%B0%8F%20%E6%98%8E&avatar=`;

// Each row has the item, the page in front and a part of its params. Types and values come as text
// or numbers, and both must work. '11_22' splits into article 11 and account 22, while '11' leaves
// the account undefined.
test.each<[AdvJumpItem, string, object]>([
  [
    { type: 2, newValue: '', title: '咨询老师' },
    'webview',
    { type: 'zx', routeName: '咨询老师', path: chatPage(appConfig.consultGroup29) },
  ],
  [{ type: '2', newValue: '30' }, 'webview', { routeName: '咨询', path: chatPage(appConfig.consultGroup30) }],
  [{ type: 2, newValue: 12 }, 'webview', { path: chatPage('12') }],
  [
    { type: 3, value: 'https://example.com/a' },
    'webview',
    { type: 'swiper', routeName: '咨询', path: 'https://example.com/a' },
  ],
  [{ type: 4, value: '88', softids: '3' }, 'newGoodsDetail', { goodsId: '88', originalPage: '首页' }],
  [{ type: 5, value: '11_22' }, 'ArticleDetail', { infoId: '11', accountId: '22', fromPage: 1 }],
  [{ type: 5, value: '11' }, 'ArticleDetail', { infoId: '11', accountId: undefined }],
  [{ type: 14, value: '3' }, 'AdvertisementModalView', { infoId: '3' }],
  [{ type: 9, value: '2' }, 'PublicDetails', { sourcePage: 'xueIndex' }],
  [{ type: 9, value: 6 }, 'SVipIndex', {}],
])('an advert %j opens %s', (item, routeName, params) => {
  clickAdvData(item, 'pdfDownload');
  expect(front()).toMatchObject({ routeName });
  // A tab may be without params, hence the empty object to compare with.
  expect(front()?.params ?? {}).toMatchObject(params);
});

test('an advert leaves the page that holds it open, also where it leads to one that is open below', () => {
  // The same page is already open below, with another `sourcePage`. The jump has to put a second
  // one on top, so going back leads to the webview and not past it.
  dispatch(push('PublicDetails', { sourcePage: 'liveIndex' }));
  dispatch(push('webview', { path: 'https://example.com/room' }));
  clickAdvData({ type: 9, value: 2 });
  expect(front()?.params).toEqual({ sourcePage: 'xueIndex' });
  dispatch(back());
  expect(front()?.routeName).toBe('webview');
});

// The reasons differ: without a type it counts as 1, which has no jump; types 3, 5 and 14 lack a
// value; type 8 has one, but an advert's chat also needs a `corporate_id`.
test.each<AdvJumpItem>([
  {},
  { type: 1, value: '1' },
  { type: 3, value: '' },
  { type: 5 },
  { type: 8, value: 'https://work.example.com/kf' },
  { type: 14 },
])('an advert %j does nothing', async (item) => {
  clickAdvData(item);
  // A chat would open only after some promises, so checking at once could miss it.
  await settle();
  expect(front()?.routeName).toBe('XueIndex');
  expect(openChat).not.toHaveBeenCalled();
});

test('an advert starts a mini program, asks to save a picture and tells whether the answers are open', () => {
  const answers = jest.fn();
  clickAdvData({ type: 9, value: 3 }, undefined, answers);
  expect(answers).toHaveBeenCalledWith(true);
  clickAdvData({ type: 7, value: 'a.png,b.png' });
  expect(getState().app.isSavingPictures).toEqual({ isState: true, inxImg: 'a.png,b.png' });
  clickAdvData({ type: 6, value: 'gh_1,0,/pages/a?b=1' });
  // The value splits at its commas into the user name, the type, which becomes the number 0, and
  // the path.
  return settle().then(() => expect(launch).toHaveBeenCalledWith({ userName: 'gh_1', type: 0, path: '/pages/a?b=1' }));
});

test('the WeChat chat of an advert is counted, that of a card is not; without WeChat a toast says so', async () => {
  clickAdvData({ type: 8, value: 'link', corporate_id: 'ww1' });
  await settle();
  expect(openChat).toHaveBeenLastCalledWith({ account: 'link', corpId: 'ww1' });
  expect(track).toHaveBeenCalledWith('UserConsult', { original_page: '首页快捷功能' });
  // Forgets the advert's count, so that the last check speaks of the card alone. `openChat` is not
  // cleared, which is why its calls stay at 1 below.
  track.mockClear();
  // Holds for one check only; later ones find WeChat again.
  supports.mockResolvedValueOnce(false);
  advJump({ type: 8, value: 'link' });
  await settle();
  expect(openChat).toHaveBeenCalledTimes(1);
  expect(currentToast.get()?.msg).toBe('未检出到微信, 请安装后使用！');
  expect(track).not.toHaveBeenCalled();
});

test("a card leads to its goods with their soft id, and to the caller's own pages", () => {
  // The number 88 arrives as text. Only cards pass on the soft id, through `withSoftId`.
  advJump({ type: 4, value: 88, softids: '3' });
  expect(front()?.params).toMatchObject({ goodsId: '88', softId: '3', originalPage: '课程列表' });
  const inApp = jest.fn();
  // The caller's function gets the whole item and takes the place of the toast that is shown
  // without one.
  advJump({ type: 9, value: 2 }, inApp);
  expect(inApp).toHaveBeenCalledWith({ type: 9, value: 2 });
  advJump({ type: 9, value: 2 });
  expect(currentToast.get()?.msg).toBe('暂无跳转系统页面数据！');
});

test('a contact link of WeChat Work opens in WeChat; without its scheme it is a page', () => {
  const link = `https://${appConfig.weChatWorkHost}/ca/abc`;
  clickAdvData({ type: 3, value: link });
  // The channel is added first and the result encoded as a whole, so that its own question mark
  // doesn't end up as part of the outer link.
  const profile = encodeURIComponent(`${link}?customer_channel=WORK`);
  expect(openLink).toHaveBeenCalledWith(appConfig.weChatWorkProfileLink + profile);
  clickAdvData({ type: 3, value: link.replace('https://', '') });
  // Still the one call from before: the address without its scheme went to the webview instead.
  expect(openLink).toHaveBeenCalledTimes(1);
  expect(front()?.routeName).toBe('webview');
});
