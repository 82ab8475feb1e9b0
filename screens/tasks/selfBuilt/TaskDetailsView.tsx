import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DefContents } from '../../../components/defaultPages';
import { MyModal } from '../../../components/dialogs/MyModal';
import { Label } from '../../../components/Label';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { useSubmission } from '../../../components/useSubmission';
import { useWaitingSign } from '../../../components/useWaitingSign';
import { back } from '../../../core/navigation';
import { picture } from '../../../core/settings';
import { dispatch } from '../../../core/store';
import { currentStudent } from '../../../models/app/currentStudent';
import { getUserTaskDesc, type TaskPlan, type TaskStage, userTaskDeleteSelfTask } from '../../../services/tasks';
import { noteDeletion } from './deletions';

/** The plan of the task that the student has built, and the way to delete it. */
export function TaskDetailsView() {
  const plan = useLoaded(() => {
    const { subjectId: subId, userId } = currentStudent();
    return getUserTaskDesc({ subId, userId });
  });
  const { bottom } = useSafeAreaInsets();
  const [isAsking, setAsking] = useState(false);
  const { isSending, submit } = useSubmission();
  useWaitingSign(isSending);
  const close = () => setAsking(false);
  const remove = (record_id: TaskPlan['record_id']) =>
    submit(() => userTaskDeleteSelfTask({ record_id }), {
      isDone: (reply) => Number(reply?.ret) === 200 && !!reply?.data,
      onDone() {
        close();
        noteDeletion();
      },
      leadOn: () => dispatch(back()),
      // The question stays open, unless the task has gone and only its reply was lost.
      onFailure(_, error) {
        if (error === undefined) return;
        plan.reload();
        noteDeletion();
      },
    });

  return (
    <View style={styles.page}>
      <WhenLoaded empty={<DefContents msg="暂无数据" />} loaded={plan}>
        {(task) => (
          <>
            <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
              <Head task={task} />
              {task.desc.map((stage) => (
                <Stage hasBrackets={!!task.question_count} key={stage.id} stage={stage} />
              ))}
            </ScrollView>
            <PressArea onPress={() => setAsking(true)} style={[styles.delete, { paddingBottom: bottom }]}>
              <Label style={styles.deleteText}>删除任务</Label>
            </PressArea>
            <MyModal
              animationType="fade"
              button={[
                { id: 'cancel', name: '取消', onPress: close },
                { id: 'confirm', name: '确定', onPress: () => void remove(task.record_id) },
              ]}
              hasModalTitle
              modalMsg={[{ id: '1', content: '删除任务后，每日任务列表不再显示该任务，但您的做题数据会被保留' }]}
              modalTitle={{ title: '提醒' }}
              modalVisible={isAsking}
              onRequestClose={close}
            />
          </>
        )}
      </WhenLoaded>
    </View>
  );
}

const Head = ({ task }: { task: TaskPlan }) => (
  <View style={styles.head}>
    <Image source={{ uri: picture('/rn/app/taskList/details.png') }} style={StyleSheet.absoluteFill} />
    <Label numberOfLines={1} style={styles.name}>
      {task.task_name}
    </Label>
    <Label style={styles.white}>科目：{task.subject_name}</Label>
    {Number(task.task_type) === 1 ? (
      <View style={styles.chips}>
        <Label style={styles.chip}>{task.task_days}天</Label>
        {!!task.question_count && <Label style={styles.chip}>{task.question_count}题</Label>}
      </View>
    ) : (
      <Label style={styles.white}>{task.cycle}</Label>
    )}
  </View>
);

const Stage = ({ stage, hasBrackets }: { stage: TaskStage; hasBrackets: boolean }) => (
  <View style={styles.stage}>
    <View style={styles.stageHead}>
      <View style={styles.mark} />
      <Label style={styles.stageName}>{stage.stageName}</Label>
      <Label style={styles.soft}>{hasBrackets ? `(${stage.subheading ?? ''})` : stage.subheading}</Label>
    </View>
    {stage.desc.map(({ id, text }) => (
      <Label key={id} style={styles.soft}>
        {text}
      </Label>
    ))}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingBottom: size(24) },
  head: {
    height: size(150),
    paddingLeft: size(20),
    paddingRight: size(120),
    justifyContent: 'center',
    gap: size(10),
    backgroundColor: colors.brand,
  },
  name: { fontSize: font(20), fontWeight: 'bold', color: '#FFFFFF' },
  white: { fontSize: font(14), color: '#FFFFFF' },
  chips: { flexDirection: 'row', gap: size(8) },
  chip: {
    paddingHorizontal: size(10),
    borderRadius: size(11),
    overflow: 'hidden',
    fontSize: font(12),
    lineHeight: size(22),
    color: '#FFFFFF',
    backgroundColor: '#00A87E',
  },
  stage: {
    marginTop: size(12),
    marginHorizontal: size(16),
    padding: size(16),
    gap: size(8),
    borderRadius: size(8),
    backgroundColor: colors.card,
  },
  stageHead: { flexDirection: 'row', alignItems: 'center', gap: size(6) },
  mark: { width: size(4), height: size(16), borderRadius: size(2), backgroundColor: colors.brand },
  stageName: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
  soft: { flexShrink: 1, fontSize: font(13), lineHeight: size(20), color: colors.textFaint },
  delete: { backgroundColor: colors.card, alignItems: 'center' },
  deleteText: { lineHeight: size(50), fontSize: font(16), color: colors.wrong },
});
