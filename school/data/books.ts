/*
 * Lists the books for sale in the shape of `Goods`. A book sold in several versions or by subject
 * spells out its `types`, while one with a single price leaves that to `single`. Where `pays` is
 * given, it is lower than the `price` beside it.
 */
import { type Goods, single } from './goodsTypes.ts';

/**
 * All four books hold this same array, so a change to it reaches each of them. The annotation
 * keeps the literal types; without it the elements would widen to `string`.
 */
const services: ('feture' | 'gift' | 'rights')[] = ['feture', 'gift'];

/** Books are listed beside the courses of their own major alone. */
export const books: Goods[] = [
  {
    id: 621,
    major: 3,
    soft: 321,
    name: '会计中级应试指南',
    about: '考点随书标注，扫码听讲解',
    types: [
      {
        name: '单册',
        subjects: [
          { name: '中级会计实务', price: '68.00' },
          { name: '财务管理', price: '65.00' },
          { name: '经济法', price: '62.00' },
        ],
      },
      { name: '套装', subjects: [{ name: '三科全套', price: '195.00', pays: '168.00' }] },
    ],
    parcel: 1,
    sold: 58,
    page: { appraisals: 11, services },
  },
  {
    id: 622,
    major: 3,
    soft: 322,
    name: '中级会计实务必刷六百题',
    about: '按章节精选，逐题视频解析',
    types: single('58.00', { name: '纸质版', pays: '39.90', campaign: { type: 1, ends: 18 } }),
    parcel: 2,
    page: { appraisals: 2, services },
  },
  {
    id: 623,
    major: 2,
    soft: 221,
    name: '初级会计两科速记手册',
    about: '口袋大小，随时翻看',
    types: single('36.00', { name: '两科合订', pays: '29.00', campaign: { type: 3, ends: 6 } }),
    parcel: 3,
    page: { services, isQuiet: true },
  },
  {
    id: 624,
    major: 17,
    soft: 1721,
    name: '计算机二级上机题库',
    about: '真题环境，步骤图解',
    types: single('49.00', { name: '纸质版' }),
    parcel: 1,
    page: { appraisals: 1, services },
  },
];
