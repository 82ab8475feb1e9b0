import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { getActiveRoute, RouteContext, registerRoutes } from '../../core/navigation';
import { local } from '../../core/storage';
import { appStore, dispatch, getState } from '../../core/store';
import { laterReply, route, settled, startAnew } from '../../models/testStore';
import { analytics } from '../../platform/analytics';
import { GetNewAdvShow, getIndexPop, noAdverts, type PictureAdvert } from '../../services/adverts';
import { getInfoByCategory } from '../../services/articles';
import { getDownloadListNew } from '../../services/documents';
import { getSpecialCourseIndex } from '../../services/publicLessons';
import { features, openFeature, tilesOf } from './essentials/features';
import { jumps } from './jumps';
import { isDue, noteClosing } from './popup/closings';
import { XueIndex } from './XueIndex';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0, bottom: 0 }) }));
jest.mock('../../platform/pictureSize', () => ({ pictureSize: async () => ({ width: 600, height: 800 }) }));
jest.mock('../../services/adverts');
jest.mock('../../services/articles');
jest.mock('../../services/documents');
jest.mock('../../services/publicLessons');

const advert = (id: number, title: string, more: Partial<PictureAdvert> = {}): PictureAdvert => ({
  id,
  title,
  img: `${id}.png`,
  type: 4,
  value: '1',
  ...more,
});
const choose = (majorId: number, subjectId: number) =>
  dispatch({
    type: 'app/updateState',
    payload: { currentMajor: { ...getState().app.currentMajor, majorId, subjectId } },
  });

async function open() {
  await render(
    <Provider store={appStore.getStore()}>
      <RouteContext value={getActiveRoute(getState().router) ?? { key: '', routeName: 'XueIndex' }}>
        <XueIndex />
      </RouteContext>
    </Provider>,
  );
  await act(settled);
}

beforeEach(async () => {
  jest.resetAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  startAnew();
  registerRoutes(['XueIndex', 'newGoodsDetail', 'DailyPracticeIndex', 'IntelligentAtlasView', 'phoneLogin', 'webview']);
  dispatch({ type: 'Navigation/RESET', payload: { routeName: 'HomeNavigator' } });
  dispatch({ type: 'app/updateState', payload: { user: { id: 7 } } });
  choose(3, 31);
  await local.remove('XueIndex');
});

test('nothing of a major stays when another is chosen, even if its own does not come', async () => {
  const places = { swiper: [advert(1, '')], top_swiper: [advert(2, '真题')], zxbutton: advert(3, '在线咨询') };
  jest
    .mocked(GetNewAdvShow)
    .mockResolvedValueOnce({ ret: 200, data: { ...noAdverts, ...places, banner: advert(4, '通关计划') } });
  const course = { id: 1, special_title: '公式串讲', last_lesson: { end_time: '2026-01-01 10:00:00' } };
  jest.mocked(getSpecialCourseIndex).mockResolvedValueOnce({ ret: 200, data: [course] });
  jest.mocked(getDownloadListNew).mockResolvedValueOnce({ ret: 200, data: [{ id: 1, name: '导图', category: [] }] });
  const seen = () => [
    ...['真题', '公式串讲', '电子资料'].map((text) => !!screen.queryByText(text)),
    ...['图片1', '在线咨询', '通关计划'].map((label) => !!screen.queryByLabelText(label)),
  ];
  await open();
  expect(seen()).toEqual([true, true, true, true, true, true]);

  for (const ask of [GetNewAdvShow, getSpecialCourseIndex, getDownloadListNew]) {
    jest.mocked(ask).mockRejectedValue(new Error('no network'));
  }
  await act(async () => {
    choose(2, 21);
    await settled();
  });
  expect(seen()).toEqual([false, false, false, false, false, false]);
  expect(screen.getByLabelText('智能图谱')).toBeTruthy();
});

