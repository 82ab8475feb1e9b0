import { Image, StyleSheet, View } from 'react-native';
import { DefContents, Loading } from '../../../components/defaultPages';
import { Label } from '../../../components/Label';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { ReportSection } from '../../../components/report/ReportSection';
import { Learned, Mistakes } from '../../../components/report/StudyFigures';
import { colors, font, size } from '../../../components/theme';
import { useParams } from '../../../core/navigation';
import { picture } from '../../../core/settings';
import { useSelector } from '../../../core/store';
import { getUserTaskKnowledgeReport } from '../../../services/tasks';
import { TaskReportPage } from './TaskReportPage';

const pictures = '/rn/app/tiku/chapterPeriodicReport';

/** What the student learned on a task's day, and which knowledge points are weak. */
export function TasksKnowledgeReportView() {
  const { taskId } = useParams<'TasksKnowledgeReportView'>();
  const userId = useSelector((state) => state.app.user.id);
  const summary = useLoaded(() => getUserTaskKnowledgeReport({ taskId, userId }), [taskId, userId], {
    onReturn: 'behindAnswers',
  });
  return (
    <View style={styles.all}>
      <WhenLoaded
        empty={<DefContents msg="暂无数据" type="ct" />}
        loaded={summary}
        loading={<Loading msg="正在加载，请稍后！" />}
      >
        {({ learn_data, error_data, knowledge_rate }) => (
          <TaskReportPage
            background={`${pictures}/bg01.png`}
            blanks={2}
            height={170}
            mark={<Image source={{ uri: picture(`${pictures}/icon01.png`) }} style={styles.mark} />}
          >
            <ReportSection icon="xuexishuju" title="今日学习数据">
              <Learned hasUnits learned={learn_data} />
            </ReportSection>
            <ReportSection icon="cuotitongji" title="今日错题统计">
              <Mistakes mistakes={error_data} />
            </ReportSection>
            <ReportSection icon="zhishidian" title="薄弱知识点">
              <View>
                <Row isHead name="知识点名称" rate="正确率" />
                {knowledge_rate.map(({ knowledge_id, knowledge_name, rate }) => (
                  <Row key={knowledge_id} name={knowledge_name} rate={`${rate || 0}%`} />
                ))}
              </View>
            </ReportSection>
          </TaskReportPage>
        )}
      </WhenLoaded>
    </View>
  );
}

const Row = ({ name, rate, isHead }: { name: string; rate: string; isHead?: boolean }) => (
  <View style={[styles.row, isHead && styles.headRow]}>
    <Label style={[styles.name, isHead && styles.headText]}>{name}</Label>
    <Label style={[styles.rate, isHead && styles.headText]}>{rate}</Label>
  </View>
);

const styles = StyleSheet.create({
  all: { flex: 1 },
  mark: { width: size(14), height: size(14) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(12),
    paddingVertical: size(12),
    paddingHorizontal: size(10),
    borderBottomWidth: 1,
    borderColor: colors.line,
  },
  headRow: { borderBottomWidth: 0, borderRadius: 4, backgroundColor: colors.brandSoft },
  headText: { color: colors.brand },
  name: { flex: 1, fontSize: font(14), color: colors.text },
  rate: { fontSize: font(14), color: colors.textSoft },
});
