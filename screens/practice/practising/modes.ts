import type { AnsweringWay } from '../../../components/question/frame/answeringWay';
import { saveInChapter } from '../../../components/question/frame/saveInChapter';
import { taskAnswer } from '../../../components/question/frame/taskAnswer';
import type { Question, QuestionSet, Resuming } from '../../../components/question/rules';
import { studentOf } from '../../../components/question/studentOf';
import type { Reply } from '../../../core/requests';
import { answerQueue, type Place } from '../../../models/answerQueue';
import type { Student } from '../../../models/app/currentStudent';
import { getKnowledgeQuestion } from '../../../services/atlas';
import {
  chapterAlltest,
  getOftenErrorViewKnowledgeTestNew,
  getViewKnowledgeTest,
  subjectOftenErrorAllTestNew,
  viewConfusionPointTest,
  viewSectionTest,
} from '../../../services/practice';
import type { Id } from '../../../services/records';
import { getUserTaskBaseChapterKnowledgeTestTask, getUserTaskBaseChapterTestTask } from '../../../services/tasks';
import type { PracticeParams, PracticeType } from './params';

export type Load = (params: PracticeParams, student: Student) => Promise<Reply<QuestionSet>>;

interface Answer {
  question: Question;
  result: string | null | undefined;
  /** The student leaves the question with it, or is about to. */
  isLeft: boolean;
}

interface PracticeMode {
  /** The header's title, where the practice has no name of its own. */
  title: string;
  isNamed?: boolean;
  /** How its questions are answered, where that isn't as in most practice. */
  way?: Partial<AnsweringWay>;
  /** Nothing is answered: the questions open with their analysis, and only the place is kept. */
  recites?: true;
  load?: Load;
  /** The questions by knowledge point. Where there are none, those of `load` take their place unless `only`. */
  byKnowledge?: {
    load: Load;
    only?: boolean;
    /** Said when there are none, and when asking has failed. */
    empty?: string;
    failed: string;
  };
  /** The place at which it goes on, and what is said then: by type, by knowledge point. */
  resuming?: Resuming;
  resumed?: readonly [byType: string, byKnowledge: string];
  /** Where its answers are shown again, if that isn't all practice. */
  answersAt?(params: PracticeParams): Place;
  /** Puts an answer into the queue. Left out where nothing is answered. */
  save?(answer: Answer, params: PracticeParams): Promise<Reply>;
  /** The question in front is saved on leaving; else only what was written. */
  savesLast?: true;
  /** Says on leaving that the answers are saved. */
  saysSaved?: true;
  /** Analytics hears how each answer came out. */
  isReported?: true;
  /** In which chapter a question was met, where it isn't the practice's own. */
  chapterOf?(question: Question, set: QuestionSet): Id | undefined;
  /** The school remembers whether its questions were last seen by type or by knowledge point. */
  opensAsLeft?: true;
  showsErrorCount?: true;
  /** Back from the analysis videos, the student sees the question whose video was last. */
  followsVideos?: true;
  /** The page by whose name the school puts announcements over it; it explains the knowledge points, too. */
  announcements?: 'sectionTest' | 'chapterAll';
}

const noPoints = '暂无知识点练习数据！';

const chapter: Load = ({ chapterid }, { userId }) => chapterAlltest({ chapter_id: chapterid, user_id: userId });

const chapterByKnowledge = {
  load: (({ chapterid, sectionid }, { userId }) =>
    getViewKnowledgeTest({ chapter_id: chapterid, user_id: userId, section: sectionid ?? '' })) as Load,
  empty: noPoints,
  failed: noPoints,
};
const resumedByKnowledge = '知识点练习-已为您自动跳转到上次退出时的停留页面！';

const save: PracticeMode['save'] = ({ question, ...answer }, { chapterid }) =>
  saveInChapter(question, { ...answer, chapterId: chapterid });

