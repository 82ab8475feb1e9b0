import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { TestPage, tapSlowly } from '../../../components/testPage';
import { modelHide, modelShow } from '../../../core/messages/overlay';
import { back, push, registerRoutes } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import { route, settled, startAnew } from '../../../models/testStore';
import { type CouponClass, type CouponOffer, getPromotionCoupons, getReceiveCoupon } from '../../../services/coupons';
import type { GoodsDetail } from '../../../services/goodsDetail';
import { OfferViews } from './OfferViews';
import { useOffers } from './useOffers';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0, bottom: 0 }) }));
jest.mock('../../../core/analytics');
jest.mock('../../../platform/os', () => ({ os: 'android' }));
jest.mock('../../../platform/pictureSize', () => ({ pictureSize: async () => ({ width: 600, height: 800 }) }));
jest.mock('../../../services/coupons');

jest.spyOn(console, 'log').mockImplementation(() => {});
registerRoutes(['newGoodsDetail', 'phoneLogin']);
const goods = { id: 60, adv: { type: 1, img_url: 'strip.png' } } as GoodsDetail;
const coupon = { id: 1, promotion_id: 7, received: 0, rel_skus: '', coupons: [] };

function Host() {
  const offers = useOffers(goods, { onUse: () => {}, reloadGoods: () => {} });
  return <OfferViews goods={goods} offers={offers} onConsult={() => {}} onFoot={() => {}} />;
}

async function open(offer: CouponOffer, user: object) {
  tapSlowly();
  startAnew();
  dispatch({ type: 'app/updateState', payload: { user } });
  jest.mocked(getPromotionCoupons).mockResolvedValue({ ret: 200, data: offer });
  dispatch(push('newGoodsDetail', { goodsId: 60 }));
  await render(<Host />, { wrapper: TestPage });
  await act(settled);
}
const isListOpen = () => screen.queryByText('可用优惠券') !== null;
const press = (name: string) => act(async () => void fireEvent.press(screen.getByLabelText(name)));

test('the button that a closed picture leaves outlives a tap on the advert', async () => {
  const pictures = { get_before_img: 'before.png', fixed_img: 'button.png' };
  await open({ show_style: '2', ...pictures, coupon_classes: [coupon] }, { id: 5 });
  await press('关闭');
  await press('查看活动');
  expect(screen.getByLabelText('领取优惠券')).toBeTruthy();
});

test('a claimed coupon leads on from the foot of the goods for as long as the student has it', async () => {
  const pictures = { get_before_img: 'before.png', get_after_img: 'after.png' };
  const leadsOn = async (coupons: CouponClass['coupons']) => {
    await open({ show_style: '2', ...pictures, coupon_classes: [{ ...coupon, received: 1, coupons }] }, { id: 5 });
    return screen.queryByLabelText('使用优惠券') !== null;
  };
  expect(await leadsOn([{ expire_time: '2099-01-01 00:00:00' }])).toBe(true);
  await screen.unmount();
  expect(await leadsOn([])).toBe(false);
});

test('the list does not open where a return finds no network: it would open again once that is back', async () => {
  await open({ coupon_classes: [coupon] }, { id: 5 });
  expect(isListOpen()).toBe(true);
  await act(async () => dispatch(push('phoneLogin')));
  jest.mocked(getPromotionCoupons).mockRejectedValue(new Error('lost'));
  await act(async () => dispatch(back()));
  await act(settled);
  expect(isListOpen()).toBe(false);
});

test('the list waits until the student has read what stands above all screens', async () => {
  modelShow({});
  await open({ coupon_classes: [coupon] }, { id: 5 });
  expect(isListOpen()).toBe(false);
  await act(async () => modelHide());
  expect(isListOpen()).toBe(true);
});

test('a visitor signs in before he claims: what he had claimed would not be his afterwards', async () => {
  await open({ coupon_classes: [coupon] }, { id: 6, is_visitor: 1 });
  await act(async () => void fireEvent.press(screen.getByText('立即领取')));
  await act(settled);
  expect(getReceiveCoupon).not.toHaveBeenCalled();
  expect(route().name).toBe('phoneLogin');
});

test('while a coupon is being claimed, a press on another one leaves the sign of waiting where it is', async () => {
  jest.mocked(getReceiveCoupon).mockReturnValue(new Promise(() => {}));
  await open({ coupon_classes: [coupon, { ...coupon, id: 2 }] }, { id: 5 });
  const pressFirst = () => act(async () => void fireEvent.press(screen.getAllByText('立即领取')[0] as never));
  await pressFirst();
  await pressFirst();
  expect(getReceiveCoupon).toHaveBeenCalledTimes(1);
  const drawn = JSON.stringify(screen.toJSON());
  expect(drawn.indexOf('正在领取')).toBeLessThan(drawn.indexOf('立即领取'));
});
