import { type ReactNode, useEffect } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Avatar } from '../../../components/Avatar';
import { DefContents, Loading } from '../../../components/defaultPages';
import { Label } from '../../../components/Label';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { Chart } from '../../../components/question/charts/Chart';
import { ReportSection } from '../../../components/report/ReportSection';
import { colors, font, size } from '../../../components/theme';
import { rnSensorsAnalytics } from '../../../core/analytics';
import { filterDay, splitLearnTime } from '../../../core/dates';
import { tellFailure } from '../../../core/messages';
import { picture } from '../../../core/settings';
import { getState, useSelector } from '../../../core/store';
import { chapterReportGetReport, type PracticeReport } from '../../../services/practice';
import { AccuracyChart } from './AccuracyChart';
import { knowledgeRing } from './reportCharts';

/** How chapter practice in the subject has gone so far. */
export function ChapterExerciseReport() {
  const subject = useSelector((state) => state.app.currentMajor.subjectId);
  const user = useSelector((state) => state.app.user.id);
  const report = useLoaded(() => chapterReportGetReport({ subjectId: subject, userId: user }), [subject, user], {
    onReturn: 'behindAnswers',
    onFailure: tellFailure('数据请求失败--msg--', '数据请求失败--err--'),
  });
  useEffect(() => {
    rnSensorsAnalytics('ViewChapterReport', { subject_name: getState().app.currentMajor.subjectName });
  }, []);
  return (
    <View style={styles.all}>
      <WhenLoaded empty={<DefContents msg="暂无数据" />} loaded={report} loading={<Loading msg="正在加载，请稍后！" />}>
        {(data) => <Report report={data} />}
      </WhenLoaded>
    </View>
  );
}

const cardWidth = size(345);
const chartWidth = 0.9 * cardWidth;
/** The ring keeps its size on small phones. */
const ringHeight = 184;

const Report = ({ report }: { report: PracticeReport }) => {
  const { user_info, total_time_second, knowledge_data, test_data } = report;
  const { h, m, s } = splitLearnTime(total_time_second);
  return (
    <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
      <Head {...user_info} />
      <Label style={styles.motto}>查漏补缺，夯实基础，避免出现知识点遗漏！</Label>
      <View style={styles.card}>
        <ReportSection icon="xuexishichang" title="累计学习时长">
          <Label style={styles.text}>
            您已累计学习总时长<Figure>{`${h}小时${m}分钟${s}秒`}</Figure>
            ，一份耕耘就有一份收获 ，成功在不远处向您招手！
          </Label>
        </ReportSection>
      </View>
      {knowledge_data && (
        <View style={styles.card}>
          <ReportSection icon="zhishidian" title="知识点学习">
            <Label style={styles.text}>
              您已学习<Figure>{knowledge_data.does_count}</Figure>个知识点， 其中
              <Figure>{knowledge_data.not_master_count}</Figure>个未完全掌握！ 还剩下
              <Figure>{knowledge_data.not_does_count}</Figure>个知识点尚未学习， 可针对知识点进行刷题！
            </Label>
            <View style={styles.chart}>
              <Chart
                height={Math.max(size(200), ringHeight)}
                option={knowledgeRing(knowledge_data)}
                width={chartWidth}
              />
            </View>
          </ReportSection>
        </View>
      )}
      {test_data && (
        <View style={styles.card}>
          <ReportSection icon="zhangjieceshi" title="章节测试">
            <Label style={styles.text}>
              您累计完成章节测试<Figure>{test_data.total}</Figure>次， 其中正确率在60%以上的共有
              <Figure>{test_data.above_60}</Figure>次， 把日常的每一次测试都当作考试对待！
            </Label>
            <View style={styles.chart}>
              <AccuracyChart detail={test_data.detail} width={chartWidth} />
            </View>
          </ReportSection>
        </View>
      )}
    </ScrollView>
  );
};

const Figure = ({ children }: { children?: ReactNode }) => <Label style={styles.figure}>{children ?? 0}</Label>;

const Head = ({ time, avater, nick_name }: NonNullable<PracticeReport['user_info']>) => (
  <View style={styles.top}>
    <Image
      resizeMode="stretch"
      source={{ uri: picture('/rn/app/tiku/chapterPeriodicReport/bg02.png') }}
      style={StyleSheet.absoluteFill}
    />
    {!!time && (
      <View style={styles.pill}>
        <Label style={styles.date}>{time}</Label>
        <Label style={styles.date}>{filterDay(time)}</Label>
      </View>
    )}
    <View style={styles.who}>
      <View style={styles.avatar}>
        <Avatar address={avater} />
      </View>
      <Label numberOfLines={1} style={styles.name}>
        {nick_name || 'Tarvel'}
      </Label>
    </View>
  </View>
);

const avatarRing = size(56);

const styles = StyleSheet.create({
  all: { flex: 1 },
  page: { paddingBottom: size(24), gap: size(15), alignItems: 'center' },
  top: { width: '100%', height: size(230), padding: size(20), alignItems: 'flex-start' },
  pill: {
    height: size(26),
    paddingHorizontal: size(14),
    borderRadius: size(13),
    backgroundColor: colors.brand,
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(10),
  },
  date: { fontSize: font(12), color: '#FFFFFF' },
  who: {
    position: 'absolute',
    left: size(15),
    bottom: 0,
    width: cardWidth,
    height: size(70),
    borderRadius: 8,
    backgroundColor: colors.card,
    alignItems: 'center',
  },
  avatar: {
    width: avatarRing,
    height: avatarRing,
    marginTop: -avatarRing / 2,
    borderRadius: avatarRing / 2,
    backgroundColor: colors.card,
    alignItems: 'center',
    justifyContent: 'center',
  },
  name: { marginTop: size(8), fontSize: font(16), fontWeight: 'bold', color: colors.text },
  motto: { fontSize: font(13), color: colors.textSoft },
  card: { width: cardWidth, padding: size(15), borderRadius: 8, backgroundColor: colors.card },
  text: { fontSize: font(14), lineHeight: size(24), color: colors.textSoft },
  figure: { color: colors.underWay },
  chart: { alignSelf: 'center' },
});
