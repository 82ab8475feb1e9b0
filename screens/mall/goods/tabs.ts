import type { GoodsAppraisal, GoodsDetail, GoodsService, TrialStage } from '../../../services/goodsDetail';

export type GoodsTab = 'introduction' | 'plan' | 'lessons' | 'appraisals';

const names: Record<GoodsTab, string> = {
  introduction: '课程介绍',
  plan: '备考方案',
  lessons: '课程目录',
  appraisals: '学员评价',
};

/** Two of the tabs are there only where the goods have something for them. */
export function tabsOf({ test_plan, audition }: GoodsDetail) {
  const tabs: GoodsTab[] = ['introduction'];
  if (test_plan) tabs.push('plan');
  if (audition.length > 0) tabs.push('lessons');
  tabs.push('appraisals');
  return tabs.map((tab) => ({ tab, name: names[tab] }));
}

/** A line of the page's list. */
export type GoodsRow =
  | { kind: 'header' | 'tabs' | 'noAppraisals' }
  | { kind: 'html'; html: string }
  | { kind: 'stage'; stage: TrialStage }
  | { kind: 'appraisal'; appraisal: GoodsAppraisal };

const html = (text: string | null | undefined): GoodsRow[] => (text ? [{ kind: 'html', html: text }] : []);

const contents: Record<GoodsTab, (goods: GoodsDetail) => GoodsRow[]> = {
  introduction: ({ detail }) => html(detail),
  plan: ({ test_plan }) => html(test_plan),
  lessons: ({ audition }) => audition.map((stage) => ({ kind: 'stage', stage })),
  appraisals: ({ appraise }) =>
    appraise.length > 0 ? appraise.map((appraisal) => ({ kind: 'appraisal', appraisal })) : [{ kind: 'noAppraisals' }],
};

export const rowsOf = (goods: GoodsDetail, tab: GoodsTab): GoodsRow[] => [
  { kind: 'header' },
  { kind: 'tabs' },
  ...contents[tab](goods),
];

export interface Services {
  name: string;
  services: GoodsService[];
}

/** What comes with the goods, by kind. */
export const servicesOf = ({ feture, gift, rights }: GoodsDetail): Services[] =>
  [
    { name: '特色服务', services: feture },
    { name: '配套赠送', services: gift },
    { name: '享受权益', services: rights },
  ].filter(({ services }) => services.length > 0);
