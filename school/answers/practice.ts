/*
 * Runs practice by chapter, section and knowledge point, and of often-wrong questions. Reading
 * requests build a set from the question bank and the user's `Study`; saving requests go through
 * `saveAnswer`, which judges and stores the answer and then notes where practice stopped. Those
 * places are kept under text keys: the bare id for the plain view, with 'knowledge ' or 'read ' in
 * front for the other two. The code that saves, clears and asks for sets has to agree on these
 * keys.
 */
import { isDeepStrictEqual } from 'node:util';
import { type Answers, type Asked, Refusal } from '../asked.ts';
import { type Chapter, chaptersOf, findChapter, type Question, questionsOf } from '../questions.ts';
import { chapterOfRecord, knowledgeSet, practiceSet, recordOf } from '../sets.ts';
import { isSpecial, specialPlaces } from '../special.ts';
import { answered, isByKnowledge, judge, questionOfEntry, recordTry, type Study, studyOf } from '../study.ts';
import { specialSet } from './specialPractice.ts';

/** The chapter id that stands for the subject's often-wrong questions. */
const oftenWrongChapter = 999999;
/**
 * A word, so that as a key in `places` it cannot meet a chapter or section id, which are numbers.
 */
const oftenWrongPlace = 'often';

function chapterAsked(asked: Asked) {
  const chapter = findChapter(asked.number('chapter_id'));
  if (!chapter) throw new Refusal('没有这个章节');
  return chapter;
}

/**
 * Looks only inside the given chapter, so a section of another chapter is refused even though it
 * exists.
 */
function sectionAsked(asked: Asked, chapter: Chapter, field: string) {
  const section = chapter.sections.find(({ id }) => id === asked.number(field));
  if (!section) throw new Refusal('没有这个小节');
  return section;
}

/**
 * Highest count first, without questions whose count is 0. `filter` makes a new array, so the
 * in-place sort leaves the bank's own order alone.
 */
const oftenWrong = (asked: Asked) =>
  questionsOf(asked.number('subject_id'))
    .filter((question) => question.oftenWrong > 0)
    .sort((one, other) => other.oftenWrong - one.oftenWrong);

/**
 * A question that was never tried has no entry in `tries` and counts as outside the book.
 */
const inBook = (study: Study, questions: Question[]) =>
  questions.filter(({ id }) => study.tries.get(id)?.inBook).length;

/**
 * `errorcount` comes from the mistakes book, while `error_count` in getChapterTestRecord comes
 * from the answers now stored, so the two can differ. With nothing done, `chaptertest_id` is null.
 */
function chapterEntry(study: Study, chapter: Chapter) {
  const done = answered(study, chapter.questions);
  return {
    id: chapter.id,
    chapter_name: chapter.name,
    diff: chapter.difficulty,
    exam_rate: chapter.examRate,
    important_degree: chapter.importance,
    testcount: chapter.questions.length,
    doescount: done,
    errorcount: inBook(study, chapter.questions),
    collectcount: chapter.questions.filter(({ id }) => study.collected.has(id)).length,
    chaptertest_id: done > 0 ? recordOf(chapter) : null,
    hassection: chapter.sections.length > 0,
    sections: chapter.sections.map((section) => ({
      id: section.id,
      section_name: section.name,
      chapter_id: chapter.id,
      chapter_name: chapter.name,
      does_count: answered(study, section.questions),
      total_count: section.questions.length,
    })),
  };
}

/** The practices that go on from a question answered in a chapter. */
function placesOf(question: Question, chapter: number) {
  if (chapter === oftenWrongChapter) return [oftenWrongPlace];
  if (isSpecial(chapter)) return specialPlaces(question);
  // An answer marks both the chapter and its section, so either practice can go on from the same
  // question.
  return [question.chapter.id, question.section?.id];
}

/** Keeps an answer given while practising. */
export function keepAnswer(asked: Asked, pictures: string) {
  const study = studyOf(asked);
  const entry = asked.number('id');
  const question = questionOfEntry(entry);
  // `id` names an entry and `qid` a question. If they don't belong together, the request is
  // refused before an answer is stored.
  if (!question || question.id !== asked.number('qid')) throw new Refusal('没有这道试题');
  const given = judge(question, { answer: asked.optional('testanswer'), result: asked.optional('result'), pictures });
  // Leaving a question saves it once more; only another answer counts as another try.
  if (!isDeepStrictEqual(study.answers.get(question.id), given)) recordTry(study, question, given);
  // An answer with neither text nor pictures removes the stored one, and the question counts as
  // not done again. This has to follow the comparison above, which needs the previous answer.
  if (given.answer || given.pictures) study.answers.set(question.id, given);
  else study.answers.delete(question.id);
  return { study, entry, question };
}