test.each(['a tap on 重试', 'a press on the tab'])('%s loads again all that has failed', async (way) => {
  const asks = [GetNewAdvShow, getSpecialCourseIndex, getDownloadListNew, getInfoByCategory];
  for (const ask of asks) jest.mocked(ask).mockResolvedValue({ ret: 500 });
  await open();
  for (const ask of asks) jest.mocked(ask).mockClear();
  const { navigatePress } = (getActiveRoute(getState().router)?.params ?? {}) as { navigatePress?: () => void };
  await act(async () => {
    if (way === 'a tap on 重试') await fireEvent.press(screen.getByText('重试'));
    else navigatePress?.();
    await settled();
  });
  expect(asks.map((ask) => jest.mocked(ask).mock.calls.length)).toEqual([1, 1, 1, 1]);
});

test("only the tab's own pop-up waits for that of the first visits; closed, it stays away", async () => {
  const firstRun = laterReply<{ ret: number; data: object }>();
  jest.mocked(getIndexPop).mockReturnValueOnce(firstRun.reply as never);
  jest
    .mocked(GetNewAdvShow)
    .mockResolvedValue({ ret: 200, data: { ...noAdverts, top_swiper: [advert(2, '真题')], pop: advert(5, '') } });
  await open();
  expect(screen.getByText('真题')).toBeTruthy();
  expect(screen.queryByLabelText('查看详情')).toBeNull();

  await act(async () => {
    firstRun.answer({ ret: 200, data: {} });
    await settled();
  });
  await fireEvent.press(screen.getByLabelText('查看详情'));
  expect(route()).toMatchObject({ name: 'newGoodsDetail', params: { goodsId: '1', originalPage: '首页' } });
  await act(settled);
  expect([await isDue(3, 4), await isDue(3, 5), await isDue(2, 4)]).toEqual([false, true, true]);
});

test('a pop-up is due again when more than four hours have passed since one of its kind', async () => {
  const now = jest.spyOn(Date, 'now');
  const closed = 1_800_000_000_000;
  now.mockReturnValue(closed);
  await noteClosing(3, 4);
  now.mockReturnValue(closed + 4 * 3600_000);
  expect(await isDue(3, 4)).toBe(false);
  now.mockReturnValue(closed + 4 * 3600_000 + 1);
  expect(await isDue(3, 4)).toBe(true);
  await local.set('XueIndex', 'spoilt');
  expect(await isDue(3, 4)).toBe(true);
});

test("the school's adverts stand before the client's own features, which ask a visitor to sign in", async () => {
  const titles = (count: number) =>
    tilesOf([advert(1, '甲'), advert(2, '乙'), advert(3, '丙')].slice(0, count)).map(({ title }) => title);
  expect([0, 1, 3].map(titles)).toEqual([
    ['每日一练', '智能图谱'],
    ['甲', '每日一练'],
    ['甲', '乙'],
  ]);

  const atlas = features[1] as (typeof features)[number];
  openFeature(atlas);
  expect(route()).toMatchObject({ name: 'IntelligentAtlasView', params: { pageName: 'index', isStatus: false } });
  dispatch({ type: 'app/updateState', payload: { user: { id: 7, is_visitor: 1 } } });
  openFeature(atlas);
  await settled();
  expect(route().name).toBe('phoneLogin');
});

test("analytics hears of the tab's adverts by their places, of shortcuts not", () => {
  const track = jest.spyOn(analytics, 'track');
  const told = () =>
    track.mock.calls
      .splice(0)
      .map(([event, { ad_type, jump_address, user_type } = {}]) => [event, ad_type, jump_address, user_type]);
  const article = advert(1, '', { type: 5, value: '' });
  jumps.banner(article);
  jumps.essential(article);
  jumps.shortcut(article);
  expect(told()).toEqual([
    ['AdClick', '首页轮播', '资讯文章', '普通用户'],
    ['AdClick', '首页通关攻略', '资讯文章', '普通用户'],
  ]);

  const chat = advert(1, '备考咨询', { type: 2 });
  jumps.shortcut(chat);
  expect(route().params).toMatchObject({ routeName: '备考咨询' });
  jumps.popup(chat);
  expect(route().params).toMatchObject({ routeName: '首页' });
});
