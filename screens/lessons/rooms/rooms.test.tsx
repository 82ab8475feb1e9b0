/*
 * Drives the live room and the plain page by the messages that a web page would post. The
 * component that shows web pages is replaced by one that keeps its latest props in `mockPage`, and
 * `say` posts through them. Services, analytics and orientation are mocked, while store,
 * navigation and toasts are real, so results are read from the routes and the current toast.
 * `open` has to push the route before it renders, because the screens take their params from it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { TestPage } from '../../../components/testPage';
import type { WebPageProps } from '../../../components/webPageProps';
import { rnSensorsAnalytics } from '../../../core/analytics';
import { currentToast, hideToast } from '../../../core/messages/toast';
import { back, getActiveRoute, push, registerRoutes, reset } from '../../../core/navigation';
import { dispatch, getState } from '../../../core/store';
import { settled, startAnew } from '../../../models/testStore';
import { lockLandscape, lockPortrait, unlockOrientation } from '../../../platform/orientation';
import { getNewAdvShow, noAdverts } from '../../../services/adverts';
import { getCourseModal, getNewCourse } from '../../../services/besideLessons';
import { getPromotionByRoomId, getReceiveCoupon } from '../../../services/coupons';
import { getLessonDetailVideo } from '../../../services/lessons';
import { LiveWebview } from './LiveWebview';
import { PlainPage } from './PlainPage';

// No SafeAreaProvider is drawn around the screens, and without one the real hook throws.
jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0, bottom: 0 }) }));
jest.mock('../../../core/analytics');
jest.mock('../../../platform/orientation');
jest.mock('../../../services/adverts');
jest.mock('../../../services/besideLessons');
jest.mock('../../../services/lessons');
jest.mock('../../../services/coupons');
/** The page that is shown. */
let mockPage: WebPageProps | undefined;
// Jest lifts this call above the imports and lets its factory use an outer variable only if the
// name begins with "mock".
jest.mock('../../../components/WebPage', () => ({
  WebPage(props: WebPageProps) {
    mockPage = props;
    return null;
  },
}));
registerRoutes(['HomeNavigator', 'Livelist', 'LiveWebview', 'newGoodsDetail', 'webview']);

/**
 * A string goes out as it is, so that text which isn't JSON can be posted too; anything else is
 * turned into JSON first.
 */
const say = (message: unknown) =>
  act(async () =>
    mockPage?.onMessage?.({ nativeEvent: { data: typeof message === 'string' ? message : JSON.stringify(message) } }),
  );
/**
 * Without an id the message takes the current offer back.
 */
const offer = (activityId?: string) => say({ type: 'activate', action: activityId ? 'activate' : 'close', activityId });
const press = (name: string) => fireEvent.press(screen.getByLabelText(name));
const front = () => getActiveRoute(getState().router);

const room = { type: 'course', path: 'https://live.example/1', routeName: '第六讲', lessonId: 6, classRoomId: 60 };
/**
 * The ids grow tenfold by level: campaign 71 has coupon 710 and goods 7100, so an expected number
 * shows which level it came from.
 */
const campaign = (id: number, platform: string) => ({
  id,
  coupon: [{ id: id * 10, promotion_id: id, secGoods: [{ id: id * 100, platform }] }],
  get_before_img: 'before.png',
  get_after_img: 'after.png',
  fixed_img: 'small.png',
});

async function open(params: object = {}) {
  dispatch(push('LiveWebview', { ...room, ...params }));
  await render(<LiveWebview />, { wrapper: TestPage });
  await act(settled);
}

beforeEach(() => {
  startAnew();
  // This forgets the calls but keeps the implementations, so the default replies are set again
  // below, over whatever the last test left.
  jest.clearAllMocks();
  dispatch({ type: 'app/updateState', payload: { user: { id: 3 }, access_token: 'a' } });
  const nothing = { ret: 200, data: undefined };
  for (const call of [getNewCourse, getNewAdvShow, getLessonDetailVideo, getCourseModal]) {
    jest.mocked<(query: never) => Promise<unknown>>(call).mockResolvedValue(nothing);
  }
  // Campaign 71 has goods for this phone among its platforms, 72 has none.
  jest
    .mocked(getPromotionByRoomId)
    .mockResolvedValue({ ret: 200, data: { data: [campaign(71, '1,2'), campaign(72, '9')] } });
});
afterEach(() => {
  hideToast();
  dispatch(reset('HomeNavigator'));
});

test('a coupon is received once, then leads to its goods as they are sold on this phone', async () => {
  await open();
  await offer('71');
  jest.mocked(getReceiveCoupon).mockResolvedValue({ ret: 200, data: { code: 205 } });
  await press('领取优惠券');
  expect(getReceiveCoupon).toHaveBeenCalledWith({ promotion_id: 71, coupon_class: 710 });
  expect(currentToast.get()?.msg).toBe('领取成功！');
  // This sends the request once more; the reply leads on to the goods only because campaign 71 is
  // already marked as received.
  await press('使用优惠券');
  expect(front()).toMatchObject({
    routeName: 'newGoodsDetail',
    params: { goodsId: 7100, originalPage: '直播页面优惠券' },
  });
  await act(async () => dispatch(back()));

  // Another one is not yet the student's; without goods for this phone it leads nowhere, and says so.
  await offer('72');
  await press('领取优惠券');
  await press('使用优惠券');
  expect(front()?.routeName).toBe('LiveWebview');
  expect(currentToast.get()?.msg).toBe('暂无可使用该优惠券的商品！');
  await offer();
  expect(screen.queryByLabelText(/优惠券/)).toBeNull();
});

