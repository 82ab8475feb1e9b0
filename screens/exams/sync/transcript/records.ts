import { filterDataisNull } from '../../../../core/checks';
import { pageTitle } from '../../../../core/pages';
import { type Reply, succeeded } from '../../../../core/requests';
import { currentStudent } from '../../../../models/app/currentStudent';
import { syncTestDeleteSyncTestRecord, type TestReportRecord } from '../../../../services/chapterTests';
import { DelExamTest } from '../../../../services/papers';
import type { Count } from '../../../../services/records';
import { isTestDeleted } from '../../../practice/chapters/testRecords';
import { severalChapters } from '../../../practice/timedTest/params';

/** Only synchronised tests have an accuracy, the others are mock tests. */
const isSyncTest = ({ right_rate }: TestReportRecord) => filterDataisNull(right_rate);

/** Each kind of test is numbered by itself. */
export const keyOf = (record: TestReportRecord) => `${isSyncTest(record) ? 'sync' : 'mock'} ${record.id}`;

export const resultOf = (record: TestReportRecord) =>
  isSyncTest(record) ? `${record.right_rate}%` : `${record.exam_value || 0}分`;

export const deleteRecord = (record: TestReportRecord): Promise<Reply<{ result?: Count }>> =>
  isSyncTest(record)
    ? syncTestDeleteSyncTestRecord({ test_id: record.id })
    : DelExamTest({ examtest_id: record.id, user_id: currentStudent().userId });

export const isDeleted = (record: TestReportRecord) => (reply: Reply<{ result?: Count }>) =>
  isSyncTest(record) ? succeeded(reply) : isTestDeleted(reply);

/** What the report of a record is opened with. */
export function reportParams(record: TestReportRecord) {
  const name = isSyncTest(record) ? '同步测试成绩单' : '模拟测试';
  const kind = isSyncTest(record)
    ? ({ istest: 'zj', chapterid: severalChapters, pageType: '', date: '' } as const)
    : ({ istest: 'mn', pageType: 'syncTranscript' } as const);
  return {
    ...kind,
    testid: record.id,
    examType: name,
    examName: name,
    isTestType: '抽测',
    originalPage: 'syncTranscript',
    sensorsdataparams: pageTitle('测试报告'),
  };
}
