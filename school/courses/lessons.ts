import { type Asked, Refusal } from '../asked.ts';
import {
  type Card,
  type Course,
  courses,
  type Entry,
  type Lesson,
  type Stage,
  type StageTest,
} from '../data/courses.ts';
import { lessonPages } from '../data/lessonPages.ts';
import { colleges } from '../data/majors.ts';
import { teachers } from '../data/teachers.ts';
import { lessonVideo, questionsOf, shortVideo } from '../questions.ts';
import type { Account } from '../school.ts';
import { ownStudy } from '../study.ts';
import { draw } from '../timedTests.ts';
import { paperOf, taken } from '../wholePapers.ts';
import { spanOf, timesOf } from './clock.ts';
import { learningOf } from './learning.ts';

export const majorOf = (subject: number) =>
  colleges.flatMap(({ majors }) => majors).find(({ subjects }) => subjects.some(({ id }) => id === subject))?.id ?? 0;

/** The courses of a subject that are open to a student. */
export const coursesOf = (account: Account, subject: number) =>
  courses.filter(
    (course) => course.subject === subject && (course.isFree || account.vip.includes(majorOf(course.subject))),
  );

export const teacherOf = (place: number) => ({
  teacher_name: teachers[place - 1]?.nickname ?? '',
  face_url: `/files/teachers/${place}.png`,
});

type Chapter = { id: number; name: string; entries: Entry[] };
const isChapter = (part: Chapter | Entry): part is Chapter => 'entries' in part;
const isLesson = (entry: Entry): entry is Lesson => 'teacher' in entry;
const isTest = (entry: Entry): entry is StageTest => 'paper' in entry;

export const chaptersIn = ({ content }: Stage) => content.filter(isChapter);

export const lessonsIn = ({ content }: Stage) =>
  content.flatMap((part) => (isChapter(part) ? part.entries : part)).filter(isLesson);

/** Every lesson with where it stands. */
const places = courses.flatMap((course) =>
  course.shifts.flatMap((shift) =>
    shift.stages.flatMap((stage) => lessonsIn(stage).map((lesson) => ({ course, shift, stage, lesson }))),
  ),
);
export type Place = (typeof places)[number];

export function placeAsked(asked: Asked, id = asked.number('lesson_id')) {
  const place = places.find(({ lesson }) => lesson.id === id);
  if (!place) throw new Refusal('没有这节课');
  return place;
}

/** The live room of a lesson. */
export const roomOf = (lesson: number) => 600_000 + lesson;
export const lessonInRoom = (room: number) => places.find(({ lesson }) => roomOf(lesson.id) === room)?.lesson;

export const handoutOf = ({ handout }: { handout?: true }) => (handout ? '/files/documents/handout.pdf' : '');

/** The homework's questions, which are the same for everyone. */
export const homeworkOf = ({ course, lesson }: Pick<Place, 'course' | 'lesson'>) =>
  lesson.homework ? draw(questionsOf(course.subject), 15, lesson.id) : [];

/** How the student's homework stands, and how much of what was wrong in it has been put right since. */
function homeworkFor(asked: Asked, course: Course, lesson: Lesson) {
  const questions = homeworkOf({ course, lesson });
  const study = ownStudy(asked);
  const last = study.tests.filter((test) => test.lesson === lesson.id && test.end).at(-1);
  const isRight = (id: number) => last?.answers.get(id)?.result === '1';
  const wrong = last?.questions.filter(({ id }) => !isRight(id)) ?? [];
  const mended = wrong.filter(({ id }) => {
    const since = study.tries.get(id);
    return since?.result === '1' && since.time > (last?.end ?? 0);
  });
  const points = lesson.homework === 'open' ? new Set(questions.flatMap((question) => question.points)).size : 0;
  return {
    has_home_worker: questions.length > 0 ? 1 : 0,
    show_home_worker: questions.length > 0 && lesson.homework !== 'hidden' ? 1 : 0,
    has_home_work_privilege: lesson.homework === 'locked' ? 0 : 1,
    last_test_id: last?.id ?? null,
    right_count: last ? last.questions.length - wrong.length : 0,
    total_count: last?.questions.length ?? questions.length,
    has_homework_test_over: last ? 1 : 0,
    has_knowledge: points,
    short_board_right: mended.length,
    short_board_total: points > 0 ? wrong.length : 0,
  };
}