/** Keeps an answer, and the place where it was given. */
function saveAnswer(asked: Asked, pictures: string) {
  const { study, entry, question } = keepAnswer(asked, pictures);
  // One flag for the whole study: the latest saved answer sets the mode that both chapter and
  // often-wrong practice report, whatever the subject.
  study.byKnowledge = isByKnowledge(entry);

  const chapter = asked.number('chapter_id');
  const view = study.byKnowledge ? 'knowledge ' : '';
  // In the knowledge view, an answer in chapter 12, section 1203 sets `knowledge 12` and
  // `knowledge 1203`; in the plain view it sets `12` and `1203`. Each view therefore goes on from
  // its own place.
  for (const place of placesOf(question, chapter)) study.places.set(`${view}${place}`, entry);
  // Answers given under another chapter id, such as 999999 for the often-wrong questions, leave
  // the last chapter as it was.
  if (chapter === question.chapter.id) study.lastChapters.set(question.chapter.subject, chapter);
  return 1;
}

/** Takes back what is shown when the practice of a chapter goes on. */
export function clearChapter(study: Study, chapter: Chapter) {
  // Only answers go. `tries` and `collected` stay, so the mistakes book and the collected
  // questions outlive the clearing.
  for (const { id } of chapter.questions) study.answers.delete(id);
  for (const { id } of [chapter, ...chapter.sections]) {
    // Must cover each prefix used for saving, or a view would go on from a place whose answers are
    // gone. A chapter with four sections has up to 5 × 3 = 15 keys to drop.
    for (const view of ['', 'knowledge ', 'read ']) study.places.delete(`${view}${id}`);
  }
  // If the subject was last practised in another chapter, that one is still remembered.
  if (study.lastChapters.get(chapter.subject) === chapter.id) study.lastChapters.delete(chapter.subject);
}

/** Chapter practice, recitation and the often-wrong questions. */
export const practice: Answers = {
  '/app/ChapterTest/getAllChapterInfo': (asked) => {
    const study = studyOf(asked);
    return (chaptersOf[asked.number('subject_id')] ?? []).map((chapter) => chapterEntry(study, chapter));
  },
  '/app/ChapterTest/chapterAllTest': (asked) => {
    const chapter = chapterAsked(asked);
    return practiceSet(studyOf(asked), `${chapter.id}`, chapter.questions, recordOf(chapter));
  },
  '/app/ChapterTest/viewSectionTest': (asked) => {
    // Special chapters are sent off first, because `chapterAsked` refuses an id that `findChapter`
    // does not find.
    if (isSpecial(asked.number('chapter_id'))) return specialSet(asked);
    const chapter = chapterAsked(asked);
    const section = sectionAsked(asked, chapter, 'section_id');
    return practiceSet(studyOf(asked), `${section.id}`, section.questions, recordOf(chapter));
  },
  '/app/Intelligent/viewKnowledgeTestNew': (asked) => {
    const chapter = chapterAsked(asked);
    // Without a section the whole chapter is practised. The record id passed on is the chapter's
    // in both cases.
    const part = asked.optional('section') ? sectionAsked(asked, chapter, 'section') : chapter;
    return knowledgeSet(studyOf(asked), `${part.id}`, part.questions, recordOf(chapter));
  },
  '/app/ChapterTest/testSave': (asked) => saveAnswer(asked, asked.optional('answer_image_url')),
  '/app/ChapterTest/readTestSave': (asked) => {
    const entry = asked.number('id');
    // Recitation keeps only a place, no answer, and under its own prefix, so it does not move the
    // place of the other views.
    studyOf(asked).places.set(`read ${chapterAsked(asked).id}`, entry);
    return 1;
  },
  '/app/ChapterTest/getChapterTestRecord': (asked) => {
    const study = studyOf(asked);
    const subject = asked.number('subject_id');
    const questions = questionsOf(subject);
    const done = questions.filter(({ id }) => study.answers.has(id));
    // The last chapter is found through the subject's questions. If none is remembered, nothing
    // matches and both chapter fields are empty text.
    const last = questions.find(({ chapter }) => chapter.id === study.lastChapters.get(subject))?.chapter;
    return {
      chapter_id: last?.id ?? '',
      chapter_name: last?.name ?? '',
      total_count: questions.length,
      done_count: done.length,
      error_count: done.filter(({ id }) => study.answers.get(id)?.result === '2').length,
      not_done_count: questions.length - done.length,
      current_mode: study.byKnowledge ? 2 : 1,
    };
  },
  '/app/ChapterTest/clearChapterTestInfo': (asked) => {
    const study = studyOf(asked);
    const chapter = findChapter(chapterOfRecord(asked.number('chaptertest_id')));
    // An unknown record is reported as result 0 and not as a refusal.
    if (!chapter) return { result: 0 };
    clearChapter(study, chapter);
    return { result: 1 };
  },

  '/app/OftenError/subjectAllTestNew': (asked) =>
    practiceSet(studyOf(asked), oftenWrongPlace, oftenWrong(asked), oftenWrongChapter),
  '/app/OftenError/viewKnowledgeTestNew': (asked) =>
    knowledgeSet(studyOf(asked), oftenWrongPlace, oftenWrong(asked), oftenWrongChapter),
  '/app/OftenError/getOftenErrorCurrentMode': (asked) => ({ current_mode: studyOf(asked).byKnowledge ? 2 : 1 }),
  '/app/OftenError/testSave': (asked) => saveAnswer(asked, asked.optional('answerImageUrl')),
};
