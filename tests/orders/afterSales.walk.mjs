import { walk } from '../phones/walk.mjs';

const student = ['13800000005', 3];

walk(
  'an exam is to be taken again, with a picture from the album',
  { as: [...student, 'OrderRebuildView', { orderNo: 'T10005126' }], isSmall: true },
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
  { as: [...student, 'OrderDetails', { pageSource: 'orderList', msg: 'T10005103', source: '1' }], isSmall: true },
  async ({ see, gone, tap, write, back }) => {
    await tap('申请退款');
    await tap('退货退款');
    await tap('请选择物流公司');
    await tap('圆通速递');
    await tap('保存');
    await write('退款原因', '讲义有缺页');
    await write('快递单号', '8800');
    await tap('提交');
    await see('更改退款类型');
    await back();
    await gone('更改退款类型');
  },
);

walk(
  'studies are suspended',
  { as: [...student, 'OrderSuspendView', { orderNo: 'T10005103' }], isSmall: true },
  async ({ see, tap, write }) => {
    await write('休学原因', '工作太忙，明年再考');
    await tap('下一步');
    await see('确定提交休学，注销当前课程吗？');
  },
);

walk(
  'an invoice is asked for from the order list',
  { as: [...student, 'MyCourse'], isSmall: true },
  async ({ see, tap, write }) => {
    await tap('申请发票');
    await tap('公司');
    await write('单位名称', '学府路书店');
    await write('单位税号', '91110108MA01ABCD2X');
    await write('接收邮箱', 'shudian@example.com');
    await write('发票备注', '请尽快');
    await tap('提交');
    await see('提交成功！');
  },
);
