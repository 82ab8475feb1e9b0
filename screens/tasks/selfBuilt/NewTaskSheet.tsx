import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Image, ScrollView, StyleSheet, TextInput, View } from 'react-native';
import { CloseIcon } from '../../../components/dialogs/CloseIcon';
import { Sheet } from '../../../components/dialogs/Sheet';
import { FormFields } from '../../../components/FormFields';
import { Label } from '../../../components/Label';
import { isHeld } from '../../../components/question/home/featureRights';
import { UpgradeButton } from '../../../components/question/home/UpgradeButton';
import { reloadChapters } from '../../../components/question/reloadChapters';
import { useClearAnswers } from '../../../components/question/useClearAnswers';
import { SendButton } from '../../../components/SendButton';
import { colors, font, size } from '../../../components/theme';
import { type Outcome, useSubmission } from '../../../components/useSubmission';
import { showToast } from '../../../core/messages';
import { navigate } from '../../../core/navigation';
import { picture } from '../../../core/settings';
import { dispatch, useSelector } from '../../../core/store';
import { lacksRights } from '../../../models/app/rights';
import { hideKeyboard } from '../../../platform/keyboard';
import { type SelfTaskInfo, userTaskCreateSelfTask } from '../../../services/tasks';
import { Choice } from './Choice';
import {
  anew,
  clearsChapters,
  dayCounts,
  firstForm,
  fromHere,
  hasTask,
  type NewTask,
  sprint,
  sprintDays,
  steady,
  type TaskForm,
  taskOf,
} from './taskForm';
import { useSprintRight } from './useSprintRight';

interface NewTaskSheetProps {
  visible: boolean;
  summary?: SelfTaskInfo;
  onClose(): void;
  /** Also where no answer says whether it was created. */
  onCreated(): void;
  /** Hears of every answer of the school. */
  onAnswer?(task: NewTask, isCreated: boolean): void;
  /** Leads to what opens the sprint tasks. */
  onUpgrade(): void;
}

/** Where the student builds a task for himself. It keeps what was entered when it is closed, until the task is built. */
export function NewTaskSheet({ visible, summary, onClose, onCreated, onAnswer, onUpgrade }: NewTaskSheetProps) {
  const [form, setForm] = useState(firstForm);
  const { isSending, submit } = useSubmission();
  const clearing = useClearAnswers();
  const isBusy = isSending || clearing.isSending;
  const right = useSprintRight();
  const canSprint = useSelector(({ app }) => lacksRights(app)) || isHeld(right);
  const { name, type } = form;
  // Opened before the summary was there, it would only lead to a refusal.
  const isNeedless = visible && hasTask(summary);
  function leave() {
    clearing.giveUp();
    onClose();
  }
  const close = useEffectEvent(leave);
  useEffect(() => {
    if (isNeedless) close();
  }, [isNeedless]);

  function create() {
    if (isBusy) return;
    if (name === '') return showToast({ msg: '任务名称不能为空!' });
    const task = taskOf(form);
    const ask = () => userTaskCreateSelfTask(task);
    const outcome: Outcome<unknown> = {
      onDone() {
        onClose();
        setForm(firstForm);
        onAnswer?.(task, true);
        onCreated();
        if (clearsChapters(task)) reloadChapters();
      },
      leadOn: () => dispatch(navigate('TaskDetailsView')),
      // The sheet stays open with all that was entered.
      onFailure(_, error) {
        onAnswer?.(task, false);
        if (error !== undefined) onCreated();
      },
    };
    void (clearsChapters(task) ? clearing.clear(ask, outcome) : submit(ask, outcome));
  }

  return (
    <Sheet onBack={leave} style={styles.sheet} visible={visible}>
      <Label accessibilityRole="header" style={styles.title}>
        新建任务
      </Label>
      <CloseIcon name="chahao" onPress={leave} size={18} />
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled" style={styles.scroll}>
        <FormFields isSending={isBusy}>
          <Field name="任务名称：">
            <TextInput
              accessibilityLabel="任务名称"
              allowFontScaling={false}
              maxLength={10}
              multiline
              onChangeText={(text) => setForm({ ...form, name: text })}
              placeholder="为您的任务起个响亮的名字吧"
              placeholderTextColor={colors.textFaint}
              style={styles.input}
              value={name}
            />
          </Field>
          <Choices
            change={(part) => {
              hideKeyboard();
              setForm({ ...form, ...part });
            }}
            form={form}
            questions={Number(summary?.create_self_status) === 1 ? summary?.pre_load_question_count : undefined}
          />
        </FormFields>
        {type === steady || canSprint ? (
          <SendButton isSending={isBusy} onPress={create} style={styles.button} text="提交" />
        ) : (
          <View style={styles.upgrade}>
            <Image source={{ uri: picture('/rn/app/taskList/upgrade.png') }} style={styles.crown} />
            <UpgradeButton
              onPress={() => {
                onClose();
                onUpgrade();
              }}
              style={styles.button}
            />
          </View>
        )}
      </ScrollView>
    </Sheet>
  );
}

