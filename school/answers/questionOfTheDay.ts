/*
 * Gives one question a day for a subject and keeps the answer in the user's `DailyBook`. Days are
 * handled as numbers and leave as text through `dayOf`. Each question carries a chapter id made
 * from its day by `chapterOn`, and saving turns that id back with `dayOfChapter`. List and save
 * share the book, so a saved answer shows up in the next list.
 */
import { type Answers, type Asked, Refusal } from '../asked.ts';
import {
  chapterOn,
  type DailyBook,
  dailyBookOf,
  dailyBookWith,
  dayOfChapter,
  daysShown,
  setOn,
} from '../dailyPractice.ts';
import { dayAsked, dayOf, today } from '../days.ts';
import { hasPast, pastAnswer, studied } from '../past.ts';
import type { Question } from '../questions.ts';
import { questionItem } from '../sets.ts';
import { judge, studyOf } from '../study.ts';

/** The chapter that holds a subject's questions of the day. */
const chapterOfDays = (subject: number) => chapterOn({ subject }, 0);

/**
 * A stored answer comes first. Failing that, an account with a past gets a made-up one for days
 * before the book was opened, if `studied` agrees. With a book opened on day 100, day 97 is 3 days
 * ago, while day 100 itself gives 0 and stays unanswered.
 */
function answerOn(asked: Asked, book: DailyBook, day: number, question: Question) {
  const daysAgo = book.openedOn - day;
  const given = book.answers.get(day);
  return (
    given ?? (hasPast(asked.account) && daysAgo > 0 && studied(daysAgo) ? pastAnswer(question, daysAgo) : undefined)
  );
}

function dayQuestion(asked: Asked, book: DailyBook, day: number, question: Question) {
  const given = answerOn(asked, book, day, question);
  // The answer and explanation are taken out of the item because this reply sends them under other
  // names.
  const { test_ans, test_desc, ...item } = questionItem(studyOf(asked), question, given);
  return {
    ...item,
    every_date: dayOf(day),
    test_info_id: chapterOn(book, day),
    chaptertest_id: chapterOfDays(book.subject),
    // These questions name the kinds of multiple choice by codes of their own.
    test_type: question.kind === '不定项' ? '5' : item.test_type,
    question_desc: test_desc,
    user_test_answer: test_ans,
    test_result: given?.result ?? null,
    test_tab: given ? '1' : '0',
  };
}

/** One question for each day that has a set. */
export const questionOfTheDay: Answers = {
  '/app/QuestionEveryDay/getChapterIdBySubject': (asked) => ({
    id: chapterOfDays(asked.number('subject_id')),
  }),
  '/app/QuestionEveryDay/getQuestionList': (asked) => {
    const book = dailyBookOf(asked);
    // Expects the id that getChapterIdBySubject gave, not the one of a single day.
    if (asked.number('chapter_id') !== chapterOfDays(book.subject)) throw new Refusal('没有这个章节');
    // The end is capped at today, so later questions stay hidden whatever range is asked for.
    const days = daysShown(book, dayAsked(asked, 'start_date'), Math.min(dayAsked(asked, 'end_date'), today()));
    return Object.fromEntries(
      days.flatMap((day) => {
        // Only the first question of a day's set is used, here and when saving. Days without one
        // drop out; the double brackets leave a key and value pair after `flatMap` has removed the
        // outer array.
        const [question] = setOn(book, day);
        return question ? [[dayOf(day), dayQuestion(asked, book, day, question)]] : [];
      }),
    );
  },
  '/app/QuestionEveryDay/testSave': (asked) => {
    const book = dailyBookWith(asked, 'test_info_id');
    const day = dayOfChapter(asked.number('test_info_id'));
    const [question] = setOn(book, day);
    // Keeps the same limit as the list: a day still to come cannot be answered.
    if (!question || day > today()) throw new Refusal('没有这道试题');
    const given = { answer: asked.text('test_answer'), result: asked.text('test_result'), pictures: '' };
    // One answer a day: saving again replaces the earlier one.
    book.answers.set(day, judge(question, given));
    return { code: 0 };
  },
};
