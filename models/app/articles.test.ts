import { currentToast, hideToast } from '../../core/messages/toast';
import { dispatch, getState } from '../../core/store';
import { AddInfoData, Choose, Follow } from '../../services/content';
import { getInfoByCategory } from '../../services/gateway/articles';
import { laterReply, startAnew } from '../testStore';

jest.mock('../../services/content');
jest.mock('../../services/gateway/articles');

const good = <T>(data: T) => ({ ret: 200, status: 200, data });
const app = () => getState().app;
const options = {
  items: [
    { id: 3, choose_count: '4' },
    { id: 4, choose_count: 5 },
  ],
  total_choose_count: '9',
};
const article = { info_id: 40, account_id: '12', upvote_count: '5', browse_count: 8, options };
const other = { info_id: 41, account_id: 13, upvote_count: 1 };

beforeEach(() => {
  jest.resetAllMocks();
  startAnew();
  dispatch({
    type: 'app/updateState',
    payload: {
      infoByCategoryData: [article, other],
      recommendList: [article],
      userArticleList: [other, article],
      detail: article,
      accountList: [{ id: 12 }, { id: 13 }],
      accountInfo: { id: 12, upvote_count: 20 },
    },
  });
});
afterAll(hideToast);

/** Every copy of the article in the shared state. */
const copies = () => [app().infoByCategoryData?.[0], app().recommendList[0], app().userArticleList[1], app().detail];

test('following an account marks it and its articles everywhere, and no others', async () => {
  jest.mocked(Follow).mockResolvedValue(good({ code: 0 }));
  for (const type of [0, 1] as const) {
    const follow_status = type === 0;
    await dispatch({ type: 'app/followAction', payload: { account_id: 12, type } });
    expect(copies()).toEqual(Array(4).fill({ ...article, follow_status }));
    expect(app().accountList).toEqual([{ id: 12, follow_status }, { id: 13 }]);
    expect(app().accountInfo).toMatchObject({ follow_status });
    expect(app().infoByCategoryData?.[1]).toBe(other);
  }
});

test('a like counts up and back down, a view only where views are shown', async () => {
  jest.mocked(AddInfoData).mockResolvedValue(good(null));
  const send = (type: 0 | 2 | 3) => dispatch({ type: 'app/addInfoData', payload: { type, information_id: '40' } });
  await send(2);
  expect(copies()).toEqual(Array(4).fill({ ...article, upvote_status: true, upvote_count: 6 }));
  expect(app().accountInfo?.upvote_count).toBe(21);
  await send(3);
  expect(copies()).toEqual(Array(4).fill({ ...article, upvote_status: false, upvote_count: 5 }));
  await send(0);
  expect(copies().map((copy) => copy?.browse_count)).toEqual([9, 8, 9, 8]);
});

test('a vote is counted in the poll; a refused one is told', async () => {
  const vote = () => dispatch({ type: 'app/setStatistics', payload: { info_id: 40, option_id: 3 } });
  jest
    .mocked(Choose)
    .mockResolvedValueOnce({ ret: 500 })
    .mockResolvedValueOnce(good({ code: '1' }));
  await vote();
  expect(currentToast.get()?.msg).toBe('数据异常，投票失败');
  expect(app().detail).toBe(article);
  await vote();
  expect(copies().map((copy) => copy?.options)).toEqual(
    Array(4).fill({
      items: [
        { id: 3, choose_count: 5 },
        { id: 4, choose_count: 5 },
      ],
      choose_status: true,
      choose_option_id: 3,
      total_choose_count: 10,
    }),
  );
});

test('a tap counts on the articles that are there when the reply comes, and a refused one nowhere', async () => {
  const reply = laterReply<ReturnType<typeof good<null>>>();
  jest.mocked(AddInfoData).mockReturnValueOnce(reply.reply).mockResolvedValueOnce({ ret: 500, status: 500 });
  const liked = dispatch({ type: 'app/addInfoData', payload: { type: 2, information_id: 41 } });
  dispatch({ type: 'app/updateState', payload: { infoByCategoryData: [other] } });
  reply.answer(good(null));
  await liked;
  await dispatch({ type: 'app/addInfoData', payload: { type: 2, information_id: 41 } });
  expect(app().infoByCategoryData).toEqual([{ ...other, upvote_status: true, upvote_count: 2 }]);
});

test('of two loads of the feed the newer one stands', async () => {
  const first = laterReply<ReturnType<typeof good<object>>>();
  jest
    .mocked(getInfoByCategory)
    .mockReturnValueOnce(first.reply)
    .mockResolvedValueOnce(good({ info: [] }));
  const load = () => dispatch({ type: 'app/getInfoByCategoryModel', payload: { cid: 0, page: 1 } });
  const older = load();
  await load();
  first.answer(good({ info: [other], category_list: [{}] }));
  await expect(older).resolves.toMatchObject({ data: { info: [other] } });
  expect(app()).toMatchObject({ infoByCategoryData: [], categoryListData: [] });
});
