/*
 * Runs the book of wrong questions. The tabs table is its core: each entry has a test, holds, that
 * is used both to count questions for the tab titles and, through chosen, to pick those of one
 * entry. Everything starts from inBook, which reads the student's tries for a subject. Settings
 * and error tags are saved in the same study and shape the later answers.
 */
import { type Answers, type Asked, Refusal } from '../asked.ts';
import { errorTags } from '../data/errorTags.ts';
import { kinds, type Question, questionsOf } from '../questions.ts';
import { groupsOf, questionItem, reviewItem } from '../sets.ts';
import { questionAsked, type Study, studyOf, takeReviewAnswer } from '../study.ts';
import { dayText } from '../times.ts';

/**
 * A question never tried has no entry in tries and so is not in the book; one that was tried needs
 * the inBook mark as well.
 */
const inBook = (study: Study, asked: Asked) =>
  questionsOf(asked.number('subject_id')).filter(({ id }) => study.tries.get(id)?.inBook);

/**
 * The id is unique within its tab only: '1' occurs under several tabs, so an entry is always
 * looked up together with its tab.
 */
interface Entry {
  id: string;
  name: string;
  holds: (question: Question, study: Study) => boolean;
}

/**
 * Untried questions count as 0 times wrong, which none of the three entries for the number of
 * mistakes accepts.
 */
const wrongTimes = (question: Question, study: Study) => study.tries.get(question.id)?.wrong ?? 0;

/** The book's tabs and their entries, each a way to pick out questions. */
const tabs: { id: string; name: string; entries: Entry[] }[] = [
  { id: '1', name: '全部错题', entries: [{ id: '1', name: '全部', holds: () => true }] },
  {
    id: '2',
    name: '错误次数',
    entries: [
      { id: '1', name: '错一次', holds: (question, study) => wrongTimes(question, study) === 1 },
      { id: '2', name: '错两次', holds: (question, study) => wrongTimes(question, study) === 2 },
      { id: '3', name: '错两次以上', holds: (question, study) => wrongTimes(question, study) > 2 },
    ],
  },
  {
    id: '3',
    name: '题型错题',
    entries: Object.values(kinds).map(({ alias, name }) => ({
      id: alias,
      name,
      // Compared by alias, since that is what the entry uses as its id.
      holds: (question) => kinds[question.kind].alias === alias,
    })),
  },
  {
    id: '4',
    name: '标签错题',
    entries: errorTags.map(({ id, tag_name }) => ({
      id,
      name: tag_name,
      // Tags are kept as one text with commas, just as saveErrorTag received it. Splitting it
      // makes whole ids match: '1' is not found in '12,3', where a plain text search would find
      // it.
      holds: (question, study) => study.tags.get(question.id)?.split(',').includes(id) ?? false,
    })),
  },
];
/**
 * Entries of this tab go by other field names than the rest, in the request as well as in the
 * answer.
 */
const tagTab = '4';

/** The book's questions under the tab and entry that were asked for. */
function chosen(asked: Asked, study: Study) {
  const tab = tabs.find(({ id }) => id === asked.text('type_id'));
  // The field to read depends on the tab, so the tab has to be found first. With an unknown tab
  // the search is skipped, entry is undefined and the request is refused below.
  const entry = tab?.entries.find(({ id }) => id === asked.text(tab.id === tagTab ? 'tag_id' : 'sub_type_id'));
  if (!entry) throw new Refusal('没有这个分类');
  return inBook(study, asked).filter((question) => entry.holds(question, study));
}

/**
 * The set compares chapters by identity and keeps them in the order in which they first appear.
 */
const chaptersIn = (questions: Question[]) => [...new Set(questions.map(({ chapter }) => chapter))];

