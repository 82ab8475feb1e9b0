import { useEffect } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Avatar } from '../../../components/Avatar';
import { DefContents } from '../../../components/defaultPages';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { StackHeader } from '../../../components/shell/StackHeader';
import { colors, font, size } from '../../../components/theme';
import { UniversalBar } from '../../../components/UniversalBar';
import { rnSensorsAnalytics } from '../../../core/analytics';
import { filterDay } from '../../../core/dates';
import { useBackButton } from '../../../core/navigation';
import { routerNavigate } from '../../../core/pages';
import { picture } from '../../../core/settings';
import { getState, useSelector } from '../../../core/store';
import type { Count } from '../../../services/records';
import { endPeriod, heldSummary, type PeriodSummary } from './period';
import { ReportSection } from './ReportParts';

/** What a period of chapter practice came to. Leaving it ends the period. */
export function ChapterPeriodicReport() {
  const summary = useSelector(heldSummary);
  useBackButton(endPeriod);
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
      <View style={styles.top}>
        <Image
          resizeMode="stretch"
          source={{ uri: picture('/rn/app/tiku/chapterPeriodicReport/bg01.png') }}
          style={StyleSheet.absoluteFill}
        />
        <Avatar address={user_info?.avater} />
        <View style={styles.who}>
          <Label numberOfLines={1} style={styles.name}>
            {user_info?.nick_name || 'Tarvel'}
          </Label>
          {!!user_info?.time && (
            <Label style={styles.time}>
              {user_info.time}
              {'\u00A0'.repeat(4)}
              {filterDay(user_info.time)}
            </Label>
          )}
        </View>
      </View>
      <View style={styles.motto}>
        <Image source={{ uri: picture('/rn/app/tiku/chapterPeriodicReport/icon01.png') }} style={styles.mottoIcon} />
        <Label style={styles.mottoText}>查漏补缺，夯实基础，避免出现知识点遗漏！</Label>
      </View>
      <View style={styles.card}>
        <Label style={styles.advice}>遵循艾宾浩斯遗忘曲线所揭示的记忆规律，对所学 知识及时进行复习！</Label>
        <ReportSection icon="xuexishuju" title="本次学习数据">
          <View style={styles.tiles}>
            <Tile name="学习时长" value={Math.ceil(Number(learn_data?.learn_time_second) / 60) || 0} />
            <Tile name="涉及知识点" value={learn_data?.new_knowledge_count} />
            <Tile name="答题总量" value={learn_data?.new_total_count} />
            <Tile name="正确率" value={`${learn_data?.new_right_rate ?? 0}%`} />
          </View>
        </ReportSection>
        <ReportSection icon="cuotitongji" title="本次错题统计">
          <View style={styles.columns}>
            <Mistakes count={error_data?.total} name="全部错题" />
            <Mistakes count={error_data?.twice} name="错两次" />
            <Mistakes count={error_data?.above_twice} name="错两次以上" />
          </View>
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

const Tile = ({ name, value = 0 }: { name: string; value?: Count }) => (
  <View style={styles.tile}>
    <Label style={styles.value}>{value}</Label>
    <Label style={styles.label}>{name}</Label>
  </View>
);

const Mistakes = ({ name, count = 0 }: { name: string; count?: Count }) => (
  <View style={styles.column}>
    <Label style={styles.value}>{count}道</Label>
    <Label style={styles.label}>{name}</Label>
  </View>
);

const styles = StyleSheet.create({
  all: { flex: 1 },
  page: { paddingBottom: size(24) },
  top: { height: size(120), paddingHorizontal: size(20), flexDirection: 'row', alignItems: 'center', gap: size(12) },
  who: { flex: 1, gap: size(6) },
  name: { fontSize: font(16), fontWeight: 'bold', color: '#FFFFFF' },
  time: { fontSize: font(12), color: '#FFFFFF' },
  motto: { flexDirection: 'row', alignItems: 'center', gap: size(6), marginHorizontal: size(20), marginTop: size(16) },
  mottoIcon: { width: size(14), height: size(14) },
  mottoText: { flex: 1, fontSize: font(13), color: colors.textSoft },
  card: { margin: size(15), padding: size(20), gap: size(20), borderRadius: 8, backgroundColor: colors.card },
  advice: { fontSize: font(13), lineHeight: size(20), color: colors.textSoft },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: size(10) },
  tile: {
    width: '48%',
    paddingVertical: size(14),
    gap: size(6),
    borderRadius: 8,
    backgroundColor: colors.page,
    alignItems: 'center',
  },
  value: { fontSize: font(18), fontWeight: 'bold', color: colors.text },
  label: { fontSize: font(12), color: colors.textFaint },
  columns: { flexDirection: 'row' },
  column: { flex: 1, gap: size(6), alignItems: 'center' },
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
