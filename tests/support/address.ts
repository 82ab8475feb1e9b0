import type { Phone } from './phone.ts';

/** Writes the first address of a student, for an order: 北京市市辖区海淀区学院路37号. */
export async function addAddress({ page, tap }: Phone, userPhone: string) {
  const fill = (name: string, text: string) => page.getByLabel(name).filter({ visible: true }).last().fill(text);
  await tap('添加收货地址');
  await fill('收货人姓名', '林晓');
  await fill('收货人手机号', userPhone);
  await fill('如道路', '学院路37号');
  for (const choice of ['点击选择', '北京市', '市辖区', '海淀区', '保存']) await tap(choice);
}
