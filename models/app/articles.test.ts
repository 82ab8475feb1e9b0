import { dispatch } from '../../core/store';
import { AddInfoData, type Article, Choose } from '../../services/articles';
import { startAnew } from '../testStore';
import { newestChange } from './articleMarks';

jest.mock('../../services/articles');

const good = <T>(data: T) => ({ ret: 200, status: 200, data });
const options = {
  items: [
    { id: 3, option_content: '存货', choose_count: '4' },
    { id: 4, option_content: '所得税', choose_count: 5 },
  ],
  total_choose_count: '9',
};
const texts = { info_title: '', content: '', info_image: '' };
const article = { ...texts, info_id: 40, account_id: '12', upvote_count: '5', browse_count: 8, options };
const other = { ...texts, info_id: 41, account_id: 13, upvote_count: 1 };

/** What a page holds. */
let held: Article[];
newestChange.subscribe(() => {
  held = held.map(newestChange.get());
});

beforeEach(() => {
  jest.resetAllMocks();
  startAnew();
  held = [article, other];
});

test('a like counts up and back down, a view up, a refused one nowhere', async () => {
  jest.mocked(AddInfoData).mockResolvedValue(good(null));
  const send = (type: 0 | 2 | 3) => dispatch({ type: 'app/addInfoData', payload: { type, information_id: '40' } });
  await send(2);
  expect(held).toEqual([{ ...article, upvote_status: true, upvote_count: 6 }, other]);
  await send(3);
  await send(0);
  const seen = [{ ...article, upvote_status: false, upvote_count: 5, browse_count: 9 }, other];
  expect(held).toEqual(seen);
  jest.mocked(AddInfoData).mockResolvedValue({ ret: 500, status: 500 });
  await send(2);
  expect(held).toEqual(seen);
});

test('a vote is counted in the poll, a refused one is not', async () => {
  const vote = () => dispatch({ type: 'app/setStatistics', payload: { info_id: 40, option_id: 3 } });
  jest
    .mocked(Choose)
    .mockResolvedValueOnce({ ret: 500 })
    .mockResolvedValueOnce(good({ code: '1' }));
  await vote();
  expect(held).toEqual([article, other]);
  await vote();
  expect(held[0]?.options).toEqual({
    items: [
      { id: 3, option_content: '存货', choose_count: 5 },
      { id: 4, option_content: '所得税', choose_count: 5 },
    ],
    choose_status: true,
    choose_option_id: 3,
    total_choose_count: 10,
  });
});
