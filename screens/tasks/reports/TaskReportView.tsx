import { StyleSheet, View } from 'react-native';
import { DefContents, Loading } from '../../../components/defaultPages';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { Chart } from '../../../components/question/charts/Chart';
import { colors, font, size } from '../../../components/theme';
import { useSelector } from '../../../core/store';
import { getUserTaskReport, type TaskReport } from '../../../services/tasks';
import { dayLine } from './dayLine';
import { ReportProgressStrip } from './ReportProgressStrip';
import { TaskReportPage } from './TaskReportPage';

/** How far the student has come with the task that he has made himself. */
export function TaskReportView() {
  const userId = useSelector((state) => state.app.user.id);
  const { subjectId } = useSelector((state) => state.app.currentMajor);
  const report = useLoaded(() => getUserTaskReport({ subId: subjectId, userId }), [subjectId, userId], {
    onReturn: 'behindAnswers',
  });
  return (
    <View style={styles.all}>
      <WhenLoaded
        empty={<DefContents msg="暂无数据" type="ct" />}
        loaded={report}
        loading={<Loading msg="正在加载，请稍后！" />}
      >
        {(data) => <Report report={data} />}
      </WhenLoaded>
    </View>
  );
}

const strips = [
  ['打卡天数', 'clock_in_data'],
  ['知识点', 'knowledge_data'],
  ['章节题', 'base_chapter_data'],
  ['模拟试卷', 'exam_test_data'],
  ['历年真题', 'zhenti_data'],
  ['押题试卷', 'yati_data'],
] as const;

function Report({ report }: { report: TaskReport }) {
  const { done_count: answered = [], rate: accuracy = [] } = report.statistics ?? {};
  return (
    <TaskReportPage
      background="/rn/app/taskList/report.png"
      blanks={4}
      height={200}
      mark={<IconFont color="#FFFFFF" name="dianzan" size={16} />}
    >
      <Label style={styles.name}>{report.task_name}</Label>
      {strips.map(([name, field]) => {
        const progress = report[field];
        return progress && <ReportProgressStrip key={field} name={name} progress={progress} />;
      })}
      {answered.length > 0 && (
        <DayChart
          days={answered.map(({ task_date, done_count }) => ({ task_date, value: done_count }))}
          title="做题量折线图（道）"
        />
      )}
      {accuracy.length > 0 && (
        <DayChart
          days={accuracy.map(({ task_date, rate }) => ({ task_date, value: rate }))}
          title="正确率折线图（100%）"
        />
      )}
    </TaskReportPage>
  );
}

const DayChart = ({ title, days }: { title: string; days: Parameters<typeof dayLine>[0] }) => (
  <View style={styles.chart}>
    <Label style={styles.title}>{title}</Label>
    <Chart height={size(150)} option={dayLine(days)} width={size(305)} />
  </View>
);

const styles = StyleSheet.create({
  all: { flex: 1 },
  name: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
  chart: { gap: size(10) },
  title: { fontSize: font(14), color: colors.text },
});
