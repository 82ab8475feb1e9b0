import { filled, flattenSet, type Question, type QuestionItem } from '../../../../components/question/rules';
import type { DayQuestion } from '../../../../services/daily';
import type { Id } from '../../../../services/records';

/** A day's question; its analysis is open once the answer was handed in. */
export interface QuestionOfDay {
  date: string;
  question: Question;
  /** Its answer counts in the calendar. */
  isHandedIn: boolean;
  /** Under which its answer is saved, and under which its notes are. */
  infoId: Id;
  testId?: Id;
}

/** These questions name the kinds of multiple choice by codes of their own; what has no options can't be answered. */
const answeredAs: Record<string, string> = {
  1: '1',
  3: '3',
  2: '2',
  4: '2',
  5: '2',
  6: '2',
  17: '2',
  30: '2',
  31: '2',
};

const toItem = (record: DayQuestion): QuestionItem => ({
  ...record,
  alias_id: record.test_type,
  test_type: answeredAs[record.test_type] ?? '',
  test_desc: record.question_desc,
  test_ans: record.user_test_answer,
});

/** A month's questions by day. */
export function questionsByDay(list: Record<string, DayQuestion>) {
  const records = Object.values(list);
  const questions = flattenSet([{ alias_id: '', testtype: '', testlib: records.map(toItem) }]);
  const days = records.flatMap((record, place): QuestionOfDay[] => {
    const question = questions[place];
    if (!question) return [];
    return [
      {
        date: record.every_date,
        question: { ...question, isParsing: Number(record.test_tab) > 0 },
        isHandedIn: filled(record.test_result),
        infoId: record.test_info_id,
        testId: record.chaptertest_id,
      },
    ];
  });
  return Object.fromEntries(days.map((day) => [day.date, day]));
}