/** The wrong-question book, and the questions like those in it. */
export const mistakes: Answers = {
  '/app/Intelligent/MyError/getTagTitleV42': (asked) => {
    const study = studyOf(asked);
    // Taken once and counted anew for each entry. One question can count under several entries,
    // for example under each of its tags.
    const questions = inBook(study, asked);
    return {
      tag_title: tabs.map(({ id, name, entries }) => ({
        type_id: id,
        type_name: name,
        tag: entries.map((entry) => ({
          ...(id === tagTab
            ? { id: entry.id, tag_name: entry.name }
            : { sub_type_id: entry.id, sub_type_name: entry.name }),
          count: questions.filter((question) => entry.holds(question, study)).length,
        })),
      })),
      user_setting: { times: study.book.times, show_knowledge: study.book.showKnowledge ? 1 : 2 },
    };
  },
  '/app/Intelligent/MyError/getTagV42': (asked) => {
    const study = studyOf(asked);
    const questions = chosen(asked, study);
    // The whole book, whatever entry was chosen: the totals in pop rest on this, the chapters on
    // the chosen questions.
    const all = inBook(study, asked);
    // Compares calendar days, not the last 24 hours: a try at 23:50 yesterday no longer counts at
    // 00:10.
    const today = all.filter(({ id }) => dayText(study.tries.get(id)?.time ?? 0) === dayText(Date.now()));
    // A question with two points counts under both, so the counts of the points can add up to more
    // than the chapter's. Points without chosen questions are left out, and the list is empty when
    // the student has turned knowledge points off.
    return {
      commen: chaptersIn(questions).map((chapter) => ({
        chapter_id: chapter.id,
        chapter_name: chapter.name,
        q_count: questions.filter((question) => question.chapter === chapter).length,
        knowledge_list: study.book.showKnowledge
          ? chapter.points
              .map((point) => ({
                knowledge_id: point.id,
                knowledge_name: point.name,
                q_count: questions.filter(({ points }) => points.includes(point)).length,
              }))
              .filter(({ q_count }) => q_count > 0)
          : [],
      })),
      paper: [],
      pop: all.length > 0 ? { new_add: today.length, total_add: all.length } : '',
    };
  },
  '/app/Intelligent/MyError/getErrorQuestionListV41': (asked) => {
    const study = studyOf(asked);
    const point = asked.optional('knowledge_id');
    const section = asked.optional('section_id');
    study.current = undefined;
    // The chapter is required, while an empty point or section means no restriction. Ids are
    // compared as text because the optional fields arrive as text; a question without a section
    // does not match a section's id.
    return groupsOf(
      chosen(asked, study)
        .filter(({ chapter }) => chapter.id === asked.number('chapter_id'))
        .filter(({ points }) => point === '' || points.some(({ id }) => `${id}` === point))
        .filter((question) => section === '' || `${question.section?.id}` === section)
        .map((question) => reviewItem(study, question)),
    );
  },
  '/app/Intelligent/MyError/saveResult': takeReviewAnswer,
  '/app/Intelligent/MyError/saveUserSettingV42': (asked) => {
    // Replaces both settings at once, so a request must carry the two together. Only 1 turns the
    // points on; getTagTitleV42 reports the choice back as 1 or 2.
    studyOf(asked).book = { times: asked.number('times'), showKnowledge: asked.number('show_knowledge') === 1 };
    return 1;
  },
  '/app/Intelligent/MyError/getSimilar': (asked) => {
    const study = studyOf(asked);
    const question = questionAsked(asked, 'question_id');
    study.current = undefined;
    // Alike means from the same chapter with at least one point in common. The question itself is
    // left out, and the first five in the chapter's order are taken, fewer if there are not
    // enough.
    return groupsOf(
      question.chapter.questions
        .filter((other) => other !== question && other.points.some((point) => question.points.includes(point)))
        .slice(0, 5)
        .map((other) => questionItem(study, other)),
    );
  },
  '/app/Intelligent/saveErrorTag': (asked) => {
    // Overwrites all tags the question had, so the client has to send the full set each time,
    // separated by commas.
    studyOf(asked).tags.set(questionAsked(asked, 'question_id').id, asked.optional('tag_set'));
    return 1;
  },
};
