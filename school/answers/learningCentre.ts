/*
 * Builds the learning centre: the years, the course cards with their stages, the lesson to go on
 * with, and the records of what was played. Requests about a course start from openCourses, so
 * they see only what the account holds in the subject. Playback enters through beginLesson, whose
 * times are kept in the learning record and decide what the view record offers next.
 */
import { type Answers, type Asked, Refusal } from '../asked.ts';
import { spanOf } from '../courses/clock.ts';
import { learningOf } from '../courses/learning.ts';
import {
  coursesOf,
  lastBegun,
  lessonFor,
  lessonsIn,
  placeAsked,
  stageFor,
  teacherOf,
  toCome,
} from '../courses/lessons.ts';
import { type Course, courses, type Shift, type Stage } from '../data/courses.ts';
import { majorOf } from '../data/majors.ts';
import { addTime } from '../days.ts';

/**
 * With `yearsAgo` 1 in 2030 this gives "2029". It is text because getStructure compares it with
 * the year name sent.
 */
const year = ({ yearsAgo }: Pick<Course, 'yearsAgo'>) => `${new Date().getFullYear() - yearsAgo}`;

/** The same shift among those of all years. */
const oldShift = (shift: Shift) => 90_000 + shift.id;

function stageCard(asked: Asked, course: Course, shift: Shift, stage: Stage) {
  const lessons = lessonsIn(stage);
  const [next, ...later] = toCome(asked, lessons);
  // The first lesson to come was split off above, so it is added back: one `next` and two `later`
  // make 3.
  const toComeCount = next ? later.length + 1 : 0;
  // Of 10 lessons with 4 to come, 6 are past and the update status is 1. With all 10 to come it is
  // 0, and with none it is 2. A stage without lessons is not begun and stays at 0.
  const isBegun = lessons.length > toComeCount;
  const running = lessons.find(({ live, when }) => {
    // A lesson without a time gets an empty span and so can't be running. The end is exclusive: at
    // that very moment the lesson is over.
    const { start, end } = when ? spanOf(asked.school, when) : { start: 0, end: 0 };
    return live && start <= Date.now() && Date.now() < end;
  });
  const last = lastBegun(asked, lessons);
  // A live lesson running now takes precedence over the one the student began last. With neither,
  // the notice type is 3 and the message null.
  const notice = running ?? last;
  return {
    id: stage.id,
    stage_name: stage.name,
    shift_id: oldShift(shift),
    major_id: majorOf(course.subject)?.id ?? 0,
    subject_id: course.subject,
    teacher_info: stage.teacher ? teacherOf(stage.teacher) : null,
    is_live: stage.isLive ? 1 : 0,
    can_download: stage.noDownload ? 0 : 1,
    current_update_status: isBegun ? (next ? 1 : 2) : 0,
    total_lesson: lessons.length,
    ready_start_lesson: next ? { lesson_name: next.name } : null,
    current_notice_type: running ? 1 : last ? 2 : 3,
    current_notice_message: notice ? { lesson_name: notice.name } : null,
  };
}

const stagesOf = (asked: Asked, course: Course, shift?: Shift) =>
  shift?.stages.map((stage) => stageCard(asked, course, shift, stage)) ?? [];

function courseCard(asked: Asked, course: Course) {
  const { id, name, soft, about = [], shifts } = course;
  // Only the stages of the first shift are sent with the card; those of the others come through
  // getStage. The introduction keeps popping up until savePop has put the course in `introduced`.
  return {
    id,
    course_name: name,
    soft_id: soft[0],
    soft_name: soft[1],
    is_new_add: course.isNew ? 1 : 0,
    course_desc: about.map((line) => `<p>${line}</p>`).join(''),
    video_url: course.video ? '/files/videos/lesson.mp4' : '',
    show_pop_flag: course.introducedFirst && !learningOf(asked).introduced.has(id) ? 1 : 0,
    allow_appraise: '1',
    course_share: course.isShared
      ? { title: name, content: about[0], image_url: '/files/covers/1.png', share_url: '/pages/course' }
      : null,
    shift_info: shifts.map((shift) => ({
      id: shift.id,
      course_name: shift.name,
      allow_mobile: shift.noPhone ? 2 : 1,
      is_new: shift.isNew ? 1 : 0,
    })),
    stage_info: stagesOf(asked, course, shifts[0]),
  };
}

