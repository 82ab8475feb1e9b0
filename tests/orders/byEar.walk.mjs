import { walk } from '../phones/walk.mjs';

const student = ['13800000005', 3];

walk('goods are chosen and ordered by ear', { as: student, isByEar: true }, async ({ see, hear, gone, tap }) => {
  await tap('选课');
  await tap(/不定项选择题专项突破/);
  await see('可用优惠券');
  await tap('收起');
  await tap(/^特色服务/);
  await see('名师直播');
  await tap('收起');
  await tap('立即购买');
  await see('选择课程类型');
  await gone(/人加入学习$/);
  await tap('全部专题');
  await tap('立即购买');
  await tap('选择优惠券');
  await tap('选择打卡奖励券');
  await tap('收起');
  await tap('立即支付');
  await hear('未检测到支付工具，请联系客服！');
});

walk(
  'a book is sent to a new address, chosen by ear',
  {
    as: [...student, 'OrderConfirm', { goodsId: 607, skuInfoId: 60711, skuGoodId: 6071, isOriginalPrice: 0 }],
    isByEar: true,
  },
  async ({ see, hear, gone, tap, write }) => {
    await tap(/^王小满公司/);
    await tap('新增地址');
    await write('收货人姓名', '小新');
    await write('收货人手机号', '13800000006');
    await tap('地区 点击选择');
    await gone('杭州市');
    await tap('浙江省');
    await tap('杭州市');
    await tap('西湖区');
    await see('地区 浙江省杭州市西湖区');
    await write(/^如道路/, '学府路1号3单元');
    await tap('保存');
    await tap(/^小新/);
    await tap('立即支付');
    await see('请核对收货地址');
    await tap('确认支付');
    await hear('未检测到支付工具，请联系客服！');
  },
);

walk(
  'a refund, an invoice and a parcel are found by ear in the list of orders',
  { as: [...student, 'MyCourse'], isByEar: true },
  async ({ see, hear, tap, write }) => {
    await tap('查看物流');
    await see('正在出库');
    await tap('返回');
    await tap('申请发票');
    await write('抬头名称', '王小满');
    await write('接收邮箱', 'xiaoman@example.com');
    await tap('提交');
    await hear('提交成功！');
    await tap('申请退款');
    await tap('退货退款');
    await tap('请选择物流公司');
    await tap('圆通速递');
    await tap('保存');
    await see('圆通速递');
    await tap('收起');
    await see('我的订单');
  },
);
