/*
 * Lets a student star questions, find them again by chapter and section, and practise them. The
 * stars are kept in study.collected under the question's id, and both lists are worked out from it
 * through starred. The ids of chapters and sections in the first list are what the second one
 * expects, and takeReviewAnswer receives the answers.
 */
import type { Answers, Asked } from '../asked.ts';
import { questionsOf } from '../questions.ts';
import { groupsOf, reviewItem } from '../sets.ts';
import { questionAsked, type Study, studyOf, takeReviewAnswer } from '../study.ts';

/**
 * Filters the subject's questions, so the result follows their order, not the time of starring.
 */
const starred = (study: Study, asked: Asked) =>
  questionsOf(asked.number('subject_id')).filter(({ id }) => study.collected.has(id));

/** The collected questions. */
export const collected: Answers = {
  '/app/ChapterTest/saveCollect': (asked) => {
    studyOf(asked).collected.set(questionAsked(asked, 'question_id').id, Date.now());
    return 1;
  },
  '/app/Intelligent/MyCollect/cancleCollect': (asked) => {
    studyOf(asked).collected.delete(questionAsked(asked, 'question_id').id);
    return 1;
  },
  '/app/Intelligent/MyCollect/getCollectListV41': (asked) => {
    const questions = starred(studyOf(asked), asked);
    // The Set keeps each chapter once, in the order first met, so chapters without starred
    // questions don't appear. Sections with none are filtered out, and a chapter without sections
    // gets no section_list at all.
    return {
      commen: [...new Set(questions.map(({ chapter }) => chapter))].map((chapter) => ({
        chapter_id: chapter.id,
        chapter_name: chapter.name,
        q_count: questions.filter((question) => question.chapter === chapter).length,
        ...(chapter.sections.length > 0 && {
          section_list: chapter.sections
            .map((section) => ({
              section_id: section.id,
              section_name: section.name,
              q_count: questions.filter((question) => question.section === section).length,
            }))
            .filter(({ q_count }) => q_count > 0),
        }),
      })),
      paper: [],
    };
  },
  '/app/Intelligent/MyCollect/getQuestionListV41': (asked) => {
    const study = studyOf(asked);
    const section = asked.optional('section_id');
    study.current = undefined;
    // An empty section_id takes the whole chapter. Ids are compared as text, and a question
    // without a section becomes 'undefined', so it matches no section's id.
    return groupsOf(
      starred(study, asked)
        .filter(({ chapter }) => chapter.id === asked.number('chapter_id'))
        .filter((question) => section === '' || `${question.section?.id}` === section)
        .map((question) => ({ ...reviewItem(study, question), collect_id: question.id })),
    );
  },
  '/app/Intelligent/MyCollect/saveCollectQuestion': takeReviewAnswer,
};
