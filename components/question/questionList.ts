import { observable, useObservable } from '../../core/observable';
import { changeQuestion, indexOfKey, selectQuestions } from './rules/list';
import type { Question, QuestionChange, QuestionSet } from './rules/types';

export interface HeldQuestions {
  /** The set as it was loaded: its id, markers and the like. The answers are in `questions`. */
  set?: QuestionSet;
  /** Those that are shown. */
  questions: readonly Question[];
  /** The place of the question that is shown. */
  index: number;
}

/** New values for a question, or a function of the question as it is by now. */
export type Change = QuestionChange | ((question: Question) => QuestionChange);

/**
 * The questions that a screen works on. Outside the drawing, so that what arrives late (a photo, a reply) finds its
 * question by key as it is by then, and what was just changed can be saved at once.
 */
export function createQuestionList() {
  const held = observable<HeldQuestions>({ questions: [], index: 0 });
  /** All of the set, also while only some are shown. */
  let all: readonly Question[] = [];
  const put = (fields: Partial<HeldQuestions>) => held.set({ ...held.get(), ...fields });
  return {
    held,
    load(set: QuestionSet | undefined, questions: readonly Question[], index = 0) {
      all = questions;
      held.set({ set, questions, index });
    },
    /** Shows some of the questions, or all, from the first one on. */
    select: (keep?: (question: Question) => boolean) =>
      put({ questions: keep ? selectQuestions(all, keep) : all, index: 0 }),
    show: (index: number) => put({ index }),
    question: (key: number) => all[indexOfKey(all, key)],
    current: () => held.get().questions[held.get().index],
    /** Changes one question and gives it as it is now. */
    change(key: number, fields: Change) {
      const { questions } = held.get();
      const isAll = questions === all;
      all = changeQuestion(all, key, fields);
      put({ questions: isAll ? all : changeQuestion(questions, key, fields) });
      return this.question(key);
    },
    /** Waits for the photos that are on their way up. Gives whether all of them got there. */
    async uploaded() {
      const uploading = () => held.get().questions.filter(({ upload }) => upload === 'running');
      const awaited = uploading();
      await new Promise<void>((resolve) => {
        const look = () => {
          if (uploading().length) return;
          stop();
          resolve();
        };
        const stop = held.subscribe(look);
        look();
      });
      return !awaited.some(({ key }) => this.question(key)?.upload === 'failed');
    },
  };
}

export type QuestionList = ReturnType<typeof createQuestionList>;

export const useQuestions = (list: QuestionList) => useObservable(list.held);
