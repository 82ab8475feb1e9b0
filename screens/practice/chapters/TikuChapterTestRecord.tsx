import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GradientButton } from '../../../components/buttons';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { Record } from '../../../components/question/results/Record';
import { TestStatsChart } from '../../../components/question/results/TestStatsChart';
import { StackHeader } from '../../../components/shell/StackHeader';
import { size } from '../../../components/theme';
import { rnSensorsAnalytics } from '../../../core/analytics';
import { replace, useBackButton, useParams } from '../../../core/navigation';
import { pageTitle, routerNavigate } from '../../../core/pages';
import { dispatch, getState, useSelector } from '../../../core/store';
import { chapterTestList } from '../../../services/chapterTests';
import type { Id } from '../../../services/records';
import { DeleteTestDialog } from './DeleteTestDialog';
import { withAccuracy } from './testRecords';

/** To the chapter list that lies below, not to another one above it: Android's back button would meet both. */
const goBack = () => routerNavigate('TikuChapterlist', null, '章节列表');

/** What a test of a chapter, and its report, are opened with. */
const chapterTest = { examType: '章节测试', isTestType: '抽测', originalPage: '章节测试' } as const;

/** The last tests of a chapter, and the way to the next. */
export function TikuChapterTestRecord() {
  const { chapterid, examName } = useParams<'TikuChapterTestRecord'>();
  const user = useSelector((state) => state.app.user.id);
  const records = useLoaded(
    () => chapterTestList({ chapter_id: chapterid, user_id: user, test_number: '10' }),
    [chapterid, user],
    { onReturn: 'behindAnswers' },
  );
  const [toDelete, setToDelete] = useState<Id>();
  /** What is held may still have them. */
  const [deleted, setDeleted] = useState<readonly Id[]>([]);
  useBackButton(goBack);

  const start = () => {
    const { majorName, subjectName } = getState().app.currentMajor;
    rnSensorsAnalytics('ExamStart', {
      original_page: chapterTest.originalPage,
      exam_name: examName,
      major_name: majorName,
      subject_name: subjectName,
    });
    routerNavigate(
      'TikuChapertest',
      { ...chapterTest, chapterid, examName, testid: '', testType: 'cs', typeName: 'zj' },
      '整章测试',
    );
  };
  const see = ({ id }: { id: Id }) =>
    dispatch(
      replace('ExamTestresult', {
        ...chapterTest,
        istest: 'zj',
        testid: id,
        chapterid,
        examName,
        sensorsdataparams: pageTitle('测试报告'),
      }),
    );

  const draw = (tests: ReturnType<typeof withAccuracy>) => (
    <>
      <TestStatsChart data={tests.map((test) => test.chaptertest_ans).reverse()} testType="zj" />
      <Record delModal={setToDelete} list={tests} seeTestrecord={see} testType="zj" />
      <GradientButton btnText="开始测试" customBtnStyle={styles.start} onClickBtn={start} />
    </>
  );

  return (
    <>
      <StackHeader centred onBack={goBack} title="章节测试" />
      <View style={styles.page}>
        <WhenLoaded empty={draw([])} loaded={records}>
          {({ testlist }) => draw(withAccuracy(testlist.filter(({ id }) => !deleted.includes(id))))}
        </WhenLoaded>
      </View>
      <DeleteTestDialog
        onClose={() => setToDelete(undefined)}
        onDeleted={(test) => {
          setDeleted([...deleted, test]);
          records.reload();
        }}
        test={toDelete}
      />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  start: { alignSelf: 'center', marginTop: 'auto', marginBottom: size(24) },
});
