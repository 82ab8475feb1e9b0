export interface TaskKind {
  /** 1 the school's own, 2 from the student's plan. */
  type: 1 | 2;
  sub_type: number;
  name: string;
  /** How many questions a day's task has, and how many finish it where that is fewer. */
  questions: number;
  enough?: number;
  /** It is a test that is handed in. */
  isTest?: true;
}

export const wrongAgain: TaskKind = { type: 1, sub_type: 1, name: '错题回滚', questions: 6, enough: 10 };
export const similar: TaskKind = { type: 1, sub_type: 2, name: '相似题训练', questions: 4, enough: 10 };
export const daySummary: TaskKind = { type: 1, sub_type: 3, name: '当日知识点梳理', questions: 0 };

export const chapterPractice: TaskKind = { type: 2, sub_type: 4, name: '章节练习', questions: 0 };
export const drawnTest: TaskKind = { type: 2, sub_type: 7, name: '抽测', questions: 8, isTest: true };
export const wholePaper: TaskKind = { type: 2, sub_type: 8, name: '套卷：考前全真模拟', questions: 20, isTest: true };
const confusable: TaskKind = { type: 2, sub_type: 5, name: '易错易混淆题', questions: 3 };
const weakPoints: TaskKind = { type: 2, sub_type: 6, name: '薄弱知识点巩固', questions: 4 };

/** A plan's tasks of a day, by the kind of plan: 1 steady, 2 a sprint before the exam. */
export const planTasks: Record<number, TaskKind[]> = {
  1: [chapterPractice, confusable, weakPoints, drawnTest, wholePaper],
  2: [confusable, weakPoints, drawnTest, wholePaper],
};

/** The lengths that a plan may have, in days. */
export const planLengths: Record<number, number[]> = { 1: [7, 10, 15, 30, 45, 60], 2: [5] };

interface Begun {
  /** Today's wrong questions to do again, and how many of them are done. */
  wrong: number;
  done: number;
  /** Similar questions that the student has been given before. */
  alike: number;
  /** A plan that is under way, on its so many-th day, with the kinds of tasks that are done today. */
  plan?: { name: string; days: number; day: number; done: number[] };
}

/** How far the students of the first day have come, by subject. Elsewhere they begin anew. */
export const begun: Record<number, Begun> = {
  31: { wrong: 12, done: 7, alike: 3, plan: { name: '十五天拿下实务', days: 15, day: 10, done: [5] } },
  32: { wrong: 3, done: 0, alike: 0 },
};

/** How many other students finish their tasks on a day. */
export const otherStudents = 1286;

/** What a plan says of its stages, each a third of its days. */
export const stages: Record<number, [name: string, ...texts: string[]][]> = {
  1: [
    ['基础阶段', '章节练习打底，把每个考点做一遍', '当天的错题当天弄懂'],
    ['强化阶段', '集中攻克易错易混淆题', '薄弱知识点反复巩固'],
    ['检测阶段', '抽测找漏洞，套卷练速度', '考前回看错题和笔记'],
  ],
  2: [
    ['扫清盲点', '按做题记录找出薄弱知识点', '易错易混淆题逐题过关'],
    ['抽测提速', '每天一次抽测，限时完成'],
    ['全真模拟', '套卷计时作答，熟悉考试节奏', '只看错题，不做新题'],
  ],
};
