import { ScrollView, StyleSheet, View } from 'react-native';
import { DefContents } from '../../../components/defaultPages';
import { CardButton } from '../../../components/dialogs/CardButton';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { PressArea } from '../../../components/PressArea';
import { HeadBlock } from '../../../components/report/HeadBlock';
import { type ResultHead, usedTime } from '../../../components/report/heads';
import { StackHeader } from '../../../components/shell/StackHeader';
import { colors, font, size } from '../../../components/theme';
import { returnTo, useBackButton, useParams } from '../../../core/navigation';
import { pageTitle, routerNavigate } from '../../../core/pages';
import { mapData } from '../../../core/requests';
import { dispatch } from '../../../core/store';
import { keptMessage } from '../../../models/answerQueue';
import { findKept, unlessKept } from '../../../models/answerQueue/keptTests';
import { currentStudent } from '../../../models/app/currentStudent';
import { viewExamStageTest } from '../../../services/lessonTests';
import type { PointResult, TestSummary } from '../../../services/questions';
import type { Count, Id } from '../../../services/records';
import type { CourseStageTestParams } from '../params';
import { PointResults } from './PointResults';

const percent = (share: Count | null | undefined) => Math.round(100 * (Number(share) || 0));

function headOf({ right_rate, average_rate, usetime, right_count, test_count }: TestSummary): ResultHead {
  const cells = [
    { name: '用时', value: usedTime(usetime) },
    { name: '平均正确率', value: `${percent(average_rate)}%` },
    { name: '对题数', value: String(Number(right_count) || 0), rest: `/${test_count || 0}` },
  ];
  return { fill: percent(right_rate), totalScore: 100, cells, isSplit: true, share: Number(right_rate) || 0 };
}

async function load(testid: Id | undefined) {
  const { subjectId, userId } = currentStudent();
  const reply = await viewExamStageTest({ subject_id: subjectId, examtest_id: testid, user_id: userId });
  return mapData(reply, ({ examinfo, knowledge }) => examinfo && { result: examinfo, points: knowledge });
}

/** The report of a stage test that is scored by the share of right answers. */
export function CourseStageTestResults() {
  const params = useParams<'CourseStageTestResults'>();
  const { testid, listparams } = params;
  const report = useLoaded(
    () => unlessKept(!!findKept('viewExamStageSave', { exam_id: testid }), () => load(testid)),
    [testid],
    { onReturn: 'behindAnswers' },
  );

  const leave = () =>
    listparams && dispatch(returnTo('Livelist', { ...listparams, sensorsdataparams: pageTitle('阶段测试') }));
  useBackButton(() => void leave());

  return (
    <View style={styles.page}>
      <StackHeader backColor="#777777" centred onBack={leave} title="阶段测试报告" />
      <WhenLoaded loaded={report}>
        {(loaded) => (loaded === 'kept' ? <DefContents msg={keptMessage} /> : <Report {...loaded} params={params} />)}
      </WhenLoaded>
    </View>
  );
}

interface ReportProps {
  result: TestSummary;
  points: PointResult[];
  params: CourseStageTestParams;
}

function Report({ result, points, params }: ReportProps) {
  const { testid, examName } = params;
  return (
    <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
      <HeadBlock head={headOf(result)} istest="stageTest" />
      <View style={styles.line}>
        <Label style={styles.title}>知识点掌握程度</Label>
        <PressArea onPress={() => routerNavigate('CourseStageTest', params, '阶段测试')} style={styles.retake}>
          <IconFont color={colors.brand} name="lujing981" size={14} />
          <Label style={styles.retakeText}>重新测试</Label>
        </PressArea>
      </View>
      <PointResults points={points} result={result} />
      <CardButton
        height={44}
        onPress={() => routerNavigate('ExamAnalysis', { istest: 'stageTest', testid, examName }, '查看解析')}
        text="查看解析"
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#F6F6F7' },
  content: { padding: size(15), paddingVertical: size(24), gap: size(18) },
  line: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  title: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
  retake: { minHeight: 40, flexDirection: 'row', alignItems: 'center', gap: size(5) },
  retakeText: { fontSize: font(14), color: colors.brand },
});
