import type { Goods } from './goodsTypes.ts';

/** The memberships of the question bank, which its upgrade dialogs offer; Android and iPhones have one each. */
const memberships: [ids: number[], major: number, name: string, price: string, pays: string][] = [
  [[331, 332], 2, 'SVIP题库', '399.00', '299.00'],
  [[351, 352], 3, '智能题库', '299.00', '199.00'],
  [[486, 488], 2, 'VIP题库', '199.00', '99.00'],
];

export const membershipGoods: Goods[] = memberships.flatMap(([ids, major, name, price, pays]) =>
  ids.map((id) => ({
    id,
    major,
    soft: major * 100 + 10,
    picture: 'membership',
    name,
    about: '章节练习、试卷与智能图谱，一次全部打开',
    types: [{ name: '题库会员', subjects: [{ name: '一年', price, pays, campaign: { type: 3 as const, ends: 30 } }] }],
    page: { appraisals: 4, services: ['feture' as const, 'rights' as const] },
  })),
);
