import { walk } from '../phones/walk.mjs';

const small = { as: ['13800000005', 3, 'AddressList'], isSmall: true };

walk('an address is written, and one deleted', small, async ({ see, tap, write }) => {
  await tap('新增地址');
  await write('收货人姓名', '小新');
  await write('收货人手机号', '13800000006');
  await tap('点击选择');
  await tap('浙江省');
  await tap('杭州市');
  await tap('西湖区');
  await see('浙江省杭州市西湖区');
  await write('如道路,门牌号,小区，楼栋号，单元室等', '学府路1号3单元');
  await tap('保存');
  await see('浙江省杭州市西湖区学府路1号3单元');
  await tap('删除');
  await tap('确认');
  await see('删除成功');
});

walk(
  'the address to which an order goes is written',
  { as: ['13800000006', 3, 'ReceAddress'], isSmall: true },
  async ({ see, tap, write }) => {
    await write('收货人：', '小新');
    await write('联系方式：', '13800000006');
    await write('收货地址：', '学府路1号3单元');
    await tap('保存');
    await see('请完善您的收货地址！');
  },
);
