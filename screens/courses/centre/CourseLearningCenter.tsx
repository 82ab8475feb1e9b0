import { StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { RemotePicture } from '../../../components/RemotePicture';
import { colors, font, size } from '../../../components/theme';
import { picture } from '../../../core/settings';
import type { Count } from '../../../services/records';

const iconOf = (name: string) => picture(`/rn/app/course/functions/${name}.png`);

const functions = [
  { id: 0, name: '直播预告', iconUri: iconOf('live') },
  { id: 1, name: '每日任务', iconUri: iconOf('tasks') },
  { id: 2, name: '我的答疑', iconUri: iconOf('answers') },
  { id: 3, name: '学习报告', iconUri: iconOf('report') },
  { id: 4, name: '我的错题', iconUri: iconOf('mistakes') },
] as const;

export type CourseFunction = (typeof functions)[number];

interface FunctionsProps {
  /** How many study tasks are open. */
  notDoneTaskCount: Count;
  functionJump: (entry: CourseFunction) => void;
}

/** The five functions of the learning centre. */
export const CourseLearningCenter = ({ notDoneTaskCount, functionJump }: FunctionsProps) => (
  <View style={styles.row}>
    {functions.map((entry) => {
      const isMarked = entry.id === 1 && Number(notDoneTaskCount) > 0;
      return (
        <PressArea
          accessibilityLabel={isMarked ? `${entry.name}，${notDoneTaskCount}个未完成` : entry.name}
          key={entry.id}
          onPress={() => functionJump(entry)}
          style={styles.entry}
        >
          <RemotePicture source={{ uri: entry.iconUri }} style={styles.icon} />
          <Label style={styles.name}>{entry.name}</Label>
          {isMarked && <View style={styles.dot} testID="open-tasks" />}
        </PressArea>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  entry: { width: size(56), alignItems: 'center', gap: size(6) },
  icon: { width: size(44), height: size(44), borderRadius: size(14), backgroundColor: colors.brandSoft },
  name: { fontSize: font(12), color: colors.text },
  dot: {
    position: 'absolute',
    top: 0,
    right: size(4),
    width: size(10),
    height: size(10),
    borderRadius: size(5),
    backgroundColor: colors.alert,
  },
});