interface ChoicesProps {
  form: TaskForm;
  change(part: Partial<TaskForm>): void;
  questions?: SelfTaskInfo['pre_load_question_count'];
}

const Choices = ({ form: { type, start, days }, change, questions }: ChoicesProps) => (
  <>
    <Field name="任务类型：">
      {[steady, sprint].map((one) => (
        <Choice isChosen={one === type} key={one.id} onChoose={() => change({ type: one })} text={one.name}>
          <Label style={styles.note}>{one.description}</Label>
        </Choice>
      ))}
    </Field>
    {type === steady && (
      <Field name="进度选择：">
        <Choice isChosen={start === fromHere} onChoose={() => change({ start: fromHere })} text={fromHere.name} />
        {questions && (
          <Label style={[styles.note, styles.below]}>
            当前题库总量{questions.total_count}道，您已做题{questions.done_count}道，剩余
            <Label style={styles.left}>{questions.left_count}</Label>道
          </Label>
        )}
        <Choice isChosen={start === anew} onChoose={() => change({ start: anew })} text={anew.name} />
        <Label style={[styles.note, styles.below]}>会清空当前章节练习做题数据</Label>
      </Field>
    )}
    <Field name="任务天数：">
      <View style={styles.days}>
        {type === sprint ? (
          <Choice isChosen text={`${sprintDays}天`} />
        ) : (
          dayCounts.map((count) => (
            <Choice
              isChosen={count === days}
              key={count}
              onChoose={() => change({ days: count })}
              style={styles.day}
              text={`${count}天`}
            />
          ))
        )}
      </View>
    </Field>
  </>
);

const Field = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={styles.field}>
    <Label style={styles.name}>{name}</Label>
    {children}
  </View>
);

const styles = StyleSheet.create({
  sheet: { maxHeight: '88%' },
  title: {
    height: 44,
    lineHeight: 44,
    textAlign: 'center',
    fontSize: font(17),
    fontWeight: 'bold',
    color: colors.text,
  },
  scroll: { flexGrow: 0 },
  content: { paddingHorizontal: size(20), paddingBottom: size(20) },
  field: { marginTop: size(10) },
  name: { fontSize: font(14), fontWeight: 'bold', color: colors.text },
  input: {
    height: size(56),
    marginTop: size(8),
    padding: size(10),
    borderRadius: size(6),
    fontSize: font(14),
    color: colors.text,
    backgroundColor: colors.field,
    textAlignVertical: 'top',
  },
  note: { flexShrink: 1, fontSize: font(12), color: colors.textFaint },
  below: { marginLeft: size(24), marginTop: -size(6), marginBottom: size(4) },
  left: { color: colors.brand },
  days: { flexDirection: 'row', flexWrap: 'wrap' },
  day: { width: '33%' },
  upgrade: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: size(10) },
  crown: { width: size(44), height: size(44), marginTop: size(16) },
  button: { height: size(44), marginTop: size(16), alignSelf: 'center' },
});
