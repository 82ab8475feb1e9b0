import { lecturer } from './accounts.ts';

const plan = (name: string) => `/files/lectures/plan-${name}.png`;
const lesson = '/files/videos/lesson.mp4';
const clip = '/files/videos/clip.mp4';
/** In a form that the client can't play. */
const stream = '/files/videos/lecture.m3u8';

/** Lectures to learn from: those of teachers, by their number; the last isn't in the list of teachers. */
export const teachersLectures = [
  { id: 2101, question: 1501, teacher: 6, days: 12, video: lesson, plan: plan('kite') },
  { id: 2102, question: 1502, teacher: 1, days: 20, video: lesson, plan: plan('lane') },
  { id: 2103, question: 1504, teacher: 5, days: 33, video: clip, plan: '' },
  { id: 2104, question: 1503, teacher: 6, days: 41, video: stream, plan: plan('lane') },
  { id: 2105, question: 1505, teacher: 99, days: 58, video: '', plan: '' },
];

const praise =
  '<p>教态自然，语速适中，<b>板书工整</b>。</p><p>导入用了谜语，一下子抓住了学生；朗读指导有层次，从读准到读好。</p><p>建议：提问之后多等两秒，给学生思考的时间。</p>';

/** Excellent ones of students, with what the teacher said. */
export const studentsLectures = [
  { id: 2201, question: 1501, name: '小禾老师', days: 5, video: clip, plan: plan('kite'), comment: praise },
  { id: 2202, question: 1501, name: '追光的阿宁', days: 9, video: lesson, plan: plan('kite'), comment: praise },
  { id: 2203, question: 1502, name: '', days: 14, video: clip, plan: plan('lane'), comment: '' },
  { id: 2204, question: 1506, name: '粉笔与风', days: 18, video: clip, plan: '', comment: praise },
  { id: 2205, question: 1503, name: '一次上岸', days: 22, video: stream, plan: plan('lane'), comment: praise },
  { id: 2206, question: 1511, name: '南山', days: 27, video: clip, plan: plan('lane'), comment: praise },
  { id: 2207, question: 1505, name: '早安课堂', days: 36, video: clip, plan: plan('kite'), comment: praise },
  { id: 2208, question: 1504, name: '等风来的候考生', days: 44, video: clip, plan: plan('kite'), comment: praise },
];

export const standardComment =
  '目标明确，环节完整，教态亲切。导入可以再短一些，把时间留给朗读指导；板书注意留出右侧的空白。继续加油！';

/** What was handed in before; `kinds` 2 in a simulated exam. The last two of each kind lack something. */
export const earlierLectures = [
  {
    student: lecturer,
    question: 1501,
    kinds: 1,
    days: 8,
    video: clip,
    plan: plan('kite'),
    comment: `朗读示范很有感染力，学生一听就想跟着读。${standardComment}`,
    isGood: true,
  },
  { student: lecturer, question: 1502, kinds: 1, days: 2, video: clip, plan: plan('lane') },
  { student: lecturer, question: 1511, kinds: 2, days: 6, video: stream, plan: '', comment: standardComment },
  { student: lecturer, question: 1503, kinds: 2, days: 1, video: '', plan: plan('lane'), isGood: true },
];

/** How many lectures a teacher comments on: of VIPs, and of others. */
export const chances = { 1: [5, 1], 2: [3, 0] } as const;

/** What the school says above the questions. In the second subject nothing can be handed in at present. */
export const notices: Record<number, string> = {
  215: '点评老师每天9:00—21:00在线，提交后48小时内完成点评。',
  216: '本期面试已结束，点评将在下一期报名后开放。',
};
export const closedSubjects = [216];
