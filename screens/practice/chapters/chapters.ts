import type { PracticeCode } from '../../../components/question/chapters/OpenChapter';
import { routerNavigate } from '../../../core/pages';
import { dispatch, getState } from '../../../core/store';
import type { State } from '../../../core/store/types';
import type { Chapter, Section } from '../../../services/questions';

/** The current subject's chapters, once they have been fetched; there may be none. */
export function heldChapters({ app, tiku }: State): Chapter[] | undefined {
  const { chapterList } = tiku.chapter;
  const held = typeof chapterList === 'object' ? chapterList[String(app.currentMajor.subjectId)] : undefined;
  return held as Chapter[] | undefined;
}

/** What was practised last in another subject is no place to go on in this one, and its period is over. */
export function forgetOtherSubject() {
  if (heldChapters(getState())) return;
  const none = { chapterTestRecord: null, chapterListReportStartTime: null, chapterListReportPeriodReport: null };
  const testSetup = { ...getState().tiku.testSetup, chapterView: undefined };
  dispatch({ type: 'tiku/updateState', payload: { ...none, testSetup } });
}

const practices = { 3: '章节练习', 5: '背题模式' } as const;

export function openChapter(code: PracticeCode, { id, chapter_name }: Chapter) {
  if (code === '4')
    return routerNavigate('TikuChapterTestRecord', { chapterid: id, examName: chapter_name }, '章节测试');
  const practice = { typeid: code, examName: chapter_name, chapterName: '', chapterid: id, sectionid: '' };
  routerNavigate('TikuChapterall', practice, practices[code]);
}

export const openSection = ({ id, chapter_id, chapter_name, section_name }: Section) =>
  routerNavigate(
    'TikuChapterall',
    { typeid: '2', examName: chapter_name, chapterName: section_name, chapterid: chapter_id, sectionid: id },
    '小节练习',
  );
