import { walk } from './played/walk.mjs';

const student = ['13800000005', 3];

walk(
  'an exam is to be taken again, with a picture from the album',
  { as: [...student, 'OrderRebuildView', { orderNo: 'T10005126' }] },
  async ({ see, gone, tap, write }) => {
    await write('未通过原因及支撑', '复习时间不够');
    await tap('经济法');
    await tap('上传图片');
    await see('已选图片1');
    await tap('提交申请');
    await see('提交成功！');
    await gone('申请重修');
  },
);

walk(
  'a refund is asked for in a window over the order',
  { as: [...student, 'OrderDetails', { pageSource: 'orderList', msg: 'T10005103', source: '1' }] },
  async ({ see, gone, tap, write, back }) => {
    await tap('申请退款');
    await tap('退货退款');
    await tap('请选择物流公司');
    await tap('圆通速递');
    await tap('保存');
    await write('快递单号', '8800');
    await write('退款原因', '讲义有缺页');
    await tap('提交');
    await see('更改退款类型');
    await back();
    await gone('更改退款类型');
  },
);
