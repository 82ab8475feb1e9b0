import { groupsOf, listParams, tapOf } from './collection';

const sections = [{ section_id: 4, section_name: '第一节', q_count: 2 }];
const papers = [{ paper_id: 7, paper_name: '模拟卷一', q_count: 3 }];

test('only what holds a collected question is listed, chapters first', () => {
  const chapter = { chapter_id: 1, q_count: '2' };
  const paper = { chapter_id: 2, count: 1, paper_list: papers };
  const empty = { chapter_id: 3, q_count: 0, count: 0, section_list: sections };
  expect(groupsOf({ commen: [empty, chapter], paper: [paper, empty] })).toEqual([chapter, paper]);
});

test.each([
  [{}, 'show'],
  [{ section_list: sections }, 'fold'],
  [{ paper_list: papers }, 'fold'],
  [{ paper_list: [], section_list: sections }, 'nothing'],
  [{ section_list: [] }, 'nothing'],
])('a tap on a group with %j: %s', (group, tap) => {
  expect(tapOf(group)).toBe(tap);
});

test('a list of questions is titled by its group, whichever part of it is shown', () => {
  const chapter = { chapter_id: 1, chapter_name: '第一章 存货' };
  const title = { chapterId: 1, chapterName: '第一章 存货' };
  expect(listParams(chapter)).toEqual({ ...title, paperId: null, sectionId: '' });
  expect(listParams(chapter, sections[0])).toEqual({ ...title, paperId: null, sectionId: 4 });
  expect(listParams({ paper_id: 8, paper_name: '真题' }, papers[0])).toEqual({
    chapterId: 8,
    chapterName: '真题',
    paperId: 7,
    sectionId: '',
  });
});
