import { accounts } from './data/accounts.ts';
import type { Question } from './questions.ts';
import type { Account } from './school.ts';
import { type Given, judge } from './study.ts';
import { draw } from './timedTests.ts';

/** So many days back and ahead the calendars have something to show. */
export const daysBack = 75;
export const daysAhead = 45;

/** The students of the first day have studied here before; newcomers and visitors begin with nothing. */
export const hasPast = ({ user }: Account) =>
  accounts.some(({ id, user_def_major_id }) => id === user.id && !!user_def_major_id);

/** Whether they studied so many days ago: on each of the last eleven days, earlier on three days of four. */
export const studied = (daysAgo: number) => daysAgo <= 8 || daysAgo % 4 !== 0;

/** What they answered then: one answer of four is wrong. */
export function pastAnswer(question: Question, daysAgo: number): Given {
  const isWrong = (question.id + daysAgo) % 4 === 0;
  const other = question.answer === 'A' ? 'B' : 'A';
  const answer = isWrong && question.options.length > 0 ? other : question.answer;
  return judge(question, { answer, result: isWrong ? '2' : '1', pictures: '' });
}

/** The questions of one day: others on each day. */
export function questionsOfDay(questions: Question[], count: number, daysAgo: number) {
  const from = daysAgo % (questions.length || 1);
  return draw([...questions.slice(from), ...questions.slice(0, from)], count);
}
