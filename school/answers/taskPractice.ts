import { isDeepStrictEqual } from 'node:util';
import { type Answers, type Asked, Refusal } from '../asked.ts';
import { chapterPractice, wholePaper, wrongAgain } from '../data/tasks.ts';
import { today } from '../days.ts';
import type { Question } from '../questions.ts';
import { knowledgeSet, practiceSet, questionItem, recordOf } from '../sets.ts';
import { isByKnowledge, judge, questionAsked, questionOfEntry, recordTry, type Study, studyOf } from '../study.ts';
import { isFinished } from '../taskProgress.ts';
import { type Task, taskAsked } from '../tasks.ts';
import { beginTest, paperSet } from '../timedTests.ts';

/** The chapter under which the papers of tasks stand. */
const taskPapers = 8400;

/** How long ago a question was answered wrong, as the days of repetition have it. */
const intervals = [1, 2, 4, 7, 15];
const ago = (task: Task, place: number) => {
  const days = (intervals[place % intervals.length] ?? 1) + today() - task.day;
  return task.kind === wrongAgain ? `${days}天前` : '';
};

function taskQuestion(study: Study, task: Task, question: Question, place: number) {
  return {
    ...questionItem(study, question, task.answers.get(question.id)),
    source_type: 'chapter',
    source_id: recordOf(question.chapter),
    paper_id: '',
    date_ago: ago(task, place),
  };
}

/** The questions of a task that are answered one by one. */
function questionList(asked: Asked) {
  const study = studyOf(asked);
  const task = taskAsked(asked);
  study.current = undefined;
  task.hasNews = false;
  return { question_list: task.questions.map((question, place) => taskQuestion(study, task, question, place)) };
}

const placeOf = ({ id }: Task) => `task ${id}`;

/** A chapter's questions as practice has them, with the answers given in the task. */
const chapterSet = (asked: Asked, set: typeof practiceSet | typeof knowledgeSet) => {
  const study = studyOf(asked);
  const task = taskAsked(asked);
  const [first] = task.questions;
  if (!first || task.kind !== chapterPractice) throw new Refusal('没有这个任务');
  study.current = undefined;
  return set({ ...study, answers: task.answers }, placeOf(task), task.questions, recordOf(first.chapter));
};

function saveAnswer(asked: Asked) {
  const study = studyOf(asked);
  const task = taskAsked(asked);
  const question = questionAsked(asked, 'question_id');
  const entry = asked.number('id');
  if (!task.questions.includes(question) || questionOfEntry(entry) !== question) throw new Refusal('没有这道试题');

  const answer = asked.optional('test_answer');
  const pictures = asked.optional('answerImageUrl');
  const given = judge(question, { answer, result: asked.optional('test_result'), pictures });
  // An answer whose reply was lost comes once more; only another one counts as another try.
  if (!isDeepStrictEqual(task.answers.get(question.id), given)) recordTry(study, question, given);
  // Chapter practice goes on from what a task has asked.
  for (const answers of task.kind === chapterPractice ? [task.answers, study.answers] : [task.answers]) {
    if (answer || pictures) answers.set(question.id, given);
    else answers.delete(question.id);
  }
  task.last = `${entry}`;
  study.places.set(`${isByKnowledge(entry) ? 'knowledge ' : ''}${placeOf(task)}`, entry);
  return { task_finish_status: isFinished(study, task) ? 2 : 1 };
}

/** Answering the questions of a task. */
export const taskPractice: Answers = {
  '/app/Intelligent/UserTask/getErrorQuestionTask': questionList,
  '/app/Intelligent/UserTask/getSimilarQuestionTask': questionList,
  '/app/Intelligent/UserTask/getOffenErrorAndConsolidateTask': questionList,
  '/app/Intelligent/UserTask/getBaseChapterTestTask': (asked) => chapterSet(asked, practiceSet),
  '/app/Intelligent/UserTask/getBaseChapterKnowledgeTestTask': (asked) => chapterSet(asked, knowledgeSet),
  '/app/Intelligent/UserTask/getPaperTask': (asked) => {
    const study = studyOf(asked);
    const task = taskAsked(asked);
    if (task.kind !== wholePaper) throw new Refusal('没有这个任务');
    return paperSet(study, beginTest(study, taskPapers, task.questions, task.id));
  },
  '/app/Intelligent/UserTask/saveErrorQuestionTask': saveAnswer,
  '/app/Intelligent/UserTask/saveSimilarQuestionTask': saveAnswer,
  '/app/Intelligent/UserTask/saveOffenErrorAndConsolidateTask': saveAnswer,
  '/app/Intelligent/UserTask/saveBaseChapterTask': saveAnswer,
};
