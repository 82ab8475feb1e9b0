import { askToActivate, askToContact, askToSignIn } from '../../../components/prompts';
import { asParams, type FeatureRights, findRight, isHeld } from '../../../components/question/home/featureRights';
import type { FunctionTile } from '../../../components/question/home/HomeBlock';
import { waitsForRights } from '../../../components/question/home/waitsForRights';
import { waitsFor } from '../../../components/waitsFor';
import { showToast } from '../../../core/messages';
import { routerNavigate } from '../../../core/pages';
import { picture } from '../../../core/settings';
import { getState } from '../../../core/store';
import { currentSubject } from '../../../models/app/currentSubject';
import { isGranted, isSignedIn } from '../../../models/app/rights';
import { sameId } from '../../../models/ids';
import { practiceUser, registerPracticeUser } from './practiceUser';

const img = (name: string) => picture(`/rn/app/tiku/index/${name}.png`);

const subject = () => ({ subjectid: getState().app.currentMajor.subjectId });
const chosen = () => ({ ...subject(), userid: getState().app.user.id });
const withMajor = () => ({ ...chosen(), majorId: getState().app.currentMajor.majorId });

interface Tile extends FunctionTile {
  /** Opens without the right too; its screen then shows what it would offer. */
  opensLocked?: boolean;
  open: (right: ReturnType<typeof asParams>, rights: FeatureRights) => void;
}

export const syncExercises: Tile[] = [
  {
    id: 1,
    title: '章节练习',
    details: '精细化练习',
    img: img('chapterExercise'),
    open: () => routerNavigate('TikuChapterlist', null, '章节列表'),
  },
  {
    id: 19,
    title: '同步测试',
    details: '掌握学习进度',
    img: img('chapterTest'),
    open: () => routerNavigate('SyncTest', null, '同步测试'),
  },
];

export const focusPromote: Tile[] = [
  {
    id: 7,
    title: '专项练习',
    img: img('specialExercise'),
    opensLocked: true,
    open: (right) => routerNavigate('SpecialPractice', { isType: 'zx', ...right }, '专项练习'),
  },
  {
    id: 8,
    title: '每日一练',
    img: img('dailyPractice'),
    open: () => routerNavigate('DailyPracticeIndex', null, '每日一练'),
  },
  {
    id: 21,
    title: '高频错题',
    img: img('oftenErrorQuestion'),
    opensLocked: true,
    open: (right) => routerNavigate('OftenError', right, '高频错题'),
  },
  {
    id: 6,
    title: '精选试卷',
    img: img('selectedPapers'),
    opensLocked: true,
    open: (right) =>
      routerNavigate('Papertestlist', { ...chosen(), istest: 'jx', type: 3, name: '精选试卷', ...right }, '精选试卷'),
  },
];

export const testSprint: Tile[] = [
  {
    id: 4,
    title: '历年真题',
    details: '往年真题库',
    img: img('pastExam'),
    open: () =>
      routerNavigate('Papertestlist', { ...withMajor(), istest: 'jx', type: '2', name: '历年真题' }, '历年真题'),
  },
  {
    id: 5,
    title: '密训押题',
    details: '助力提分神器',
    img: img('secretExam'),
    opensLocked: true,
    open: (right) =>
      routerNavigate(
        'Papertestlist',
        { ...withMajor(), istest: 'jx', type: '1', name: '冲刺押题', ...right },
        '冲刺押题',
      ),
  },
];

export const personalRecords: Tile[] = [
  {
    id: 16,
    title: '智能图谱',
    img: img('aiAtlas'),
    opensLocked: true,
    open(right, rights) {
      const specialPractice = asParams(findRight(rights, 7));
      routerNavigate(
        'IntelligentAtlasView',
        {
          pageName: 'tiku',
          ...right,
          specialPracticeStatus: specialPractice.isStatus,
          specialPractice_pop_type: specialPractice.pop_type,
        },
        '智能图谱',
      );
    },
  },
  {
    id: 10,
    title: '我的收藏',
    img: img('myCollection'),
    open: () => routerNavigate('CollectQuestionTypeView', null, '我的收藏'),
  },
  {
    id: 9,
    title: '我的错题',
    img: img('myMistake'),
    open: () => routerNavigate('ErrorQuestionType', null, '错题巩固'),
  },
  {
    id: 20,
    title: '我的笔记',
    img: img('myNotes'),
    open: () => routerNavigate('MyNotesDetails', { typeInx: 0 }, '我的笔记'),
  },
];