test('a coupon that is refused does not show as received, and can be put aside', async () => {
  await open();
  await offer('71');
  // The request itself succeeds, but 400 is neither 200 nor 205, so the coupon is refused and the
  // card keeps its first picture.
  jest.mocked(getReceiveCoupon).mockResolvedValue({ ret: 200, data: { code: 400 } });
  await press('领取优惠券');
  expect(currentToast.get()?.msg).toBe('不能领取该优惠券！');
  await press('收起优惠券');
  await press('优惠券');
  screen.getByLabelText('领取优惠券');
});

test('a room whose first loads have failed gets coupon and goods as soon as its page offers them', async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  const goods = { has_goods: 1, data: [{ id: 601, name: '押题班' }] };
  jest.mocked(getPromotionByRoomId).mockRejectedValueOnce(new Error('no network'));
  // The replies in turn: a failure while the room opens, a failure with a reason when the page
  // first asks, then the goods.
  jest
    .mocked(getNewCourse)
    .mockResolvedValueOnce({ ret: 500 })
    .mockResolvedValueOnce({ ret: 500, msg: '系统繁忙' })
    .mockResolvedValue({ ret: 200, data: { goods } as never });
  await open({ courseId: 5100 });
  // The campaigns have failed to load by now, and the offer itself makes the hook load them again.
  await offer('71');
  await act(settled);
  screen.getByLabelText('领取优惠券');

  // Nobody had asked for the goods when they failed, so nothing is said. The next failure follows
  // a request and is told with the server's reason.
  expect(currentToast.get()).toBeNull();
  await say({ type: 'goods' });
  await act(settled);
  expect(currentToast.get()?.msg).toBe('系统繁忙');
  await say({ type: 'goods' });
  await act(settled);
  screen.getByText('押题班');
});

test('a replay offers no coupons', async () => {
  // A replay hands the coupon hook no room, so it has nothing to ask the server for.
  await open({ playback: 'pd' });
  await offer('71');
  expect(getPromotionByRoomId).not.toHaveBeenCalled();
  expect(screen.queryByLabelText(/优惠券/)).toBeNull();
});

test('what is no message, or asks for what is not there, does nothing', async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  await open();
  const before = screen.toJSON();
  // 'null' and '7' are valid JSON without a type. "constructor" would be found on a plain object,
  // but not in the Map of handlers. "goods" and "infomercial" do have handlers, which find nothing
  // to show.
  for (const message of [
    '老师好！',
    'null',
    '7',
    {},
    { type: 'constructor' },
    { type: 'goods' },
    { type: 'infomercial' },
  ]) {
    await say(message);
  }
  expect(JSON.stringify(screen.toJSON())).toBe(JSON.stringify(before));
});

test.each(['counselling', 'infomercial'])('a double tap on "%s" in the page opens one page over it', async (type) => {
  const advert = { type: 2, newValue: '30', img: 'advert.png' };
  jest.mocked(getNewAdvShow).mockResolvedValue({ ret: 200, data: { ...noAdverts, notice: advert, fixedimg: advert } });
  await open();
  await say({ type });
  // The first message has already put the consultation in front, so this one is dropped.
  await say({ type });
  const routes = getState().router.routes.map(({ routeName }) => routeName);
  expect(routes).toEqual(['HomeNavigator', 'LiveWebview', 'webview']);
});

test('the phone lies as a room wants while that is in front, and leaving it counts once, however that happens', async () => {
  await open();
  expect([jest.mocked(unlockOrientation).mock.calls.length, jest.mocked(lockPortrait).mock.calls.length]).toEqual([
    1, 0,
  ]);
  // The status comes as text and still counts, since it is compared as a number.
  await say({ type: 'fullScree', status: '1' });
  expect(lockLandscape).toHaveBeenCalledTimes(1);
  // Another page in front turns the phone upright. A wish of the covered room changes nothing for
  // now, but the room lies on its side again after the return.
  await act(async () => dispatch(push('webview', { path: 'https://chat.example' })));
  expect(lockPortrait).toHaveBeenCalledTimes(1);
  await say({ type: 'fullScree', status: '1' });
  expect(lockLandscape).toHaveBeenCalledTimes(1);
  await act(async () => dispatch(back()));
  expect(lockLandscape).toHaveBeenCalledTimes(2);
  // Being covered by another page is not leaving: the room stayed mounted.
  expect(rnSensorsAnalytics).not.toHaveBeenCalled();
  const since = performance.now();
  // The room opened a moment before `since`, so the span is slightly over 75 seconds; rounding
  // gives 75 as long as that moment is under half a second.
  jest.spyOn(performance, 'now').mockReturnValue(since + 75_000);
  await screen.unmount();
  expect(rnSensorsAnalytics).toHaveBeenCalledTimes(1);
  expect(rnSensorsAnalytics).toHaveBeenCalledWith(
    'LessonEndWatch',
    expect.objectContaining({ lesson_name: '第六讲', duration: 75 }),
  );
  // Puts the real `performance.now` back, which clearing the mocks before the next test wouldn't
  // do.
  jest.restoreAllMocks();
});

test.each([
  ['shop', 'Tarvel商城'],
  [undefined, '分享协议'],
])('a page of type %s has a header that leads back', async (type, title) => {
  // A page of its own below the tested one, so that going back can be told from landing on the
  // home page.
  dispatch(push('Livelist', {} as never));
  dispatch(push('webview', { type, path: 'https://example.com', routeName: '分享协议' }));
  await render(<PlainPage />, { wrapper: TestPage });
  screen.getByText(title);
  await press('返回');
  expect(front()?.routeName).toBe('Livelist');
  // The header's way back doesn't pass through the handler for the phone's back button, so no
  // watch time is reported.
  expect(rnSensorsAnalytics).not.toHaveBeenCalled();
});
