import { StyleSheet } from 'react-native';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { StackHeader } from '../../../components/shell/StackHeader';
import { colors, font } from '../../../components/theme';
import { navigate } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import type { SelfTaskInfo } from '../../../services/tasks';
import { hasTask } from './taskForm';

interface SelfBuiltHeaderProps {
  title: string;
  summary?: SelfTaskInfo;
  onBuild: () => void;
}

const openDetails = () => dispatch(navigate('TaskDetailsView'));

/** The header of the pages from which a student builds a task for himself, or looks at the one he has. */
export function SelfBuiltHeader({ title, summary, onBuild }: SelfBuiltHeaderProps) {
  const isBuilt = hasTask(summary);
  return (
    <StackHeader
      right={
        <PressArea onPress={isBuilt ? openDetails : onBuild} style={styles.action}>
          <Label style={styles.text}>{isBuilt ? '任务详情' : '新建任务'}</Label>
        </PressArea>
      }
      rightWidth={actionWidth}
      title={title}
    />
  );
}

const actionWidth = 72;

const styles = StyleSheet.create({
  action: { width: actionWidth, height: 40, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: font(14), color: colors.brand },
});
