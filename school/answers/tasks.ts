/*
 * Serves the tasks of each day, the calendar and ranking of days done, and the plan a student
 * makes. A book holds the tasks of one subject and at most one plan; tasksOn gives a day's tasks
 * from it, and taskItem puts them in the form that is sent. Creating a plan fills book.plan and
 * deleting empties it, so an old plan must be deleted before a new one is made. Progress is worked
 * out from the tasks at each request.
 */
import { type Answers, type Asked, Refusal } from '../asked.ts';
import { clockInData, noRanking, ranking } from '../clockIn.ts';
import { majorOf } from '../data/majors.ts';
import { otherStudents, planLengths, stages } from '../data/tasks.ts';
import { dayAsked, dayOf, daysFrom, today } from '../days.ts';
import { daysAhead } from '../past.ts';
import { chaptersOf, questionsOf } from '../questions.ts';
import { answered, type Study, studyOf } from '../study.ts';
import { daysDone, isDayDone, isFinished, isOpen } from '../taskProgress.ts';
import { lastDay, newPlan, type Plan, type Task, type TaskBook, taskBookOf, tasksOn } from '../tasks.ts';
import { clearChapter } from './practice.ts';

function taskItem(study: Study, book: TaskBook, task: Task) {
  const { id, kind, questions, answers, hasNews, last, test } = task;
  const isDone = isFinished(study, task);
  // A finished test counts in full, even with questions left open: 15 answers out of 20 show as 20
  // once it is finished. Other tasks show the answers they really have.
  const done = kind.isTest && isDone ? questions.length : answers.size;
  // A task without questions sends an empty total instead of 0, and relation_id stays empty while
  // the task has no test.
  return {
    id,
    type: kind.type,
    sub_type: kind.sub_type,
    task_name: kind.name,
    update_status: hasNews ? 2 : 1,
    done_count: done,
    total_count: questions.length || '',
    lock_status: isOpen(study, book, task) ? 1 : 2,
    finish_status: isDone ? 2 : 1,
    last_question_id: last,
    relation_id: test?.id ?? '',
  };
}

const itemsOn = (study: Study, book: TaskBook, day: number) =>
  tasksOn(study, book, day).map((task) => taskItem(study, book, task));

const clockIns = (asked: Asked, study: Study, book: TaskBook) => clockInData(daysDone(study, book), asked.account.user);

/** How far a plan has got, and how much of today's part is done. */
function schedule(study: Study, plan: Plan | undefined) {
  // Here any finished task counts with all its questions, not only a test as in taskItem.
  const count = (tasks: Task[]) => ({
    done: tasks.reduce((sum, task) => sum + (isFinished(study, task) ? task.questions.length : task.answers.size), 0),
    total: tasks.reduce((sum, { questions }) => sum + questions.length, 0),
  });
  // This reads only the tasks that the plan already holds and makes none, so the caller must have
  // gone through the plan's days with tasksOn first.
  const now = count(plan?.tasks.get(today()) ?? []);
  const all = count([...(plan?.tasks.values() ?? [])].flat());
  // The rate is for today alone, while done and total span the plan: 5 of today's 20 questions
  // give 25. A day without questions gives 0.
  return { rate: now.total > 0 ? Math.round((now.done / now.total) * 100) : 0, ...all };
}

function createPlan(asked: Asked) {
  const study = studyOf(asked);
  const book = taskBookOf(asked);
  const type = asked.number('task_type');
  const days = asked.number('task_days');
  const questions = questionsOf(book.subject);
  // An unknown type has no list of lengths and is refused here as well. All the refusals come
  // before the first change, so a refused request clears no answers.
  if (!planLengths[type]?.includes(days)) throw new Refusal('任务天数不正确');
  // A subject that belongs to no known major is looked up as major 0.
  if (type === 2 && !asked.account.vip.includes(majorOf(book.subject)?.id ?? 0)) throw new Refusal('请先升级智能题库');
  if (book.plan) throw new Refusal('您已有自建任务，请先删除');
  if (questions.length === 0) throw new Refusal('当前科目暂无试题');

  // Clearing has to come before the open questions are picked, so that the choice below sees the
  // answers as clearChapter leaves them.
  if (asked.optional('schedule_type') === '2') {
    for (const chapter of chaptersOf[book.subject] ?? []) clearChapter(study, chapter);
  }
  const left = questions.filter(({ id }) => !study.answers.has(id));
  // With 60 of 100 questions answered the plan shares out the other 40; with all 100 answered it
  // takes all of them again, so that it is not empty.
  const shared = left.length > 0 ? left : questions;
  const name = asked.text('task_name');
  // Only a plan of type 1 carries questions of its own.
  book.plan = newPlan(book, { name, type, firstDay: today(), days, questions: type === 1 ? shared : [] });
  return 1;
}

