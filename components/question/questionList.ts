import { observable, useObservable } from '../../core/observable';
import { sameId } from '../../models/ids';
import type { Id } from '../../services/records';
import { changeQuestion, indexOfKey, selectQuestions } from './rules/list';
import type { Question, QuestionChange, QuestionSet } from './rules/types';
import { filled } from './rules/values';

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

/** What a question has wherever it stands in a set, and what belongs to its answer. */
const marks = ['test_collect', 'note_content', 'error_tag'] as const;
const answers = ['test_ans', 'test_result', 'answer_image_url'] as const;

/**
 * The questions that a screen works on. Outside the drawing, so that what arrives late (a photo, a reply) finds its
 * question by key as it is by then, and what was just changed can be saved at once.
 *
 * A set by knowledge point has a question under each of its points: what is changed of one is changed of all. With
 * `answersApart`, as in a test, that holds for stars, notes and tags alone.
 */
export function createQuestionList({ answersApart = false } = {}) {
  const held = observable<HeldQuestions>({ questions: [], index: 0 });
  /** All of the set, also while only some are shown. */
  let all: readonly Question[] = [];
  /** The questions of the sets before, by key: no key comes twice. */
  const former = new Map<number, Id>();
  const put = (fields: Partial<HeldQuestions>) => held.set({ ...held.get(), ...fields });

  /** What a change of one question changes of the others that are the same. */
  function sharedOf(before: Question, news: QuestionChange): QuestionChange {
    const shared = answersApart ? marks : [...marks, ...answers, 'isAnsweredNow' as const];
    return Object.fromEntries(
      shared.filter((name) => name in news && news[name] !== before[name]).map((name) => [name, news[name]]),
    );
  }

  return {
    held,
    load(set: QuestionSet | undefined, loaded: readonly Question[], index = 0) {
      for (const { key, qid } of all) former.set(key, qid);
      const first = former.size;
      all = first ? loaded.map((question) => ({ ...question, key: question.key + first })) : loaded;
      held.set({ set, questions: all, index });
    },
    /** Shows some of the questions, or all, from the first one on. */
    select: (keep?: (question: Question) => boolean) =>
      put({ questions: keep ? selectQuestions(all, keep) : all, index: 0 }),
    show: (index: number) => put({ index }),
    /** The question of this key; of one in a set before, the same question in this set. */
    question: (key: number) =>
      all[indexOfKey(all, key)] ?? (former.has(key) ? all.find(({ qid }) => sameId(qid, former.get(key))) : undefined),
    current: () => held.get().questions[held.get().index],
    /** Changes a question and gives it as it is now. */
    change(key: number, fields: Change) {
      const before = this.question(key);
      if (!before) return;
      const news = typeof fields === 'function' ? fields(before) : fields;
      const isAnswer = answers.some((name) => name in news && news[name] !== before[name]);
      const now = isAnswer ? { ...news, isAnsweredNow: true } : news;
      const shared = sharedOf(before, now);
      const isTwin = (other: Question) => other.key !== before.key && sameId(other.qid, before.qid);
      const hasTwins = filled(Object.keys(shared)) && all.some(isTwin);
      const change = (questions: readonly Question[]) => {
        const changed = changeQuestion(questions, before.key, now);
        return hasTwins ? changed.map((other) => (isTwin(other) ? { ...other, ...shared } : other)) : changed;
      };
      const { questions } = held.get();
      const isAll = questions === all;
      all = change(all);
      put({ questions: isAll ? all : change(questions) });
      return this.question(before.key);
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
