/*
 * Renders the two goods lists and looks for texts on the screen. The first test ties each list
 * type to its heading and card details and follows a press to the callback; the second swaps the
 * mall's lists to see that empty ones leave no trace.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { GoodsItem } from '../../services/goods';
import { NewGoodsList } from './NewGoodsList';
import { NewMallGoodsList } from './NewMallGoodsList';

/**
 * The null price matters: it reads ¥0, the text that the first test presses.
 */
const goods = (id: number, name: string): GoodsItem => ({
  id,
  name,
  major_id: 3,
  buy_count: 12,
  after_discount_price: null,
});
/**
 * Answers in the order of its arguments, not of the screen, so it proves presence and not
 * position.
 */
const seen = (...texts: string[]) => texts.filter((text) => screen.queryByText(text));

test.each([
  ['live', ['售后保障']],
  ['rm', ['热门课程', '已有12人购买']],
  ['', ['更多课程', '已有12人购买']],
])('goods in a list of the type "%s"', async (type, texts) => {
  const open = jest.fn();
  await render(<NewGoodsList goCommodityDetails={open} goodList={[goods(1, '冲刺班')]} type={type} />);
  expect(seen('热门课程', '更多课程', '售后保障', '已有12人购买')).toEqual(texts);
  await fireEvent.press(screen.getByText('¥0'));
  expect(open).toHaveBeenCalledWith(goods(1, '冲刺班'));
});

test('the mall draws its goods, books and more goods, and nothing for what it lacks', async () => {
  const mall = (lists: object) => <NewMallGoodsList goCommodityDetails={() => {}} goodsList={[]} {...lists} />;
  const { rerender } = await render(mall({ goodsList: [goods(1, '冲刺班')], goodsBook: [goods(2, '教材')] }));
  expect(seen('冲刺班', '教材', '更多课程')).toEqual(['冲刺班', '教材']);
  await rerender(mall({ moreGoods: [goods(3, '全程班')] }));
  expect(seen('冲刺班', '教材', '更多课程', '全程班')).toEqual(['更多课程', '全程班']);
});
