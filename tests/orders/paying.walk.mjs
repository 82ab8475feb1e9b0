import { walk } from '../phones/walk.mjs';

const params = {
  goodsId: 607,
  skuInfoId: 60711,
  skuGoodId: 6071,
  isOriginalPrice: 0,
  goodsName: '',
  goods_type: '',
  sku_name: '',
};

walk(
  'without WeChat and Alipay nothing is paid',
  { as: ['13800000005', 3, 'OrderConfirm', params] },
  async ({ see, tap }) => {
    await tap('选择优惠券');
    await see('无门槛券');
    await tap('选择打卡奖励券');
    await tap('收起');
    await tap('立即支付');
    await tap('确认支付');
    await see('未检测到支付工具，请联系客服！');
  },
);
