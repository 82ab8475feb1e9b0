import { replace, returnTo } from '../../../core/navigation';
import { pageTitle } from '../../../core/pages';
import type { Reply } from '../../../core/requests/types';
import { dispatch } from '../../../core/store';
import { sameId } from '../../../models/ids';
import type { TestSummary } from '../../../services/questions';
import type { Id } from '../../../services/records';
import { viewChapterTest } from '../../../services/tikuReading';
import { severalChapters } from '../../practice/timedTest/params';
import { accuracyHead, type ResultHead } from './heads';
import type { TestKind, TestResultParams } from './params';

/** What the reports of one kind of test have of their own. */
interface ResultKind {
  load(params: TestResultParams, user: Id | undefined): Promise<Reply<TestSummary>>;
  head(record: TestSummary): ResultHead;
  /** Opens the test once more. */
  retake(params: TestResultParams): void;
  /** Goes to the page that the test belongs to. */
  back(params: TestResultParams): void;
}

function backToTests({ chapterid = '', examName = '', originalPage }: TestResultParams) {
  if (!sameId(chapterid, severalChapters)) {
    const chapter = { chapterid, examName, sensorsdataparams: pageTitle('章节测试') };
    dispatch(returnTo('TikuChapterTestRecord', chapter));
  } else if (originalPage === 'syncTranscript') {
    dispatch(returnTo('SyncTranscriptView'));
    void dispatch({ type: 'tiku/getSyncTestReportCardModalData' });
  } else dispatch(returnTo('SyncTest', { sensorsdataparams: pageTitle('同步测试') }));
}

export const resultKinds: { [K in TestKind]?: ResultKind } = {
  zj: {
    load: ({ chapterid, testid }, user) => viewChapterTest({ chapter_id: chapterid, user_id: user, testid }),
    head: accuracyHead,
    retake({ chapterid = '', testid, examType, examName, originalPage = '', isTestType }) {
      const sensorsdataparams = pageTitle(originalPage);
      const test = { chapterid, testid, examType, examName, originalPage, isTestType, sensorsdataparams };
      dispatch(replace('TikuChapertest', { ...test, testType: 'cz', typeName: 'zj' }));
    },
    back: backToTests,
  },
};
