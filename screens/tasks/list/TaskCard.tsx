import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { pictured } from '../../../components/named';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { picture } from '../../../core/settings';
import type { TaskDay } from '../../../services/tasks';
import { TaskRow } from './TaskRow';
import { openTask } from './taskKinds';

const few = 3;

interface TaskCardProps {
  day: TaskDay;
  /** Of the day's list. */
  asOf: number | undefined;
  /** On the task list: of many tasks the first ones show, a finished day is stamped, and tasks go on where they were left. */
  isToday?: boolean;
}

/** A day's tasks; nothing on a day without any. */
export function TaskCard({ day, asOf, isToday = false }: TaskCardProps) {
  const [showsAll, setShowsAll] = useState(!isToday);
  const { task_list: tasks } = day;
  const [done, total, students] = [day.done_count, day.total_count, day.total_user_count].map((count) => count ?? 0);
  if (tasks.length === 0) return null;
  const isShortened = !showsAll && tasks.length > few;
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Label style={styles.progress}>{`打卡进度  ${done}/${total}`}</Label>
        <Label style={styles.others}>
          当前有<Label style={styles.count}>{students}</Label>人在打卡
        </Label>
      </View>
      {tasks.slice(0, isShortened ? few : undefined).map((task, index) => (
        <TaskRow
          isLast={index === tasks.length - 1}
          key={task.id}
          onOpen={() => openTask(task, isToday, asOf)}
          task={task}
        />
      ))}
      {isShortened && (
        <PressArea onPress={() => setShowsAll(true)} style={styles.more}>
          <Label style={styles.moreText}>查看更多</Label>
          <IconFont color={colors.textFaint} name="san-zhedie" size={12} />
        </PressArea>
      )}
      {isToday && Number(total) > 0 && Number(done) === Number(total) && (
        <Image
          {...pictured('今日任务已完成')}
          source={{ uri: picture('/rn/app/taskList/finished.png') }}
          style={styles.stamp}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: size(12), borderRadius: size(8), backgroundColor: colors.card },
  head: {
    height: size(44),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  progress: { fontSize: font(14), fontWeight: 'bold', color: colors.text },
  others: { fontSize: font(12), color: colors.textFaint },
  count: { color: colors.brand },
  more: { height: size(44), flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: size(4) },
  moreText: { fontSize: font(13), color: colors.textFaint },
  stamp: {
    position: 'absolute',
    top: size(44),
    right: size(96),
    width: size(88),
    height: size(88),
    pointerEvents: 'none',
  },
});