/** The plan's three stages, with the days that each takes. */
function stagesOf({ type, days }: Plan) {
  // Neighbouring stages round the same border, so they leave no gap and do not overlap: 20 days
  // give 1 to 7, 8 to 13 and 14 to 20.
  const third = days / 3;
  return stages[type]?.map(([stageName, ...texts], stage) => ({
    id: stage + 1,
    stageName,
    subheading: `第${Math.round(stage * third) + 1}天至第${Math.round((stage + 1) * third)}天`,
    desc: texts.map((text, index) => ({ id: (stage + 1) * 10 + index, text })),
  }));
}

/** The days' study tasks, and the plan that a student makes for himself. */
export const tasks: Answers = {
  '/app/Intelligent/UserTask/preGetTask': (asked) => {
    // Only tasks that are open and unfinished count; a locked one is not yet missed.
    const items = itemsOn(studyOf(asked), taskBookOf(asked), dayAsked(asked, 'task_date'));
    return {
      not_done_task_count: items.filter(({ lock_status, finish_status }) => lock_status === 1 && finish_status === 1)
        .length,
    };
  },
  '/app/Intelligent/UserTask/getTaskList': (asked) => {
    const study = studyOf(asked);
    const book = taskBookOf(asked);
    const day = dayAsked(asked, 'task_date');
    const items = itemsOn(study, book, day);
    return {
      task_list: items,
      done_count: items.filter(({ finish_status }) => finish_status === 2).length,
      total_count: items.length,
      total_user_count: otherStudents + (isDayDone(study, book, day) ? 1 : 0),
    };
  },
  '/app/Intelligent/UserTask/getCalendar': (asked) => {
    const study = studyOf(asked);
    const book = taskBookOf(asked);
    // The range asked for is cut to the days from the book's first one up to daysAhead days after
    // today.
    const first = Math.max(dayAsked(asked, 'start_date'), book.firstDay);
    const last = Math.min(dayAsked(asked, 'end_date'), today() + daysAhead);
    // A day ahead is 3 whatever its tasks say; up to today, 2 is done and 1 is not.
    const status = (day: number) => (day > today() ? 3 : isDayDone(study, book, day) ? 2 : 1);
    return {
      calendar: daysFrom(first, last).map((day) => ({ task_date: dayOf(day), finish_status: status(day) })),
      clock_in_data: clockIns(asked, study, book),
    };
  },
  '/app/Intelligent/UserTask/getRank': (asked) => {
    const book = taskBookOf(asked);
    return questionsOf(book.subject).length > 0 ? ranking(clockIns(asked, studyOf(asked), book)) : noRanking;
  },
  '/app/Intelligent/UserTask/saveTime': (asked) => {
    for (const field of ['subject_id', 'time_value', 'type']) asked.text(field);
    return 1;
  },

  '/app/Intelligent/UserTask/getSelfTaskInfo': (asked) => {
    const study = studyOf(asked);
    const book = taskBookOf(asked);
    const questions = questionsOf(book.subject);
    const done = answered(study, questions);
    // A plan's days have their tasks only once they are looked at.
    if (book.plan) for (const day of daysFrom(book.plan.firstDay, lastDay(book.plan))) tasksOn(study, book, day);
    return {
      create_self_status: book.plan ? 2 : 1,
      task_name: book.plan?.name ?? '',
      clock_in_data: clockIns(asked, study, book),
      task_schedule: schedule(study, book.plan),
      pre_load_question_count: {
        total_count: questions.length,
        done_count: done,
        left_count: questions.length - done,
      },
    };
  },
  '/app/Intelligent/UserTask/getTaskDesc': (asked) => {
    const { plan, subject } = taskBookOf(asked);
    if (!plan) return null;
    // A steady plan is described by its number of questions, the other kind by its first and last
    // day; the field that does not apply is sent empty.
    const isSteady = plan.type === 1;
    return {
      record_id: plan.id,
      task_name: plan.name,
      subject_name: majorOf(subject)?.subjects.find(({ id }) => id === subject)?.name,
      task_type: plan.type,
      task_days: plan.days,
      question_count: isSteady ? plan.questions.length : '',
      cycle: isSteady ? '' : `${dayOf(plan.firstDay)} 至 ${dayOf(lastDay(plan))}`,
      desc: stagesOf(plan),
    };
  },
  '/app/Intelligent/UserTask/createSelfTask': createPlan,
  '/app/Intelligent/UserTask/deleteSelfTask': (asked) => {
    // The request names the plan and not its subject, so all books of the student are searched. A
    // student without a study has none and is refused below.
    const books = [...(asked.school.studies.get(asked.account.user.id)?.tasks.values() ?? [])];
    const book = books.find(({ plan }) => plan?.id === asked.number('record_id'));
    if (!book) throw new Refusal('没有这个任务');
    // Only the plan goes: the book and the answers in the study stay, and createPlan will accept a
    // new one.
    book.plan = undefined;
    return 1;
  },
};
