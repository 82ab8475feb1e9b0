import { dispatch, getState } from '../../core/store';
import { GetAdvertisement } from '../../services/adverts';
import { startAnew } from '../testStore';

jest.mock('../../services/adverts');

const lesson = (name: string) => ({ lesson_name: name, video_url: `https://files/${name}.mp4` });
const chapters = [
  { chapter_id: 1, sort_id: 2, coursedetails: [lesson('a'), lesson('b')] },
  { chapter_id: 2, sort_id: '1', coursedetails: [lesson('c')] },
];
const courseOf = (coursedetails: object[], ischapterlist: boolean) => ({
  havefreecoures: '1',
  freecourse: [{ id: 5, shift_name: '基础班', freecourse: [{ ischapterlist, coursedetails }] }],
});
const slice = () => getState().courseList;
const address = (name: string) => `https://files/${name}.mp4?service=VideoAuth.checkVideo&videotoken=abcde`;

beforeEach(startAnew);

test('the lesson to play is taken from the chapters in their order, with the chosen one unfolded', async () => {
  const fcourseList = courseOf(chapters, true) as never;
  await dispatch({
    type: 'courseList/getPlayList',
    payload: { fcourseList, stage: 0, baseInfo: {}, ischapter: true, findex: 0, cindex: 0 },
  });
  expect(slice().currentObj).toEqual({ father: 0, child: 0, url: address('c'), title: 'c' });
  expect(slice().courseList).toMatchObject([
    { chapter_id: 2, isChildShow: false, data: [{ findex: 1, cindex: 0, isShow: false }] },
    {
      chapter_id: 1,
      isChildShow: true,
      data: [
        { findex: 0, cindex: 0 },
        { findex: 0, cindex: 1, isShow: true },
      ],
    },
  ]);
  expect(slice().baseInfo).toEqual({ stage: 0, shift_name: '基础班', shift_id: 5 });
});

test('a course without free lessons plays nothing; a missing stage fetches nothing', async () => {
  const before = slice();
  const fcourseList = { ...courseOf(chapters, true), havefreecoures: 0 } as never;
  const payload = { fcourseList, baseInfo: {} };
  await dispatch({ type: 'courseList/getPlayList', payload: { ...payload, stage: 0, ischapter: false, index: 0 } });
  await dispatch({ type: 'courseList/getDownList', payload: { ...payload, stage: 1 } });
  expect(slice()).toEqual(before);
});

test('lessons to fetch are listed without their chapters', async () => {
  const fcourseList = courseOf(chapters, true) as never;
  await dispatch({ type: 'courseList/getDownList', payload: { fcourseList, stage: 0, baseInfo: {} } });
  expect(slice().noChapterCourseData).toEqual([lesson('a'), lesson('b'), lesson('c')]);
});

test('adverts of a package come from the text of their slot; a text that cannot be read changes nothing', async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  const load = (softid: number, fomat_text: string) => {
    jest.mocked(GetAdvertisement).mockResolvedValue({ ret: 200, data: { fomat_text } });
    return dispatch({ type: 'courseList/getAdvBysoft', payload: { ids: 1, softid } });
  };
  await load(98, '{"data":{"98":[{"id":1}]}}');
  expect(slice().marketAdver).toEqual([{ id: 1 }]);
  await expect(load(98, 'no text')).rejects.toThrow();
  expect(slice().marketAdver).toEqual([{ id: 1 }]);
  await load(99, '{"data":{"98":[{"id":1}]}}');
  expect(slice().marketAdver).toEqual([]);
});
