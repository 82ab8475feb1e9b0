import { StyleSheet, View } from 'react-native';
import { GradientButton } from '../../../components/buttons';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { PressArea, reach } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { filterDataisNull } from '../../../core/checks';
import type { StudyTask } from '../../../services/tasks';
import { isLocked, isSelfBuilt, isSummary } from './taskKinds';

interface TaskRowProps {
  task: StudyTask;
  isLast: boolean;
  onOpen: () => void;
}

export function TaskRow({ task, isLast, onOpen }: TaskRowProps) {
  const { type, task_name, update_status, done_count, total_count } = task;
  const isSystem = Number(type) === 1;
  return (
    <View style={[styles.row, !isLast && styles.divided]}>
      <View style={styles.about}>
        <View style={styles.head}>
          <Label style={[styles.tag, !isSystem && styles.ownTag]}>{isSystem ? '系统' : '自建'}</Label>
          <Label numberOfLines={1} style={styles.name}>
            {task_name}
          </Label>
          {Number(update_status) === 2 && <Label style={styles.news}>有更新</Label>}
        </View>
        {filterDataisNull(total_count) && (
          <Label style={styles.count}>
            {done_count ?? 0}/{total_count}
          </Label>
        )}
      </View>
      <Action onPress={onOpen} task={task} />
    </View>
  );
}

function Action({ task, onPress }: { task: StudyTask; onPress: () => void }) {
  if (isLocked(task))
    return (
      <PressArea
        accessibilityLabel="未解锁"
        hitSlop={reach(size(28))}
        onPress={onPress}
        style={[styles.action, styles.plain, styles.locked]}
      >
        <IconFont color={colors.textFaintest} name="suoding" size={14} />
      </PressArea>
    );
  if (Number(task.finish_status) !== 1)
    return (
      <PressArea hitSlop={reach(size(28))} onPress={onPress} style={[styles.action, styles.plain, styles.done]}>
        <Label style={styles.doneText}>已完成</Label>
      </PressArea>
    );
  return (
    <GradientButton
      btnColors={isSelfBuilt(task) ? colors.gradientUnderWay : undefined}
      btnText={isSummary(task) ? '去查看' : '去完成'}
      customBtnStyle={styles.action}
      customTextStyle={styles.actionText}
      onClickBtn={onPress}
    />
  );
}

const styles = StyleSheet.create({
  row: { minHeight: size(64), paddingVertical: size(12), flexDirection: 'row', alignItems: 'center', gap: size(12) },
  divided: { borderBottomWidth: 1, borderBottomColor: colors.line },
  about: { flex: 1, gap: size(6) },
  head: { flexDirection: 'row', alignItems: 'center', gap: size(6) },
  tag: {
    flexShrink: 0,
    paddingHorizontal: size(5),
    borderRadius: size(3),
    overflow: 'hidden',
    fontSize: font(11),
    lineHeight: size(18),
    color: colors.brand,
    backgroundColor: colors.brandSoft,
  },
  ownTag: { color: colors.underWay, backgroundColor: '#FFF1E5' },
  name: { flexShrink: 1, fontSize: font(15), color: colors.text },
  news: { flexShrink: 0, fontSize: font(11), color: colors.wrong },
  count: { fontSize: font(12), color: colors.textFaint },
  action: { width: size(72), height: size(28) },
  plain: { borderRadius: size(14), alignItems: 'center', justifyContent: 'center' },
  actionText: { fontSize: font(13) },
  done: { backgroundColor: colors.brandSoft },
  doneText: { fontSize: font(13), color: colors.brand },
  locked: { backgroundColor: colors.line },
});
