/*
 * Answers the paged list of a major's special courses and the detail page of one. Both take the
 * courses from coursesFor and then gather the lessons of a course, from which its finish flag and
 * teachers follow. The list also sums the reservations, while the page adds texts and the lessons
 * themselves.
 */
import { type Answers, type Asked, Refusal } from '../asked.ts';
import { spanOf } from '../courses/clock.ts';
import { learningOf } from '../courses/learning.ts';
import { teacherInfo } from '../courses/lessonDetails.ts';
import { lessonsOfSpecial, publicLessonFor, reservations } from '../courses/publicLessons.ts';
import { allSpecialCourses, type SpecialCourse } from '../data/specialCourses.ts';
import { specialCourseTexts } from '../data/specialCourseTexts.ts';

const onPage = 10;

const coursesFor = (asked: Asked) => {
  learningOf(asked, 'id');
  return allSpecialCourses(asked.number('major_id'));
};

const isFinished = ({ school }: Asked, course: SpecialCourse) =>
  lessonsOfSpecial(course).every(({ when }) => spanOf(school, when).end < Date.now());

/** The whole list of special courses, and the page of one. */
export const specialCourseAnswers: Answers = {
  '/course/app/specialCourse/getList': (asked) => {
    // Pages count from 1: page 2 starts at index 10 and takes up to ten courses. A page past the
    // end is an empty list.
    const first = (asked.number('page_num') - 1) * onPage;
    const list = coursesFor(asked).slice(first, first + onPage);
    return {
      list: list.map((course) => {
        // The first lesson gives the teacher; a course without lessons falls back to teacher 6 and
        // counts as finished, since every() holds for an empty list.
        const lessons = lessonsOfSpecial(course);
        return {
          id: course.id,
          special_title: course.title,
          cover_img: `/files/covers/${course.cover || 2}.png`,
          is_finish: isFinished(asked, course) ? 1 : 0,
          teacher_name: teacherInfo(lessons[0]?.teacher ?? 6).teacher_name,
          subscribe_count: lessons.reduce((sum, lesson) => sum + reservations(asked, lesson), 0),
        };
      }),
    };
  },
  '/course/app/specialCourse/getDetail': (asked) => {
    const course = coursesFor(asked).find(({ id }) => id === asked.number('special_id'));
    if (!course) throw new Refusal('没有这个专题课');
    const lessons = lessonsOfSpecial(course);
    // The general sentences serve only a course that has no entry at all. An entry that lacks a
    // summary or text gets an empty string for it, and one that lacks teachers gets those of the
    // lessons.
    const {
      summary = '',
      text = '',
      teachers = lessons.map(({ teacher }) => teacher),
    } = specialCourseTexts[course.id] ?? {
      summary: '一次课讲透一个考点',
      text: `${course.title}：例题、易错点和真题。`,
    };
    return {
      id: course.id,
      detail_img: course.cover ? '/files/covers/special.png' : '',
      special_title: course.title,
      special_desc: summary,
      is_finish: isFinished(asked, course) ? 1 : 0,
      special_content: text,
      teacher_list: teachers.map((place) => {
        // These two are taken out because they are sent under other names, teacher_id and desc;
        // the rest goes out unchanged.
        const { id, content, ...teacher } = teacherInfo(place);
        return { ...teacher, teacher_id: id, desc: content };
      }),
      course_list: lessons.map((lesson) => publicLessonFor(asked, lesson)),
    };
  },
};
