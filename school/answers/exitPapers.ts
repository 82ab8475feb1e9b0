/*
 * Shows the questionnaire of a lesson and takes its answers once. paperOf builds the paper from
 * the lesson's kind, for showing as well as for handing in, so the same lesson must yield the same
 * question numbers both times. The student's `papers` holds the lessons already handed in, which
 * turns `is_first` to 0 and blocks a second submission.
 */
import { type Answers, type Asked, Refusal } from '../asked.ts';
import { learningOf } from '../courses/learning.ts';
import { placeAsked } from '../courses/lessons.ts';
import { exitPapers } from '../data/exitPapers.ts';
import { lessonPages } from '../data/lessonPages.ts';
import { optionFields } from '../sets.ts';

/** Papers are numbered by their lessons. */
const firstPaper = 950_000;

/** The paper of a lesson, its questions numbered; none for most lessons. */
function paperOf(lesson: number) {
  const kind = lessonPages[lesson]?.leaving;
  if (!kind) return undefined;
  const { groups, ...paper } = exitPapers[kind];
  // Lesson 12 has paper 950012, and the third question of its second group is 95001212. Group and
  // place have one digit each, so numbers stay distinct up to ten groups of ten questions.
  const id = firstPaper + lesson;
  return {
    ...paper,
    id,
    groups: groups.map(({ name, questions }, group) => ({
      name,
      questions: questions.map((question, place) => ({ ...question, id: id * 100 + group * 10 + place })),
    })),
  };
}

type Question = NonNullable<ReturnType<typeof paperOf>>['groups'][number]['questions'][number];

/** Stars are from one to five, and letters are those of the options. */
function isAnswer({ type, options = [] }: Question, answer: string) {
  // Type 4 accepts anything, even an empty answer, so such a question may be left out.
  if (type === 4) return true;
  if (type === 5) return /^[1-5]$/.test(answer);
  // Three options allow only A, B and C. The string of letters sets a limit of five options.
  const letters = 'ABCDE'.slice(0, options.length);
  // Type 2 may combine letters, such as AC; the remaining types take exactly one.
  return (
    answer !== '' && [...answer].every((letter) => letters.includes(letter)) && (type === 2 || answer.length === 1)
  );
}

function handIn(asked: Asked) {
  const lesson = asked.number('papertest_id') - firstPaper;
  const questions = paperOf(lesson)?.groups.flatMap((group) => group.questions);
  if (!questions) throw new Refusal('没有这份问卷');
  const { papers } = learningOf(asked);
  if (papers.has(lesson)) throw new Refusal('您已经提交过了');
  // Numbers and answers are normalised, so an id sent as text still matches. A missing answer
  // becomes empty text, which passes only for type 4.
  const answers = new Map(asked.list('save').map(({ id, ans }) => [Number(id), String(ans ?? '')]));
  // Every question is checked before the lesson is marked, so an incomplete paper can be completed
  // and sent again.
  if (questions.some((question) => !isAnswer(question, answers.get(question.id) ?? ''))) {
    throw new Refusal('请选择完毕后提交!');
  }
  papers.add(lesson);
  return 1;
}

/** What students are asked when they leave a lesson, until they have answered. */
export const exitPaperAnswers: Answers = {
  '/popup/app/getQuestion': (asked) => {
    const { papers } = learningOf(asked, 'user_id');
    const { lesson } = placeAsked(asked);
    const paper = paperOf(lesson.id);
    // Lessons without a paper answer an empty object rather than a refusal, as having none is the
    // usual case.
    if (!paper) return {};
    return {
      id: paper.id,
      is_first: papers.has(lesson.id) ? 0 : 1,
      paper_info: { popup_name: paper.name, popup_content: paper.about, paper_type: paper.type },
      testset: paper.groups.map(({ name, questions }) => ({
        test_name: name,
        test_type: questions[0]?.type,
        testlib: questions.map(({ id, type, title, about = '', options = [] }) => ({
          id,
          test_type: type,
          test_desc: about,
          test_title: title,
          ...optionFields(options),
        })),
      })),
    };
  },
  '/popup/app/saveResult': handIn,
};
