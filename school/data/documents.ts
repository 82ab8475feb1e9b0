/**
 * Builds the study documents on offer, as lists of types that hold categories. `documentsOf` picks
 * the list of one major, with the general one as fallback, and `findCategory` goes the other way,
 * from a category's id to its entry, whichever list it stands in.
 */
const category = (category_id: number, category_name: string, file_desc: string, cover: string) => ({
  category_id,
  category_name,
  file_desc,
  cover_img: `/files/documents/${cover}.png`,
});

const general = [
  {
    id: 1,
    name: '备考资料',
    category: [
      category(11, '报考指南', '报名条件、流程与常见问题', 'guide'),
      category(12, '学习计划表', '按周排好的三个月计划，可打印', 'plan'),
    ],
  },
  { id: 2, name: '历年真题', category: [category(21, '近三年真题汇编', '含参考答案与考点标注', 'papers')] },
];

/** Documents of these majors; one type of major 3 and all of major 9 have nothing in them yet. */
const documents: Record<number, typeof general> = {
  3: [
    {
      id: 1,
      name: '思维导图',
      category: [
        category(31, '中级会计实务全书导图', '一章一图，框架一目了然', 'map'),
        category(32, '财务管理公式卡', '常用公式八十条，配适用条件和易错提醒，考前速记', 'formulas'),
        category(33, '经济法法条对比', '容易混淆的规定放在一起看', 'guide'),
      ],
    },
    { id: 2, name: '历年真题', category: [category(34, '近三年真题汇编', '含参考答案与考点标注', 'papers')] },
    { id: 3, name: '考前押题', category: [] },
    { id: 4, name: '学习计划', category: [category(35, '九十天学习计划', '每天一小时，适合上班族', 'plan')] },
  ],
  9: [{ id: 1, name: '备考资料', category: [] }],
  14: [],
};

/**
 * `??` steps in for a missing list alone: major 14 has `[]` and stays empty, while major 2 has no
 * key and gets `general`.
 */
export const documentsOf = (major: number) => documents[major] ?? general;

/**
 * The first match wins, so a category's id must be unique across `general` and the majors' lists;
 * an unknown id gives undefined.
 */
export const findCategory = (id: number) =>
  [general, ...Object.values(documents)]
    .flat()
    .flatMap((type) => type.category)
    .find(({ category_id }) => category_id === id);