/** Customer service is told that the user comes from here. */
export const servicePage = '题库页面';

export function openTile(tile: Tile, rights: FeatureRights) {
  if (!isSignedIn(getState().app)) return askToSignIn();
  if (waitsForRights((arrived) => openTile(tile, arrived))) return;
  const { id, opensLocked, open } = tile;
  const right = findRight(rights, id);
  if (!opensLocked && !isHeld(right)) return askToActivate(servicePage);
  open(asParams(right), rights);
}

export function openTasks(rights: FeatureRights) {
  if (!isSignedIn(getState().app)) return askToSignIn();
  if (waitsForRights(openTasks)) return;
  if (!isHeld(findRight(rights, 'task'))) return askToActivate(servicePage);
  routerNavigate('TaskListView', null, '任务');
}

interface InterviewTile extends FunctionTile {
  /** Only a right that the school lists and refuses closes the tile. */
  right: number | string;
  /** A page of the trial lectures. */
  lectures?: boolean;
  open: () => void;
}

/** The tiles of the major whose students practise trial lectures. */
export const interviewTiles: InterviewTile[] = [
  {
    id: 0,
    title: '结构化题',
    img: img('structured'),
    right: 'structuredQuestion',
    open: () =>
      routerNavigate(
        'TikuChapterall',
        { typeid: '3', examName: '结构化试题', chapterName: '结构化试题', chapterid: '3080' },
        '结构化试题',
      ),
  },
  {
    id: 1,
    title: '每日一练',
    img: img('dailyPractice'),
    right: 8,
    open: () => routerNavigate('DailyPracticeIndex', null, '每日一练'),
  },
  {
    id: 2,
    title: '试讲示范',
    img: img('demonstrate'),
    right: 'trialDemo',
    lectures: true,
    open: () => routerNavigate('Demonstrate', subject(), '试讲示范'),
  },
  {
    id: 3,
    title: '实战模拟',
    img: img('simulation'),
    right: 'Mese',
    lectures: true,
    open: () => routerNavigate('Simulation', chosen(), '实战模拟'),
  },
  {
    id: 4,
    title: '顺序练习',
    img: img('sequentialExercise'),
    right: 'sequentialExercise',
    lectures: true,
    open: () => routerNavigate('Practise', { ...subject(), kinds: 1 }, '顺序练习'),
  },
  {
    id: 5,
    title: '我的点评',
    img: img('myComments'),
    right: 'myComments',
    lectures: true,
    open: () => routerNavigate('MyComments', subject(), '我的点评'),
  },
];

const noRight = '您暂无权限使用此功能！';

/** Why the user can't practise lectures in the current subject, if so; `failure`: why they could not be registered. */
function lecturesRefusal(isRefused: boolean, failure: string) {
  const state = getState();
  const current = currentSubject(state.app);
  if (!isGranted(current?.active) && !isGranted(current?.course_active)) return noRight;
  const user = practiceUser(state);
  if (!user) return failure || noRight;
  if (!sameId(user.subject_id, state.app.currentMajor.subjectId)) return failure || '科目选择不对请重新选择！';
  return isRefused ? noRight : undefined;
}

function openLectures({ open }: InterviewTile, isRefused: boolean, failure = '') {
  const refusal = lecturesRefusal(isRefused, failure);
  if (refusal) return showToast({ msg: refusal });
  open();
}

export function openInterviewTile(tile: InterviewTile, rights: FeatureRights) {
  if (!isSignedIn(getState().app)) return askToSignIn();
  if (waitsForRights((arrived) => openInterviewTile(tile, arrived))) return;
  const right = findRight(rights, tile.right);
  const isRefused = !!right && !isHeld(right);
  if (tile.lectures) {
    const isWaiting = waitsFor(registerPracticeUser(), (failure) => openLectures(tile, isRefused, failure));
    if (!isWaiting) openLectures(tile, isRefused);
    return;
  }
  if (isRefused) return askToContact(servicePage);
  tile.open();
}
