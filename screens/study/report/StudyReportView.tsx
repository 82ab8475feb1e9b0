import { useMemo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Avatar } from '../../../components/Avatar';
import { Loading } from '../../../components/defaultPages';
import { Label } from '../../../components/Label';
import { FailedPage } from '../../../components/loading/FailedPage';
import { useLoaded } from '../../../components/loading/useLoaded';
import { Chart } from '../../../components/question/charts/Chart';
import { studyRadar } from '../../../components/question/charts/options';
import { StackHeader } from '../../../components/shell/StackHeader';
import { colors, font, size } from '../../../components/theme';
import { useNow } from '../../../components/useNow';
import { useToday } from '../../../components/useToday';
import { currencyDate, filterDay } from '../../../core/dates';
import { tellLost } from '../../../core/messages';
import { useSelector } from '../../../core/store';
import { currentStudent } from '../../../models/app/currentStudent';
import {
  getCourseIndexCapabilityForStudyReport,
  getCourseIndexStat,
  type SeasonFigures,
} from '../../../services/studyReport';
import { Block } from './Block';
import { seasonRespects } from './figures';
import { Overview } from './Overview';
import { QuickTest } from './QuickTest';
import { Suggestions } from './Suggestions';
import { Week } from './Week';

function asked() {
  const { subjectId, userId } = currentStudent();
  return { subId: subjectId, userId };
}

/** Also of a student for whom the school has nothing yet. */
async function askForCapability() {
  const reply = await getCourseIndexCapabilityForStudyReport(asked());
  return reply && { ...reply, data: reply.data ?? { suggestion: [] } };
}

/** 学习报告: what the student has done in the current subject, and what he could do next. */
export const StudyReportView = () => (
  <View style={styles.screen}>
    <StackHeader background={colors.page} centred title="学习报告" />
    <View style={styles.screen}>
      <Report />
    </View>
  </View>
);

function Report() {
  const subject = useSelector((state) => state.app.currentMajor.subjectId);
  const statistics = useLoaded(() => getCourseIndexStat(asked()), [subject, useToday()], {
    onReturn: 'behindAnswers',
    onFailure: tellLost('数据获取失败11--'),
  });
  const capability = useLoaded(askForCapability, [subject], {
    onReturn: 'behindAnswers',
    // Without the school both are lost, which is said once.
    onFailure: statistics.state === 'failed' ? undefined : tellLost('数据获取失败22--'),
  });
  const halves = [statistics, capability];
  const isWaiting = halves.every(({ state, data }) => state === 'loading' && !data);
  const missing = halves.filter(({ state, data }) => state === 'failed' && !data);
  // Where the school has nothing for one half, the other stands alone.
  const isLost = missing.length === halves.length || missing.some(({ isRefused }) => !isRefused);
  function loadBoth() {
    for (const { reload } of halves) reload();
  }
  const { data: figures } = statistics;
  const { personal, suggestion = [] } = capability.data ?? {};
  if (isWaiting) return <Loading msg="正在加载，请稍后！" />;
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Student />
      {figures && <Overview {...figures} />}
      {figures && figures.details_data.length > 0 && <Week days={figures.details_data} />}
      {personal && <Season figures={personal} />}
      {suggestion.length > 0 && <Suggestions suggestions={suggestion} />}
      {capability.data && <QuickTest />}
      {isLost && <FailedPage onRetry={loadBoth} />}
    </ScrollView>
  );
}

function Student() {
  const user = useSelector((state) => state.app.user);
  const now = useNow();
  return (
    <View style={styles.student}>
      <Avatar address={user.image_icon} />
      <View style={styles.texts}>
        <Label numberOfLines={1} style={styles.name}>
          {user.user_nicename || '用户昵称'}
        </Label>
        <Label style={styles.date}>
          {currencyDate(now, 9)} {filterDay(now)}
        </Label>
      </View>
    </View>
  );
}

function Season({ figures }: { figures: SeasonFigures }) {
  const option = useMemo(() => studyRadar(seasonRespects(figures)), [figures]);
  return (
    <Block title="本考季学习效果">
      <Chart height={size(200)} option={option} width={size(303)} />
    </Block>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { padding: size(15), gap: size(15) },
  student: { flexDirection: 'row', alignItems: 'center', gap: size(12) },
  texts: { flex: 1, gap: size(6) },
  name: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
  date: { fontSize: font(12), color: colors.textFaint },
});