/** The lesson begun last in a subject, with what it takes to go on with it. */
function viewRecord(asked: Asked, open: Course[]) {
  // Lessons of all shifts and stages are gathered, not just those of the first shift shown on the
  // card.
  const last = lastBegun(
    asked,
    open.flatMap(({ shifts }) => shifts.flatMap(({ stages }) => stages.flatMap(lessonsIn))),
  );
  if (!last) return null;
  // The lesson alone doesn't say where it belongs, so its number is resolved back to the course,
  // shift and stage around it.
  const { course, shift, stage, lesson } = placeAsked(asked, last.id);
  return {
    ...lessonFor(asked, lesson),
    course_id: course.id,
    course_name: course.name,
    shift_id: shift.id,
    shift_name: shift.name,
    old_shift_id: oldShift(shift),
    stage_id: stage.id,
    stage_name: stage.name,
    subject_id: course.subject,
  };
}

function openCourses(asked: Asked) {
  learningOf(asked, 'id');
  return coursesOf(asked.account, asked.number('subject_id'));
}

function openCourse(asked: Asked) {
  // The search covers the student's own courses only, so a course that exists but isn't his is
  // refused as well.
  const course = openCourses(asked).find(({ id }) => id === asked.number('course_id'));
  if (!course) throw new Refusal('您还没有这门课程');
  return course;
}

/** The lesson was begun; what has been played of it stays unless more is told. */
function beginLesson(asked: Asked, lesson: number, seconds?: number) {
  const { lessons, times } = learningOf(asked);
  // The old position must be read before the next line overwrites it, as the time gained is
  // measured against it.
  const before = lessons.get(lesson)?.seconds ?? 0;
  lessons.set(lesson, { time: Date.now(), seconds: seconds ?? before });
  // Only progress counts as study time: going from 300 to 420 seconds adds 120. Going back to 100
  // stores 100 and adds nothing.
  if (seconds && seconds > before) addTime(times, seconds - before);
}

/** The course server's part of the learning centre and the lesson list. */
export const learningCentre: Answers = {
  '/app/v5/getYear': (asked) => {
    const years = openCourses(asked).map(year);
    // Students may look for last year's courses too, whether or not they had any.
    if (years.length > 0 && asked.account.user.is_visitor === 0) years.push(year({ yearsAgo: 1 }));
    // Several courses of one year give a single entry. The extra year was pushed last, so it
    // doesn't change `current_year`, which is that of the first course.
    return { year_list: [...new Set(years)], current_year: years[0] ?? '' };
  },
  '/app/v5/getStructure': (asked) => {
    const open = openCourses(asked);
    // The cards are limited to the year asked for, but the view record looks through all open
    // courses of the subject, so it may point to another year.
    return {
      course_info: open
        .filter((course) => year(course) === asked.text('year_name'))
        .map((course) => courseCard(asked, course)),
      view_record: viewRecord(asked, open),
    };
  },
  '/app/v5/getStage': (asked) => {
    const course = openCourse(asked);
    const shift = course.shifts.find(({ id }) => id === asked.number('shift_id'));
    if (!shift) throw new Refusal('没有这个班次');
    return stagesOf(asked, course, shift);
  },
  '/app/v5/getCourseLesson': (asked) => {
    const course = openCourse(asked);
    // The request is not asked for a shift, so the stage is sought in all shifts of the course.
    const stages = course.shifts.flatMap((shift) => shift.stages);
    const stage = stages.find(({ id }) => id === asked.number('stage_id'));
    if (!stage) throw new Refusal('没有这个阶段');
    return stageFor(asked, course, stage);
  },
  '/app/v5/saveRecord': (asked) => {
    learningOf(asked, 'user_id');
    // No seconds are passed, so opening a lesson again renews its time and keeps the position
    // reached.
    beginLesson(asked, placeAsked(asked).lesson.id);
    return { code: 1, message: '保存成功' };
  },
  '/app/VideoPlayRecord/saveRecord': (asked) => {
    // Entries are stored one after another, so if a later one is refused, those before it stay
    // saved. Play times are rounded to whole seconds.
    for (const { lesson_id, play_time } of asked.list('save')) {
      beginLesson(asked, placeAsked(asked, Number(lesson_id)).lesson.id, Math.round(Number(play_time)));
    }
    return { code: 1 };
  },
  '/app/v5/savePop': (asked) => {
    const course = courses.find(({ id }) => id === asked.number('course_id'));
    if (!course) throw new Refusal('没有这门课程');
    learningOf(asked, 'user_id').introduced.add(course.id);
    return 1;
  },
  '/app/v4/getGuide': () => ({
    title: '学前必读',
    video_url: '/files/videos/lesson.mp4',
    desc: '欢迎加入Tarvel网校。请先看完这段视频，了解课程、题库和答疑怎样配合使用，再开始您的第一堂课。',
  }),
};