/** A lesson as one student sees it. */
export function lessonFor(asked: Asked, course: Course, lesson: Lesson) {
  const begun = learningOf(asked).lessons.get(lesson.id);
  const { live, office } = lesson;
  return {
    type: 1,
    id: lesson.id,
    lesson_name: lesson.name,
    ishuantuo: live ? 100 : '0',
    ...(lesson.when ? timesOf(asked.school, lesson.when) : { start_time: '', end_time: '' }),
    video_url: live || lesson.noVideo ? '' : lessonPages[lesson.id]?.isShort ? shortVideo : lessonVideo,
    courseware_url: office ? lessonVideo : '',
    handout_url: office === 'whole' ? lessonVideo : handoutOf(lesson),
    guide_url: lesson.preview === undefined ? '' : lessonVideo + lesson.preview,
    play_time: begun?.seconds ?? 0,
    classroom_id: live ? roomOf(lesson.id) : '',
    is_new_live: live === 'new' ? 1 : 0,
    teacher_name: teacherOf(lesson.teacher).teacher_name,
    real_teacher_id: lesson.teacher,
    show_popup: lessonPages[lesson.id]?.leaving ? 1 : 0,
    show_que_popup: lessonPages[lesson.id]?.quiz ? 1 : 0,
    has_learned: begun ? 1 : 0,
    ...homeworkFor(asked, course, lesson),
  };
}

/** The group that the papers of stage tests stand in. */
const stagePapers = 8501;

function testFor(asked: Asked, course: Course, test: StageTest) {
  const paper = paperOf(course.subject, test.paper);
  const [last] = taken(ownStudy(asked), paper);
  const right = last?.questions.filter(({ id }) => last.answers.get(id)?.result === '1').length ?? 0;
  return {
    type: 2,
    paper_name: test.name,
    result_model: test.by === 'points' ? '1' : '0',
    relation_id: paper,
    paper_chapter: stagePapers,
    has_done: last ? 1 : 0,
    exam_test_id: last?.id ?? '',
    right_rate: last ? (right / last.questions.length).toFixed(2) : null,
  };
}

const cardFor = (course: Course, { card, title, subtitle, button, jump }: Card) => ({
  type: 3,
  card_type: 2,
  title,
  subtitle,
  button_title: button,
  relation_id: card,
  soft_name: course.soft[1],
  data: jump,
});

function entryFor(asked: Asked, course: Course, entry: Entry) {
  if (isLesson(entry)) return lessonFor(asked, course, entry);
  return isTest(entry) ? testFor(asked, course, entry) : cardFor(course, entry);
}

/** The lesson that the student began last, among some. */
export function lastBegun(asked: Asked, among: Lesson[]) {
  const { lessons } = learningOf(asked);
  const timeOf = ({ id }: Lesson) => lessons.get(id)?.time ?? 0;
  const [last] = [...among].sort((one, other) => timeOf(other) - timeOf(one));
  return last && timeOf(last) > 0 ? last : undefined;
}

/** The lessons that have not begun yet, the next one first. */
export function toCome(asked: Asked, lessons: Lesson[]) {
  const startOf = ({ when }: Lesson) => (when ? spanOf(asked.school, when).start : 0);
  return lessons.filter((lesson) => startOf(lesson) > Date.now()).sort((one, other) => startOf(one) - startOf(other));
}

/** A stage with all that stands in it. */
export function stageFor(asked: Asked, course: Course, stage: Stage) {
  const chapters = chaptersIn(stage);
  const chapterOf = (lesson?: Lesson) => chapters.find(({ entries: list }) => lesson && list.includes(lesson))?.id;
  const last = lastBegun(asked, lessonsIn(stage));
  const [next] = toCome(asked, lessonsIn(stage)).filter(({ live }) => live);
  const entries = (list: Entry[]) => list.map((entry) => entryFor(asked, course, entry));
  return {
    ischapterlist: chapters.length > 0,
    coursedetails:
      chapters.length > 0
        ? chapters.map(({ id, name, entries: list }) => ({
            id,
            stage_name: name,
            lesson: entries(list).map((entry) => ({ ...entry, chapter_id: id })),
          }))
        : entries(stage.content.filter((part) => !isChapter(part)) as Entry[]),
    last_lesson_id: last?.id ?? null,
    last_chapter_id: chapterOf(last) ?? null,
    prediction: next ? { ...lessonFor(asked, course, next), chapter_id: chapterOf(next) } : null,
    show_subscribe: stage.reminders ? 1 : 0,
    subscribe_status: learningOf(asked).stages.has(stage.id) ? 1 : 0,
  };
}
