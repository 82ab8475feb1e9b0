import { entryIds, groupsOf, isWhole, settingOf, setupOf } from './book';

const group = (fields: object) => ({ chapter_id: 1, chapter_name: '第一章 存货', q_count: 3, ...fields });
const points = [{ knowledge_id: 5, knowledge_name: '存货的确认', q_count: 3 }];
const papers = [{ paper_id: 7, paper_name: '模拟卷一', q_count: 3 }];

test('the user sees after how many right answers a question leaves, and the server gets the same back', () => {
  for (const [times, removal] of [
    [undefined, '不移除'],
    ['0', '不移除'],
    [100000, '不移除'],
    ['3', '3次'],
  ] as const) {
    const setup = setupOf({ times, show_knowledge: '1' });
    expect(setup).toEqual({ removal, showsPoints: true });
    expect(settingOf(setup)).toEqual({ times: removal === '3次' ? '3' : '100000', show_knowledge: '1' });
  }
});

test('an entry is named by its tag on the tab of tags and by its sub-type elsewhere, never by "undefined"', () => {
  const ids = (type_id: number | string, entry: object) => entryIds({ type_id, type_name: '', tag: [] }, entry);
  expect(ids('4', { id: 9, sub_type_id: 2 })).toEqual({ typeId: '4', tagId: 9 });
  expect(ids(2, { id: 9, sub_type_id: 2 })).toEqual({ typeId: 2, subTypeId: 2 });
  expect(ids(2, {})).toEqual({ typeId: 2, subTypeId: '' });
});

test('chapters come before papers, and a group without papers is not listed', () => {
  const chapter = group({ knowledge_list: points });
  const paper = group({ paper_list: papers });
  expect(groupsOf({ commen: [chapter], paper: [group({ paper_list: [] }), paper] })).toEqual([chapter, paper]);
});

test.each([
  [{ knowledge_list: [] }, true],
  [{ knowledge_list: [], paper_list: papers }, true],
  [{ knowledge_list: [null], paper_list: papers }, true],
  [{ knowledge_list: '', paper_list: papers }, false],
  [{ knowledge_list: points }, false],
  [{ paper_list: papers }, false],
  [{}, true],
])('a group with %j is practised at the first tap: %p', (fields, expected) => {
  expect(isWhole(group(fields))).toBe(expected);
});
