import { shapeColleges } from './colleges';

const college = (id: number | string, ...majors: number[]) => ({
  id,
  college_name: `学院${id}`,
  majors: majors.map((major) => ({ id: major, major_name: `专业${major}` })),
});
const names = (colleges: Parameters<typeof shapeColleges>[0]) =>
  shapeColleges(colleges).colleges.map(({ tiles }) => tiles.map(({ name }) => name));

test('the written exams of all school levels are one entry, beside only some majors', () => {
  const colleges = [college(1, 2, 18), college('3', 12, 18, 11, 40, 26)];
  expect(names(colleges)).toEqual([
    ['专业2', '专业18'],
    ['教资笔试', '专业18', '专业26'],
  ]);
  expect(shapeColleges(colleges).levels).toEqual([
    { index: 12, name: '小学' },
    { index: 11, name: '幼儿' },
  ]);
  expect(shapeColleges(colleges).colleges[0]?.tiles).toMatchObject([{ icon: 'cj', majorId: 2 }, { icon: 'ky' }]);
});

test('without any level the entry stays, with nothing to choose', () => {
  expect(names([college(3, 19)])).toEqual([['教资笔试', '专业19']]);
  expect(shapeColleges([college(3, 19)]).levels).toEqual([]);
});
