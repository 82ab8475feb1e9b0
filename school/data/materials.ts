/** The printed materials of the full course, in three groups that are mailed one by one. */
export const materials: Record<number, { name: string; items: string[] }> = {
  3: { name: '中级会计实务', items: ['精讲讲义（上下册）', '分录速记手册'] },
  12: { name: '财务管理', items: ['精讲讲义', '公式卡片一套'] },
  15: { name: '经济法', items: ['精讲讲义', '法条对照表', '错题本'] },
};

export const logisticsCompanies = [
  { company_code: 'SF', logistics_name: '顺丰速运' },
  { company_code: 'YTO', logistics_name: '圆通速递' },
  { company_code: 'ZTO', logistics_name: '中通快递' },
  { company_code: 'EMS', logistics_name: '中国邮政' },
];

/** The stages of a parcel, the first one first. */
export const parcelStages: [code: string, name: string, text: string][] = [
  ['PURCHASED', '已下单', '商品已经下单，仓库正在配货'],
  ['ACCEPT', '已揽件', '【示范市】学府路营业点已收件'],
  ['TRANSPORT', '运输中', '快件已到达【示范市转运中心】，准备发往下一站'],
  ['DELIVERING', '派送中', '快递员正在为您派件，请保持电话畅通'],
  ['SIGN', '已签收', '已签收，签收人：本人。感谢您的等待，祝学习顺利'],
];
