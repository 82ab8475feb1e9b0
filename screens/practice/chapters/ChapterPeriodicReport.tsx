import { useEffect } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { DefContents } from '../../../components/defaultPages';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { useOnReturn } from '../../../components/loading/useOnReturn';
import { PressArea } from '../../../components/PressArea';
import { ReportSection } from '../../../components/report/ReportSection';
import { StudentHead } from '../../../components/report/StudentHead';
import { Learned, Mistakes } from '../../../components/report/StudyFigures';
import { StackHeader } from '../../../components/shell/StackHeader';
import { colors, font, size } from '../../../components/theme';
import { UniversalBar } from '../../../components/UniversalBar';
import { rnSensorsAnalytics } from '../../../core/analytics';
import { filterDay } from '../../../core/dates';
import { useBackButton } from '../../../core/navigation';
import { routerNavigate } from '../../../core/pages';
import { picture } from '../../../core/settings';
import { getState, useSelector } from '../../../core/store';
import type { PeriodSummary } from '../../../services/practice';
import { endPeriod, heldSummary, renewSummary } from './period';

/** What a period of chapter practice came to. Leaving it ends the period. */
export function ChapterPeriodicReport() {
  const summary = useSelector(heldSummary);
  useBackButton(endPeriod);
  // The mistakes that it leads to can be answered again there.
  useOnReturn(true, () => void renewSummary());
  useEffect(() => {
    rnSensorsAnalytics('ViewBriefSummary', { subject_name: getState().app.currentMajor.subjectName });
  }, []);
  return (
    <>
      <StackHeader onBack={endPeriod} title="章节练习小节" />
      <UniversalBar>{summary ? <Summary summary={summary} /> : <DefContents msg="暂无数据" type="ct" />}</UniversalBar>
    </>
  );
}

const Summary = ({ summary: { user_info, learn_data, error_data } }: { summary: PeriodSummary }) => (
  <View style={styles.all}>
    <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
      <StudentHead
        avatar={user_info?.avater}
        background="/rn/app/tiku/chapterPeriodicReport/bg01.png"
        date={user_info?.time && `${user_info.time}${'\u00A0'.repeat(4)}${filterDay(user_info.time)}`}
        name={user_info?.nick_name}
        style={styles.top}
      />
      <View style={styles.motto}>
        <Image source={{ uri: picture('/rn/app/tiku/chapterPeriodicReport/icon01.png') }} style={styles.mottoIcon} />
        <Label style={styles.mottoText}>查漏补缺，夯实基础，避免出现知识点遗漏！</Label>
      </View>
      <View style={styles.card}>
        <Label style={styles.advice}>遵循艾宾浩斯遗忘曲线所揭示的记忆规律，对所学 知识及时进行复习！</Label>
        <ReportSection icon="xuexishuju" title="本次学习数据">
          <Learned learned={learn_data} />
        </ReportSection>
        <ReportSection icon="cuotitongji" title="本次错题统计">
          <Mistakes mistakes={error_data} />
        </ReportSection>
        <PressArea onPress={() => routerNavigate('ErrorQuestionType', null, '错题巩固')} style={styles.book}>
          <Label style={styles.bookText}>进入错题本</Label>
          <IconFont color={colors.brand} name="san-jinru" size={16} />
        </PressArea>
        <Label style={styles.hint}>当日错题反复练习更有助于夯实基础哦！</Label>
      </View>
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  all: { flex: 1 },
  page: { paddingBottom: size(24) },
  top: { height: size(120), justifyContent: 'center' },
  motto: { flexDirection: 'row', alignItems: 'center', gap: size(6), marginHorizontal: size(20), marginTop: size(16) },
  mottoIcon: { width: size(14), height: size(14) },
  mottoText: { flex: 1, fontSize: font(13), color: colors.textSoft },
  card: { margin: size(15), padding: size(20), gap: size(20), borderRadius: 8, backgroundColor: colors.card },
  advice: { fontSize: font(13), lineHeight: size(20), color: colors.textSoft },
  book: {
    alignSelf: 'center',
    width: size(200),
    height: Math.max(40, size(40)),
    borderWidth: 1,
    borderColor: colors.brand,
    borderRadius: 99,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(6),
  },
  bookText: { fontSize: font(15), color: colors.brand },
  hint: { fontSize: font(12), color: colors.textFaint, textAlign: 'center' },
});
