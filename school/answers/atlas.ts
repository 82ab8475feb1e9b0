/*
 * Works out figures on a student's practice from the record in the study: tries, tests, notes,
 * tags and times. No figure is stored; each request computes its own, with questionsDone choosing
 * the questions and mastery splitting points into studied and weak. getKnowledgeQuestion hands out
 * questions on weak points and saveKnowledgeQuestion records the answers in the same study, so
 * they count in the next figures. The set redone tells which questions were answered in that
 * exercise.
 */
import { type Answers, type Asked, Refusal } from '../asked.ts';
import { errorTags } from '../data/errorTags.ts';
import { totalTime } from '../days.ts';
import { mastery, percent } from '../mastery.ts';
import {
  chaptersOf,
  findChapter,
  findPoint,
  findQuestion,
  kinds,
  pointsOf,
  type Question,
  questionsOf,
} from '../questions.ts';
import { knowledgeSet, recordOf } from '../sets.ts';
import { judge, questionAsked, recordTry, type Study, studyOf } from '../study.ts';
import { summary } from '../timedTests.ts';

/** How the school's students do on average. */
const average = {
  total_learn_time: 36_000,
  test_average_score: 62,
  question_note_count: 8,
  knowledge_note_count: 5,
  learned_knowledge_count: 12,
  right_rate: 64,
  question_done_count: 40,
};

/** So many questions the user must have answered before the school predicts a score. */
const neededToPredict = 5;

/**
 * A question counts once however often it was tried, as tries holds one entry for each id.
 */
const questionsDone = (study: Study, asked: Asked) =>
  questionsOf(asked.number('subject_id')).filter(({ id }) => study.tries.has(id));

/**
 * Only result '1' counts as right; any other result lowers the rate.
 */
function rightRate(study: Study, questions: Question[]) {
  const right = questions.filter(({ id }) => study.tries.get(id)?.result === '1');
  return percent(right.length, questions.length);
}

/** How a student does in a subject. */
export function capability(study: Study, asked: Asked) {
  const subject = asked.number('subject_id');
  const done = questionsDone(study, asked);
  // Tests that haven't ended are left out. A test's subject is read from its first question, so a
  // test without questions drops out too.
  const rates = study.tests
    .filter(({ end, questions }) => end && questions[0]?.chapter.subject === subject)
    .map(summary)
    .map(({ test_value, test_count }) => percent(test_value, test_count));
  // A note knows only its type and the id it is about, so find must look up the subject. Types 1
  // and 2 need different finders because one is about questions and the other about points. A note
  // whose target isn't found isn't counted.
  const notesOn = (find: (id: number) => { chapter: { subject: number } } | undefined, type: number) =>
    study.notes.filter((note) => note.type === type && find(note.about)?.chapter.subject === subject).length;
  // Rates of 50, 75 and 70 average to 65. Without any tests the divisor is 1 instead of 0, so the
  // average is 0 and not NaN.
  return {
    total_learn_time: totalTime(study.times),
    test_average_score: Math.round(rates.reduce((sum, rate) => sum + rate, 0) / (rates.length || 1)),
    question_note_count: notesOn(findQuestion, 1),
    knowledge_note_count: notesOn(findPoint, 2),
    learned_knowledge_count: mastery(study, pointsOf(subject)).studied.length,
    right_rate: rightRate(study, done),
    question_done_count: done.length,
  };
}

/**
 * The three conditions don't overlap and leave no gap, so each question falls under one level and
 * none is counted twice.
 */
const levels: [name: string, holds: (level: number) => boolean][] = [
  ['简单', (level) => level < 3],
  ['一般', (level) => level === 3],
  ['困难', (level) => level > 3],
];

