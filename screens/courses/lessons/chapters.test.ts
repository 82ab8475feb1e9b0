import type { Lesson, LessonChapter, LessonEntry, StageLessons } from '../../../services/lessons';
import { findLesson, firstOpen } from './chapters';

const lesson = (id: number, more?: object) => ({ type: 1, id, ...more }) as Lesson;
const test71 = { id: 5, paper_name: '阶段测试' } as unknown as LessonEntry;
const chapters: LessonChapter[] = [
  { id: 1, stage_name: '存货', lesson: [lesson(5), lesson(6)] },
  { id: '2', stage_name: '固定资产', lesson: [test71, lesson(5, { lesson_name: '折旧' })] },
  { id: 3, stage_name: '无形资产', lesson: [] },
];
const stage = (where: Partial<StageLessons>) =>
  ({ ischapterlist: true, coursedetails: chapters, ...where }) as StageLessons;

test.each([
  ['where the student stopped', stage({ last_chapter_id: 2, last_lesson_id: 5 }), '2'],
  ['the first one, where that chapter is gone', stage({ last_chapter_id: 9, last_lesson_id: 5 }), 1],
  ['none for a new student', stage({ last_chapter_id: null, last_lesson_id: null }), null],
  ['none in a stage without any', stage({ coursedetails: [], last_chapter_id: 1, last_lesson_id: 5 }), null],
])('the open chapter at first: %s', (_, list, open) => expect(firstOpen(list)).toBe(open));

test('a lesson is found again in its chapter, or in a plain list', () => {
  expect(findLesson(stage({}), lesson(5, { chapter_id: 2 }))).toMatchObject({ lesson_name: '折旧' });
  expect(findLesson(stage({}), lesson(6, { chapter_id: 2 }))).toBeUndefined();
  expect(findLesson(stage({}), lesson(6, { chapter_id: 3 }))).toBeUndefined();
  expect(findLesson({ coursedetails: [test71, lesson(5)] }, lesson(5))).toMatchObject({ type: 1 });
});
