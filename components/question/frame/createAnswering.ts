import { showToast } from '../../../core/messages';
import { observable } from '../../../core/observable';
import { getState } from '../../../core/store';
import { type Change, createQuestionList } from '../questionList';
import { answerKind, filled, hasAnalysis, indexOfKey, isCollected, type Question, type QuestionSet } from '../rules';
import { automatic, isOn } from '../settings/practiceSetup';
import { type AnsweringWay, kindCode } from './answeringWay';
import { afterChoice, type Direction } from './moves';

/** With what the student answered, or that he left the question behind with a written answer that nobody judged. */
export type AnsweredBy = 'choice' | 'judgement' | 'photo' | 'leaving';

/** What a screen does with the student's work. */
export interface AnsweringActions {
  save?(question: Question, by: AnsweredBy): void;
  /** The question has its star already, or has lost it. */
  collect?(question: Question, isCollected: boolean, set: QuestionSet): void;
  /** A swipe leaves the question behind, or tries to at either end. */
  onSwipe?(question: Question): void;
}

/** The questions of a screen as they have come, and the place at which to begin. */
export interface Loaded {
  set: QuestionSet;
  questions: readonly Question[];
  index?: number;
}

/** The switches that only tests with a clock obey. */
const timedTests = 2;

export const switchesOf = ({ setupType }: Pick<AnsweringWay, 'setupType'>) => {
  const { testSetup } = getState().tiku;
  const { next, analysis } = automatic[setupType];
  return { next: isOn(testSetup, next), analysis: isOn(testSetup, analysis) };
};

/**
 * A student at work on a list of questions. It lives outside the drawing: whatever asks something of it, also long
 * after a tap, finds the questions as they are by then.
 */
export function createAnswering(way: AnsweringWay, { save, collect, onSwipe }: AnsweringActions = {}) {
  const list = createQuestionList({ answersApart: way.setupType === timedTests });
  /** Whether the analysis is open, where the screen remembers it for all questions. */
  const isOpenForAll = observable(false);
  /** The question whose written answer has not been saved yet. */
  let unsaved: number | undefined;
  let coming: ReturnType<typeof setTimeout> | undefined;

  /** Whether an open analysis would have anything to say. */
  const canOpen = (question: Question) => !way.looksForAnalysis || hasAnalysis(question);
  const isOpen = (question: Question) => (way.analysis === 'screen' ? isOpenForAll.get() : !!question.isParsing);
  function open(question: Question, isParsing: boolean) {
    if (way.analysis === 'screen') isOpenForAll.set(isParsing);
    else list.change(question.key, { isParsing });
  }

  /** Saves the written answer that the student leaves behind without having judged it. */
  function saveWritten() {
    const question = unsaved === undefined ? undefined : list.question(unsaved);
    unsaved = undefined;
    if (question) save?.(question, 'leaving');
    return !!question;
  }

  /**
   * On leaving, the question in front is where the student goes on the next time, if he has answered it now. What he only
   * looked at stays as the school has it: he may have answered it on another phone since.
   */
  function saveLast() {
    const question = list.current();
    if (!saveWritten() && question?.isAnsweredNow && filled(question.test_ans)) save?.(question, 'leaving');
  }

  function show(index: number) {
    clearTimeout(coming);
    saveWritten();
    list.show(index);
  }

  function toggleAnalysis() {
    const question = list.current();
    if (!question) showToast({ msg: '获取解析失败！' });
    else if (!canOpen(question)) showToast({ msg: '当前试题暂无解析！' });
    else open(question, !isOpen(question));
  }

  /** Shows the question after this one in a moment, unless the student does something else first. */
  function showNext({ key }: Question) {
    coming = setTimeout(() => {
      const { questions } = list.held.get();
      const next = indexOfKey(questions, key) + 1;
      if (questions[next]) show(next);
      isOpenForAll.set(false);
    }, way.nextDelay);
  }

  function followChoice(question: Question) {
    clearTimeout(coming);
    const kind = answerKind(kindCode(way, question));
    if (kind === 'multiple') {
      if (way.multipleHidesAnalysis) open(question, false);
      return;
    }
    const isRight = question.test_ans === question.test_answer;
    const { opens, moves } = afterChoice({ ...switchesOf(way), isOpen: !!question.isParsing, isRight });
    if (opens && !isOpen(question)) toggleAnalysis();
    if (moves) showNext(question);
  }

  function stop() {
    clearTimeout(coming);
    saveWritten();
  }

  return {
    way,
    list,
    isOpenForAll,
    toggleAnalysis,
    saveWritten,
    saveLast,
    stop,

    /** Takes up a set of questions, in the place of the one before. What is being written goes on there. */
    start({ set, questions, index }: Loaded) {
      const written = unsaved === undefined ? undefined : list.question(unsaved);
      stop();
      const begun = questions.map((question) =>
        question.isParsing && !canOpen(question) ? { ...question, isParsing: false } : question,
      );
      list.load(set, begun, index);
      if (written) {
        const { key, test_ans, test_result, answer_image_url } = written;
        list.change(key, { test_ans, test_result, answer_image_url });
      }
    },

    /** Shows some of the questions, or all. */
    select(keep?: (question: Question) => boolean) {
      stop();
      list.select(keep);
    },

    change(key: number, fields: Change) {
      const before = list.question(key)?.test_ans;
      const question = list.change(key, fields);
      if (question?.test_ans !== before) unsaved = question?.key;
    },

    /** The question has just taken an answer. */
    answered(key: number, by: AnsweredBy) {
      const question = list.question(key);
      if (!question) return;
      if (unsaved === question.key) unsaved = undefined;
      save?.(question, by);
      if (by === 'choice') followChoice(question);
    },

    swipe(direction: Direction) {
      const question = list.current();
      if (!question) return;
      clearTimeout(coming);
      if (switchesOf(way).analysis && !question.isParsing && !isOpen(question) && canOpen(question)) {
        list.change(question.key, { isParsing: true });
        isOpenForAll.set(true);
        return;
      }
      onSwipe?.(question);
      const { questions, index } = list.held.get();
      const place = direction === 'forward' ? index + 1 : index - 1;
      const next = questions[place];
      const [first, last] = way.ends ?? ['已经是第一题了', '已经是最后一题了'];
      if (!next) return showToast({ msg: direction === 'forward' ? last : first });
      show(place);
      isOpenForAll.set(!!next.isParsing);
    },

    jump: (key: number) => show(indexOfKey(list.held.get().questions, key)),

    /** Shows a question at which the student was before; where he has answered it, with its analysis. */
    goOn({ key, test_ans }: Question) {
      show(indexOfKey(list.held.get().questions, key));
      isOpenForAll.set(filled(test_ans));
    },

    toggleCollected() {
      const question = list.current();
      const { set } = list.held.get();
      if (!question || !set) return;
      const isOn = !isCollected(question);
      list.change(question.key, { test_collect: isOn ? '1' : '0' });
      collect?.(question, isOn, set);
    },
  };
}

export type Answering = ReturnType<typeof createAnswering>;
