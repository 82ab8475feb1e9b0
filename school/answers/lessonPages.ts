/*
 * Answers what a lesson's page asks for, through three tables of handlers. One gives lesson
 * details and takes and lists appraisals, one matches the lesson to knowledge points and their
 * practice counts, and one serves the quiz questions. All three read the fixed page data through
 * pageOf by lesson id. Appraisals also live in school.learning: the add handler pushes them there,
 * and getList gathers them again from every student's record.
 */
import { type Answers, type Asked, Refusal } from '../asked.ts';
import { timesOf } from '../courses/clock.ts';
import { learningOf } from '../courses/learning.ts';
import { guides, teacherInfo } from '../courses/lessonDetails.ts';
import { placeAsked } from '../courses/lessons.ts';
import { findPublicLesson } from '../courses/publicLessons.ts';
import { lessonPages } from '../data/lessonPages.ts';
import { quizzes } from '../data/quizzes.ts';
import { questionsOn } from '../mastery.ts';
import { findPointByName } from '../questions.ts';
import { findAccount } from '../school.ts';
import { optionFields } from '../sets.ts';
import { answered, ownStudy } from '../study.ts';
import { timeText } from '../times.ts';

const day = 86_400_000;
/**
 * A lesson without an entry gets an empty object, so callers can destructure it and fall back on a
 * default for each field.
 */
const pageOf = (lesson: number) => lessonPages[lesson] ?? {};

function details(asked: Asked) {
  // A course lesson entered from the forecast is asked for as a public one.
  const lesson = findPublicLesson(asked.number('lesson_id')) ?? placeAsked(asked).lesson;
  // Three cases follow from this field: 'none' is refused, 'bare' answers with null for the
  // teacher and the guides, and any other value, or none at all, gets both in full.
  const { details: kind } = pageOf(lesson.id);
  if (kind === 'none') throw new Refusal('暂无课程详情');
  return {
    name: lesson.name,
    ...(lesson.when ? timesOf(asked.school, lesson.when) : { start_time: '', end_time: '' }),
    teacher: kind === 'bare' ? null : teacherInfo(lesson.teacher),
    learn_guide_teacher_all: kind === 'bare' ? null : guides,
  };
}

/** What students wrote about a lesson since the school opened, the newest first. */
const written = ({ school }: Asked, lesson: number) =>
  [...school.learning]
    .flatMap(([id, { appraisals }]) =>
      appraisals.map((appraisal) => ({ ...appraisal, user: findAccount(school, id)?.user })),
    )
    .filter((appraisal) => appraisal.lesson === lesson)
    .sort((one, other) => other.time - one.time)
    .map(({ user, text, time }) => ({
      image_icon: user?.image_icon,
      user_nicename: user?.user_nicename,
      add_time: timeText(time),
      content: text,
      reply_info: '',
      nickname: '',
    }));

/** The gateway's part of a lesson's page. */
export const lessonPage: Answers = {
  '/course/app/lessonDetail/getVideo': details,
  '/course/app/lessonAppraise/getList': (asked) => {
    // The result is not used: the list below is gathered from all students, not just from the one
    // who asks.
    learningOf(asked, 'user_id');
    const lesson = Number(asked.optional('lesson_id'));
    // Times are counted back from now, so these entries keep their age whenever the page is
    // opened. With days 2 and place 0 the time is 172,800,000 + 1,260,000 ms ago, that is two days
    // and 21 minutes; each further place adds 21 minutes, which keeps entries of the same day
    // apart.
    const earlier = (pageOf(lesson).appraisals ?? []).map(
      ({ name, picture, days, text, answer, answeredBy }, place) => ({
        image_icon: picture ? `/files/students/${picture}.png` : '',
        user_nicename: name,
        add_time: timeText(Date.now() - days * day - (place + 1) * 1_260_000),
        content: text,
        reply_info: answer ?? '',
        nickname: answeredBy ?? '',
      }),
    );
    // The fixed entries follow in the order of the data; they are not sorted in among the written
    // ones.
    return [...written(asked, lesson), ...earlier];
  },
  '/course/app/lessonAppraise/add': (asked) => {
    // Trimming comes before the check, so a text of nothing but spaces is refused too, and the
    // stored text has no outer blanks.
    const text = asked.text('content').trim();
    if (!text) throw new Refusal('内容不能为空');
    // Both lookups run before the push, so if either throws, no appraisal is stored.
    learningOf(asked, 'user_id').appraisals.push({ lesson: placeAsked(asked).lesson.id, text, time: Date.now() });
    return 1;
  },
};

/** The course server's part: where in the video a knowledge point is, and how much of it was practised. */
export const lessonKnowledge: Answers = {
  '/app/lessonKnowledge/getById': (asked) => {
    learningOf(asked, 'id');
    const { lesson } = placeAsked(asked);
    const study = ownStudy(asked);
    // Folds a clock text from the left, so it takes two parts as well as three: '00:01:30' goes 0,
    // 1, 90, and '02:05' gives 125.
    const seconds = (time = '') => time.split(':').reduce((sum, part) => sum * 60 + Number(part), 0);
    // Points are tied to the question bank by name alone. A name that finds no point yields an
    // empty array, which flatMap drops, so the answer can be shorter than the data.
    return (pageOf(lesson.id).points ?? []).flatMap(({ name, from = '', to = '' }) => {
      const point = findPointByName(name);
      if (!point) return [];
      const questions = questionsOn(point);
      return {
        start_time: from,
        end_time: to,
        duration: seconds(to) - seconds(from),
        knowledge_name: name,
        knowledge_id: point.id,
        chapter_id: point.chapter.id,
        total_count: questions.length,
        done_count: answered(study, questions),
        level: point.level,
        exam_rate: point.examRate,
        knowledge_weight: point.chapter.importance,
      };
    });
  },
};

/** The question bank's part: the questions that come up on the way, and when a student comes and goes. */
export const lessonQuiz: Answers = {
  '/app/QuestionPopup/getPopupQuestion': (asked) => {
    const { lesson } = placeAsked(asked);
    const { quiz } = pageOf(lesson.id);
    // A quiz is optional in the page data; without this check the lookup in quizzes below would
    // have no key.
    if (!quiz) throw new Refusal('这节课没有课堂小测');
    return quizzes[quiz].map(({ id, at, type, material = '', title, options, answer }) => ({
      id,
      lesson_id: lesson.id,
      popup_time: at,
      test_type: type,
      test_desc: material,
      test_title: `<p>${title}</p>`,
      ...optionFields(options),
      test_answer: answer,
    }));
  },
  '/app/CourseIndex/saveRecord': (asked) => {
    learningOf(asked, 'user_id');
    // The values are read and then dropped; this handler keeps no record of the visit.
    for (const field of ['subject_id', 'lesson_id', 'time_value']) asked.text(field);
    if (!['enter', 'out'].includes(asked.text('type'))) throw new Refusal('参数错误：type');
    return 1;
  },
};
