import { dispatch, getState } from '../../core/store';
import { AddInfoData, type Article, Choose, Follow } from '../../services/content';
import { laterReply, startAnew } from '../testStore';
import { newestChange } from './articleMarks';

jest.mock('../../services/content');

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

let held: Article;
newestChange.subscribe(() => {
  held = newestChange.get()(held);
});

beforeEach(() => {
  jest.resetAllMocks();
  startAnew();
  held = article;
  dispatch({
    type: 'app/updateState',
    payload: {
      recommendList: [article, other],
      userArticleList: [other, article],
      detail: article,
      accountList: [{ id: 12 }, { id: 13 }],
      accountInfo: { id: 12, upvote_count: 20 },
    },
  });
});

/** Every copy of the article: in the shared state, and on a page that holds it. */
const copies = () => [held, app().recommendList[0], app().userArticleList[1], app().detail];

test('following an account marks it and its articles everywhere, and no others', async () => {
  jest.mocked(Follow).mockResolvedValue(good({ code: 0 }));
  for (const type of [0, 1] as const) {
    const follow_status = type === 0;
    await dispatch({ type: 'app/followAction', payload: { account_id: 12, type } });
    expect(copies()).toEqual(Array(4).fill({ ...article, follow_status }));
    expect(app().accountList).toEqual([{ id: 12, follow_status }, { id: 13 }]);
    expect(app().accountInfo).toMatchObject({ follow_status });
    expect(app().recommendList[1]).toBe(other);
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

test('a vote is counted in the poll, a refused one is not', async () => {
  const vote = () => dispatch({ type: 'app/setStatistics', payload: { info_id: 40, option_id: 3 } });
  jest
    .mocked(Choose)
    .mockResolvedValueOnce({ ret: 500 })
    .mockResolvedValueOnce(good({ code: '1' }));
  await vote();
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
  dispatch({ type: 'app/updateState', payload: { userArticleList: [other] } });
  reply.answer(good(null));
  await liked;
  await dispatch({ type: 'app/addInfoData', payload: { type: 2, information_id: 41 } });
  expect(app().userArticleList).toEqual([{ ...other, upvote_status: true, upvote_count: 2 }]);
});
