/*
 * Turns course stages into the records a client is shown, with the student's own progress filled
 * in. On load, every lesson of the catalogue is flattened into one list of places, and lookups by
 * lesson id or live room search that list. A stage request starts in `stageFor`, which sends each
 * entry through `entryFor` to become a lesson, test or card record. Progress is read afresh on
 * each call from the student's learning and study, so nothing about a student is kept here.
 */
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
import { majorOf } from '../data/majors.ts';
import { teachers } from '../data/teachers.ts';
import { chaptersOf, lessonVideo, questionsOf, shortVideo } from '../questions.ts';
import type { Account } from '../school.ts';
import { ownStudy } from '../study.ts';
import { draw } from '../timedTests.ts';
import { paperOf, taken } from '../wholePapers.ts';
import { spanOf, timesOf } from './clock.ts';
import { homeworkFor } from './homework.ts';
import { learningOf } from './learning.ts';

/** The courses of a subject that are open to a student. */
export const coursesOf = ({ vip, softs }: Account, subject: number) =>
  courses.filter(
    ({ soft, isFree, isExtra, ...course }) =>
      course.subject === subject &&
      (isFree || softs.includes(soft[0]) || (!isExtra && vip.includes(majorOf(subject)?.id ?? 0))),
  );

/**
 * Places count from 1: place 1 reads `teachers[0]`. An unknown place gives an empty name but still
 * a picture path.
 */
export const teacherOf = (place: number) => ({
  teacher_name: teachers[place - 1]?.nickname ?? '',
  face_url: `/files/teachers/${place}.png`,
});

type Chapter = { id: number; name: string; entries: Entry[] };
/**
 * Kinds are told apart by one key alone: `entries`, `teacher` or `paper`. An entry with neither of
 * the last two is taken for a card, so a card must never gain such a key.
 */
const isChapter = (part: Chapter | Entry): part is Chapter => 'entries' in part;
const isLesson = (entry: Entry): entry is Lesson => 'teacher' in entry;
const isTest = (entry: Entry): entry is StageTest => 'paper' in entry;

export const chaptersIn = ({ content }: Stage) => content.filter(isChapter);

/**
 * Lessons inside chapters and loose ones come out in the stage's own order; tests and cards are
 * dropped.
 */
export const lessonsIn = ({ content }: Stage) =>
  content.flatMap((part) => (isChapter(part) ? part.entries : part)).filter(isLesson);

/** Every lesson with where it stands. */
const places = courses.flatMap((course) =>
  course.shifts.flatMap((shift) =>
    shift.stages.flatMap((stage) =>
      lessonsIn(stage).map((lesson) => {
        // Compares by identity, which works because `lessonsIn` hands on the catalogue's own
        // objects, not copies. A loose lesson has no chapter.
        const chapter = chaptersIn(stage).find(({ entries }) => entries.includes(lesson));
        return { course, shift, stage, chapter, lesson };
      }),
    ),
  ),
);
export type Place = (typeof places)[number];

const findPlace = (id: number) => places.find(({ lesson }) => lesson.id === id);

/**
 * `lesson_id` is read from the request only when the caller passes no id.
 */
export function placeAsked(asked: Asked, id = asked.number('lesson_id')) {
  const place = findPlace(id);
  if (!place) throw new Refusal('没有这节课');
  return place;
}

/** The live room of a lesson. */
export const roomOf = (lesson: number) => 600_000 + lesson;
/**
 * Rooms are compared by computing each lesson's number again, so `roomOf` stays the only rule:
 * room 605101 leads to lesson 5101.
 */
export const lessonInRoom = (room: number) => places.find(({ lesson }) => roomOf(lesson.id) === room)?.lesson;

/**
 * `true` gives the plain PDF path; any other value that isn't empty is appended right after
 * `.pdf`.
 */
export const handoutOf = ({ handout }: Pick<Lesson, 'handout'>) =>
  handout ? `/files/documents/handout.pdf${handout === true ? '' : handout}` : '';

/** A drawing of the homework's questions: from the chapter that the lesson stands in, else from the whole subject. */
export function homeworkOf(lesson: number, drawing = 0) {
  const place = findPlace(lesson);
  // An unknown lesson and one without homework both give an empty list, which `homeworkFor`
  // reports as no homework.
  if (!place?.lesson.homework) return [];
  const { subject } = place.course;
  // Course chapters and question chapters are matched by name only, so renaming one of them makes
  // the homework draw from the whole subject.
  const chapter = chaptersOf[subject]?.find(({ name }) => name === place.chapter?.name);
  return draw(chapter?.questions ?? questionsOf(subject), 15, lesson + drawing);
}

/** A lesson as one student sees it. */
export function lessonFor(asked: Asked, lesson: Lesson) {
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
    ...homeworkFor(ownStudy(asked), lesson, homeworkOf(lesson.id)),
  };
}

/** The group that the papers of stage tests stand in. */
const stagePapers = 8501;

/**
 * `right_rate` is text with two decimals, 7 right of 9 giving "0.78", and null until the paper has
 * been taken. A question without an answer counts as not right.
 */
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

/**
 * `relation_id` holds the card here but the paper in a test's record, so it can only be read
 * together with `type`.
 */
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
  if (isLesson(entry)) return lessonFor(asked, entry);
  return isTest(entry) ? testFor(asked, course, entry) : cardFor(course, entry);
}

/** The lesson that the student began last, among some. */
export function lastBegun(asked: Asked, among: Lesson[]) {
  const { lessons } = learningOf(asked);
  // Lessons never begun count as time 0 and sink to the end. The list is copied before sorting,
  // since `sort` would reorder the caller's array.
  const timeOf = ({ id }: Lesson) => lessons.get(id)?.time ?? 0;
  const [last] = [...among].sort((one, other) => timeOf(other) - timeOf(one));
  // Without the check on the time, a student who has begun nothing would be given the first lesson
  // of the list. An empty list gives undefined too.
  return last && timeOf(last) > 0 ? last : undefined;
}

/** The lessons that have not begun yet, the next one first. */
export function toCome(asked: Asked, lessons: Lesson[]) {
  // A lesson without a time starts at 0, so it never counts as still to come. One that is running
  // now began at least twenty minutes ago and drops out as well.
  const startOf = ({ when }: Lesson) => (when ? spanOf(asked.school, when).start : 0);
  return lessons.filter((lesson) => startOf(lesson) > Date.now()).sort((one, other) => startOf(one) - startOf(other));
}

/** A stage with all that stands in it. */
export function stageFor(asked: Asked, course: Course, stage: Stage) {
  const chapters = chaptersIn(stage);
  // Takes undefined as well, so that a missing last or next lesson simply has no chapter.
  const chapterOf = (lesson?: Lesson) => chapters.find(({ entries: list }) => lesson && list.includes(lesson))?.id;
  const last = lastBegun(asked, lessonsIn(stage));
  // Only live lessons can be announced as `prediction`; a recorded one that starts sooner is
  // passed over.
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
    prediction: next ? { ...lessonFor(asked, next), chapter_id: chapterOf(next) } : null,
    show_subscribe: stage.reminders ? 1 : 0,
    subscribe_status: learningOf(asked).stages.has(stage.id) ? 1 : 0,
  };
}