export const practiceModes: Record<PracticeType, PracticeMode> = {
  2: {
    title: '小节练习',
    isNamed: true,
    load: ({ chapterid, sectionid }, { userId }) =>
      viewSectionTest({ chapter_id: chapterid, section_id: sectionid, user_id: userId }),
    byKnowledge: chapterByKnowledge,
    resumed: ['小节练习-已为您自动跳转到上次退出时的停留页面！！', resumedByKnowledge],
    save,
    savesLast: true,
    saysSaved: true,
    announcements: 'sectionTest',
  },
  3: {
    title: '章节练习',
    load: chapter,
    byKnowledge: chapterByKnowledge,
    resumed: ['章节练习-已为您自动跳转到上次退出时的停留页面！', resumedByKnowledge],
    save,
    savesLast: true,
    saysSaved: true,
    isReported: true,
    announcements: 'chapterAll',
  },
  5: {
    title: '背题模式',
    way: { setupType: 0, showsRight: true, locked: 'all' },
    recites: true,
    load: chapter,
    resuming: 'read_last',
  },
  7: {
    title: '高频错题',
    way: { setupType: 3 },
    load: (_, { userId, subjectId }) => subjectOftenErrorAllTestNew({ subject_id: subjectId, user_id: userId }),
    byKnowledge: {
      load: (_, { userId, subjectId }) => getOftenErrorViewKnowledgeTestNew({ subject_id: subjectId, user_id: userId }),
      failed: noPoints,
    },
    resumed: ['已为您自动跳转到上次退出时的停留页！', '已为您自动跳转到上次退出时的停留页！'],
    save: ({ question, result, isLeft }, { chapterid }) =>
      answerQueue.add('submitOftenErrorTestSave', {
        chapter_id: chapterid,
        user_id: studentOf(question),
        id: question.id,
        save_type: 'test',
        testanswer: question.test_ans,
        qid: question.qid,
        result,
        alias_id: question.alias_id,
        answerImageUrl: question.answer_image_url,
        strbak: isLeft,
      }),
    chapterOf: (question) => question.chapter_id,
    opensAsLeft: true,
    showsErrorCount: true,
  },
  task: {
    title: '任务',
    load: ({ taskId = '' }, { userId = '' }) => getUserTaskBaseChapterTestTask({ taskId, userId }),
    byKnowledge: {
      load: ({ taskId = '' }, { userId = '' }) => getUserTaskBaseChapterKnowledgeTestTask({ taskId, userId }),
      only: true,
      empty: noPoints,
      failed: noPoints,
    },
    resumed: ['', '已为您自动跳转到知识点上次退出时的停留页面！'],
    answersAt: ({ taskId = '' }) => `task ${taskId}`,
    save: ({ question, result }, { taskId }) =>
      answerQueue.add('userTaskSaveBaseChapterTask', { ...taskAnswer(question, result), task_id: taskId }),
    chapterOf: (_, set) => set.chapter_id,
  },
  specialPracticeList: {
    title: '专项练习',
    isNamed: true,
    load: ({ chapterid, sectionId, pointId }, { userId }) =>
      viewConfusionPointTest({ chapter_id: chapterid, section_id: sectionId, point_id: pointId, user_id: userId }),
    resumed: ['已为您自动跳转上次退出时的停留页面!', ''],
    save: ({ question, result }, { chapterid }) =>
      saveInChapter(question, { result, isLeft: true, chapterId: chapterid }),
    saysSaved: true,
    followsVideos: true,
  },
  intelligentAtlas: {
    title: '智能图谱',
    isNamed: true,
    byKnowledge: {
      load: ({ chapterid }, { userId = '', subjectId }) =>
        getKnowledgeQuestion({ chapterId: chapterid, userId, subId: subjectId ?? '' }),
      only: true,
      empty: noPoints,
      failed: '暂无试题数据！',
    },
    answersAt: () => 'atlas',
    save: ({ question, result }, { chapterid }) =>
      answerQueue.add('saveKnowledgeQuestion', { ...taskAnswer(question, result), chapter_id: chapterid }),
  },
};

const structured = '结构化试题';

export function titleOf({ typeid, chapterName }: PracticeParams) {
  const { title, isNamed } = practiceModes[typeid];
  return chapterName === structured || (isNamed && chapterName) ? chapterName : title;
}

/** The student may switch between the questions by type and by knowledge point. */
export const offersKnowledge = ({ typeid }: PracticeParams) => {
  const { load, byKnowledge } = practiceModes[typeid];
  return !!load && !!byKnowledge;
};

/** Whether the questions stand by knowledge point, as the switch is now. */
export const isByKnowledge = (params: PracticeParams, isSwitchOn: boolean) =>
  offersKnowledge(params) ? isSwitchOn : !practiceModes[params.typeid].load;
