import { StyleSheet, View } from 'react-native';
import { picture } from '../../../core/settings';
import type { Count, TestlibPermission } from '../../../services/records';
import { PressArea } from '../../PressArea';
import { RemotePicture } from '../../RemotePicture';
import { size } from '../../theme';
import { type FeatureRights, findRight } from './featureRights';

interface TaskIconProps {
  /** How many of today's tasks are open. */
  taskVolume: Count;
  rights: FeatureRights;
  questionBankTaskClick: (task: TestlibPermission, sprintTask: TestlibPermission | undefined) => void;
  /** How high above the page's foot it floats, where something else lies there. */
  bottom?: number;
}

/** The floating way to the study tasks, where the subject has them. */
export function QuestionBankTaskIconView({ taskVolume, rights, questionBankTaskClick, bottom }: TaskIconProps) {
  const task = findRight(rights, 'task');
  if (!task) return null;
  const isOpen = Number(taskVolume) > 0;
  return (
    <PressArea
      accessibilityLabel={isOpen ? `学习任务，${taskVolume}个未完成` : '学习任务'}
      onPress={() => questionBankTaskClick(task, findRight(rights, 'sprintTask'))}
      style={[styles.button, bottom !== undefined && { bottom }]}
    >
      <RemotePicture source={{ uri: picture('/rn/app/tiku/questionBankTask.png') }} style={styles.picture} />
      {isOpen && <View style={styles.dot} testID="open-tasks" />}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  button: { position: 'absolute', right: size(10), bottom: '10%' },
  picture: { width: size(48), height: size(48) },
  dot: {
    position: 'absolute',
    right: size(8),
    bottom: size(8),
    width: size(6),
    height: size(6),
    borderRadius: size(3),
    backgroundColor: '#FF382E',
  },
});
