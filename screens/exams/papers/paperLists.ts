import { hasPassed } from '../../../components/question/rules';
import { colors } from '../../../components/theme';
import { showToast } from '../../../core/messages';
import { navigate } from '../../../core/navigation';
import { routerNavigate } from '../../../core/pages';
import { dispatch } from '../../../core/store';
import { findHandedInPaper } from '../../../models/answerQueue/keptTests';
import { currentStudent } from '../../../models/app/currentStudent';
import { sameId } from '../../../models/ids';
import type { Paper } from '../../../services/papers';
import type { PaperListParams } from './params';

/** The forecast papers have rules about their updates, and need a membership of their own. */
export const isForecast = ({ type }: PaperListParams) => sameId(type, 1);

/** The past papers are open to everyone who gets to their list. */
export const isOpenToAll = ({ type, isStatus }: PaperListParams) =>
  isStatus !== false || !(sameId(type, 1) || sameId(type, 3));

/** What a paper's button does. */
export type Step = 'unlock' | 'wait' | 'take' | 'report';

export const isTaken = ({ has_done }: Paper) => sameId(has_done, 1);

/** `asOf` is that of the list. */
export function nextStep(paper: Paper, locked: boolean, asOf: number | undefined): Step {
  if (locked) return 'unlock';
  if (!sameId(paper.isview, 0)) return 'wait';
  // Handed in, it may still be on its way to the school.
  return isTaken(paper) || findHandedInPaper(paper.id, asOf) ? 'report' : 'take';
}

const passed = { word: '合格', color: colors.brand, soft: colors.brandSoft };
const failed = { word: '不合格', color: '#FF4E00', soft: colors.judgedWrong };

export const outcome = ({ exam_value, score }: Paper) => (hasPassed(exam_value, score) ? passed : failed);

function open(
  paper: Paper,
  { name, type, subjectid }: PaperListParams,
  step: 'take' | 'report',
  asOf: number | undefined,
) {
  const { userId, subjectId } = currentStudent();
  const test = {
    userid: userId,
    subjectid: subjectid ?? subjectId,
    chapterid: paper.chapter_id,
    paperid: paper.id,
    istest: 'jx',
    type,
    isTestType: '套卷',
    examName: paper.paper_name,
    originalPage: name,
    chaptername: name,
  } as const;
  if (step === 'take') return dispatch(navigate('PaperTestDettagliView', { ...test, testType: 'cs' }));
  const report = { ...test, testid: findHandedInPaper(paper.id, asOf)?.exam_id ?? paper.exam_test_id ?? undefined };
  routerNavigate('ExamTestresult', report, name);
}

/** What the button of a paper does that isn't locked. */
export function takeStep(paper: Paper, params: PaperListParams, asOf: number | undefined) {
  const step = nextStep(paper, false, asOf);
  if (step === 'take' || step === 'report') open(paper, params, step, asOf);
  else showToast({ msg: '暂未更新，敬请期待' });
}
