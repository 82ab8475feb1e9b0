import { filterDateTime } from '../../../core/dates';
import { routerNavigate } from '../../../core/pages';
import { getState } from '../../../core/store';
import { findHandedIn } from '../../../models/answerQueue/keptTests';
import { sameId } from '../../../models/ids';
import type { CurrentMajor, Id } from '../../../services/records';

export const today = () => filterDateTime(new Date(), 0);

/** The subject under which the school keeps a major's daily practice. */
export const practiceSubject = ({ majorId, subjectId }: CurrentMajor) => (sameId(majorId, 19) ? '215' : subjectId);

/** Who practises, as the calls of the daily practice ask for it. */
export function practiceStudent() {
  const { user, currentMajor } = getState().app;
  return { userId: user.id, subId: practiceSubject(currentMajor) };
}

export interface DaySet {
  date: string;
  hasSet: boolean;
  isDone: boolean;
  /** The finished test. */
  test_id?: Id;
  chapter_id?: Id;
  /** Of what the page has loaded. */
  asOf: number | undefined;
}

/**
 * Opens a day's set, or the report of one that is done, over the page to which both lead back. False on a day without a
 * set.
 */
export function openDaySet(
  { date, hasSet, isDone, test_id, chapter_id = '', asOf }: DaySet,
  pageType: 'DailyPracticeIndex' | 'DailyPracticeCalendarView',
) {
  if (!hasSet) return false;
  const test = {
    chapterid: chapter_id,
    examType: '每日一练',
    examName: '每日一练',
    isTestType: '抽测',
    pageType,
    originalPage: 'DailyPracticeCalendarView',
    date,
  };
  // Handed in, it may still be on its way to the school.
  const testid =
    findHandedIn('everyDayTestSave', { chapter_id }, asOf)?.chaptertestid ?? (isDone ? test_id : undefined);
  if (testid) {
    routerNavigate('ExamTestresult', { ...test, testid, istest: 'dailyPractice' }, '测试报告');
  } else {
    routerNavigate('TikuChapertest', { ...test, testid: '', testType: 'cs', typeName: 'dailyPractice' }, '每日一练');
  }
  return true;
}
