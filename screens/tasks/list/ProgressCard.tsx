import { Image, StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { colors, font, size } from '../../../components/theme';
import { navigate } from '../../../core/navigation';
import { picture } from '../../../core/settings';
import { dispatch } from '../../../core/store';
import type { Count } from '../../../services/records';
import type { SelfTaskInfo } from '../../../services/tasks';
import { Days } from '../ClockInCount';
import { HeadLink } from './HeadLink';

const openReport = () => dispatch(navigate('TaskReportView'));

/** How far the student is with the task that he has built. */
export const ProgressCard = ({ summary: { task_name, clock_in_data, task_schedule } }: { summary: SelfTaskInfo }) => (
  <View>
    <View style={styles.band}>
      <Days before="连续打卡" count={clock_in_data?.max_continuity_count} />
      <Days before="累计打卡" count={clock_in_data?.clock_in_count} />
    </View>
    <View style={styles.card}>
      <View style={styles.head}>
        <Label accessibilityRole="header" numberOfLines={1} style={styles.title}>
          {task_name || '自建任务'}
        </Label>
        <HeadLink icon="san-jinru" isIconLast onPress={openReport} text="学习报告" />
      </View>
      <View style={styles.figures}>
        <Image source={{ uri: picture('/rn/app/taskList/progress.png') }} style={StyleSheet.absoluteFill} />
        <Figure name="今日学习" unit="%" value={task_schedule?.rate} />
        <Figure name="学习进度" unit="题" value={task_schedule?.done} />
        <Figure name="答题量" unit="题" value={task_schedule?.total} />
      </View>
    </View>
  </View>
);

const Figure = ({ name, unit, value = 0 }: { name: string; unit: string; value?: Count }) => (
  <View accessible style={styles.figure}>
    <Label style={styles.value}>
      {value} <Label style={styles.unit}>{unit}</Label>
    </Label>
    <Label style={styles.unit}>{name}</Label>
  </View>
);

const styles = StyleSheet.create({
  band: { height: size(40), flexDirection: 'row', alignItems: 'center', gap: size(24) },
  card: { padding: size(12), paddingTop: 0, borderRadius: size(8), backgroundColor: colors.card },
  head: {
    height: size(44),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: size(12),
  },
  title: { flex: 1, fontSize: font(15), fontWeight: 'bold', color: colors.text },
  figures: {
    height: size(84),
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: size(8),
    backgroundColor: colors.brand,
  },
  figure: { flex: 1, alignItems: 'center', gap: size(6) },
  value: { fontSize: font(22), fontWeight: 'bold', color: '#FFFFFF' },
  unit: { fontSize: font(12), fontWeight: 'normal', color: '#FFFFFF' },
});