/** The intelligent atlas: what the school makes of a student's practice. */
export const atlas: Answers = {
  '/app/Intelligent/IntelligentAtlas/getCapability': (asked) => {
    const personal = capability(studyOf(asked), asked);
    // Reaching the average exactly already earns the praise, here and for the right rate.
    const isBusy = personal.question_done_count >= average.question_done_count;
    const isRight = personal.right_rate >= average.right_rate;
    return {
      personal,
      average,
      suggestion: [
        isBusy
          ? { title: '保持做题节奏', content: '您的做题数量高于网校平均值，记得及时回看错题。', type: 2 }
          : { title: '做题数量偏少', content: '您的做题数量低于网校平均值，建议每天完成三十道题。', type: 2 },
        isRight
          ? { title: '保持正确率', content: '您的正确率高于网校平均值，可以挑战更难的题目。', type: 2 }
          : { title: '正确率有待提高', content: '您的正确率低于网校平均值，建议先弄懂解析，再做下一题。', type: 2 },
      ],
    };
  },
  '/app/Intelligent/IntelligentAtlas/getErrorAnalysis': (asked) => {
    const study = studyOf(asked);
    // The mark inBook decides what counts as wrong here, not the result of the try.
    const wrong = questionsDone(study, asked).filter(({ id }) => study.tries.get(id)?.inBook);
    // Shares are of the wrong questions, not of all that were done. One question can carry several
    // tags, so the shares of user_tag may add up to more than 100.
    const rateOf = (holds: (question: Question) => boolean) => percent(wrong.filter(holds).length, wrong.length);
    const byType = Object.values(kinds)
      .map((kind) => ({ type_name: kind.name, q_count: wrong.filter((each) => kinds[each.kind] === kind).length }))
      .filter(({ q_count }) => q_count > 0);
    // Sorts a copy, because sort works in place and would reorder the type_distribution sent
    // below. On a tie the kind listed first wins; without wrong questions most is undefined and
    // the suggestion changes.
    const [most] = [...byType].sort((one, other) => other.q_count - one.q_count);
    // A question's level is that of its first point, and a question without points counts as level
    // 1. Tags are kept as ids joined by commas; they are split before comparing, so that '1'
    // doesn't match '12'.
    return {
      type_distribution: byType,
      level_distribution: levels.map(([level_name, holds]) => ({
        level_name,
        rate: rateOf(({ points }) => holds(points[0]?.level ?? 1)),
      })),
      tag_distribution: {
        user_tag: errorTags
          .map(({ id, tag_name }) => ({
            tag_name,
            rate: rateOf((question) => study.tags.get(question.id)?.split(',').includes(id) ?? false),
          }))
          .filter(({ rate }) => rate > 0),
        sys_tag: [
          { label_name: '易错题', rate: rateOf(({ oftenWrong }) => oftenWrong > 0) },
          { label_name: '高频考点', rate: rateOf(({ points }) => points.some(({ examRate }) => examRate === 5)) },
        ],
      },
      suggestion: most
        ? [
            { title: `${most.type_name}失分较多`, content: '这类题在错题中占比最高，建议进行专项练习。', type: 1 },
            { title: '错题需要回顾', content: '新建一个错题任务，系统会按遗忘规律安排复习。', type: 3 },
          ]
        : [{ title: '还没有错题', content: '多做一些题，系统会为您分析失分的原因。', type: 2 }],
    };
  },
  '/app/Intelligent/IntelligentAtlas/getWeakPoint': (asked) => {
    const study = studyOf(asked);
    const subject = asked.number('subject_id');
    return {
      has_knowledge: mastery(study, pointsOf(subject)).weak.length > 0 ? 1 : 0,
      chapter_knowledge: (chaptersOf[subject] ?? []).map(({ id, name, points }) => {
        // The three counts add up to the chapter's points: of 10 points with 6 studied and 2 of
        // them weak, 4 are mastered, 2 are not and 4 are untouched.
        const { studied, weak } = mastery(study, points);
        return {
          chapter_id: id,
          chapter_name: name,
          master_count: studied.length - weak.length,
          not_master_count: weak.length,
          not_does_count: points.length - studied.length,
        };
      }),
    };
  },
  '/app/Intelligent/IntelligentAtlas/getKnowledgeQuestion': (asked) => {
    const study = studyOf(asked);
    const chapter = findChapter(asked.number('chapter_id'));
    if (!chapter) throw new Refusal('没有这个章节');
    const { weak } = mastery(study, chapter.points);
    // One weak point is enough for a question to be included.
    const questions = chapter.questions.filter(({ points }) => points.some((point) => weak.includes(point)));
    // Passes on only answers to questions in redone, so a question tried elsewhere appears
    // unanswered in this exercise.
    const answers = new Map([...study.tries].filter(([id]) => study.redone.has(id)));
    return knowledgeSet(study, `weak ${chapter.id}`, questions, recordOf(chapter), { points: weak, answers });
  },
  '/app/Intelligent/IntelligentAtlas/saveKnowledgeQuestion': (asked) => {
    const study = studyOf(asked);
    const question = questionAsked(asked, 'question_id');
    const { answer, result, pictures } = judge(question, {
      answer: asked.optional('test_answer'),
      result: asked.optional('test_result'),
      pictures: asked.optional('answerImageUrl'),
    });
    // An earlier try counts as the last one only if it belongs to this exercise. The first answer
    // given here is therefore recorded even when it equals one given elsewhere.
    const last = study.redone.has(question.id) ? study.tries.get(question.id) : undefined;
    // Sending the same answer again doesn't record another try. Without a last try the first
    // comparison already differs, so the others never touch undefined.
    if (last?.answer !== answer || last.result !== result || last.pictures !== pictures) {
      recordTry(study, question, { answer, result, pictures });
    }
    // Must come after the look at redone above, or a first answer would be taken for a repeated
    // one.
    study.redone.add(question.id);
    study.places.set(`knowledge weak ${question.chapter.id}`, asked.number('id'));
    return 1;
  },
  '/app/Intelligent/IntelligentAtlas/saveTime': () => 1,
  '/app/Intelligent/IntelligentAtlas/getPredictScore': (asked) => {
    const study = studyOf(asked);
    const done = questionsDone(study, asked);
    if (done.length < neededToPredict) {
      return { status: 0, notice_msg: `您在本科目做的题还太少，至少完成${neededToPredict}道题后再来预测吧！` };
    }
    const rate = rightRate(study, done);
    const weekAgo = Date.now() - 7 * 86_400_000;
    // The rate of the questions whose stored try is older than a week, for comparison with the
    // rate of all. A missing time counts as 0 and so as old.
    const before = rightRate(
      study,
      done.filter(({ id }) => (study.tries.get(id)?.time ?? 0) < weekAgo),
    );
    // Subject 20 is marked out of 140: a rate of 65 predicts 91 there and 65 elsewhere.
    const fullMark = asked.number('subject_id') === 20 ? 140 : 100;
    // A falling rate is reported as no rise: from 70 to 60 gives 0, from 50 to 60 gives 10.
    // beat_rate is the student's own rate, capped at 99.
    return {
      status: 1,
      predict_score: Math.round((rate * fullMark) / 100),
      content: rate >= 60 ? '有望通过' : '继续努力',
      up_rate: Math.max(0, rate - before),
      beat_rate: Math.min(99, rate),
    };
  },
};
