import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { Spinner } from '../../../components/loading/Spinner';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { PressArea } from '../../../components/PressArea';
import { TikuPowerModal } from '../../../components/question/home/TikuPowerModal';
import { upgrade } from '../../../components/question/home/UpgradeGalleryModal';
import { colors, font, size } from '../../../components/theme';
import { useToday } from '../../../components/useToday';
import { navigate } from '../../../core/navigation';
import { picture } from '../../../core/settings';
import { dispatch, getState, useSelector } from '../../../core/store';
import { sameId } from '../../../models/ids';
import { getSelfTaskInfo, getUserTaskRank, getUserTaskTaskList } from '../../../services/tasks';
import { RankingList } from '../ranking/RankingList';
import { useDeletions } from '../selfBuilt/deletions';
import { NewTaskSheet } from '../selfBuilt/NewTaskSheet';
import { SelfBuiltHeader } from '../selfBuilt/SelfBuiltHeader';
import { reportNewTask } from '../selfBuilt/taskForm';
import { useSprintRight } from '../selfBuilt/useSprintRight';
import { HeadLink } from './HeadLink';
import { ProgressCard } from './ProgressCard';
import { RulesDialog } from './RulesDialog';
import { TaskCard } from './TaskCard';
import { useStudyTime } from './useStudyTime';

const openCalendar = () => dispatch(navigate('TaskCalendarView'));

/** 任务: what there is to do today. */
export function TaskListView() {
  const userId = useSelector((state) => state.app.user.id);
  const subId = useSelector((state) => state.app.currentMajor.subjectId);
  const student = { subId, userId };
  const today = useToday();
  const keys = [subId, today, useDeletions()];
  const summary = useLoaded(() => getSelfTaskInfo(student), keys, { onReturn: 'behindAnswers' });
  const day = useLoaded(() => getUserTaskTaskList({ ...student, taskDate: today }), keys, {
    onReturn: 'behindAnswers',
  });
  const ranking = useLoaded(() => getUserTaskRank(student), [subId], { onReturn: 'behindAnswers' });
  const [isBuilding, setBuilding] = useState(false);
  const [isUpgrading, setUpgrading] = useState(false);
  const [hasRules, setHasRules] = useState(false);
  const sprintRight = useSprintRight();
  useStudyTime();

  return (
    <View style={styles.page}>
      <SelfBuiltHeader onBuild={() => setBuilding(true)} summary={summary.data} title="任务" />
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        {summary.data && Number(summary.data.create_self_status) !== 1 && <ProgressCard summary={summary.data} />}
        <View style={styles.head}>
          <Label accessibilityRole="header" style={styles.title}>
            今日任务列表
          </Label>
          <HeadLink icon="renwurili" onPress={openCalendar} text="任务日历" />
        </View>
        <WhenLoaded loaded={day} loading={<Spinner />}>
          {(tasks) => <TaskCard asOf={day.asOf} day={tasks} isToday />}
        </WhenLoaded>
        <RankingList ranking={ranking.data} style={styles.ranking} />
      </ScrollView>
      <PressArea accessibilityLabel="规则" onPress={() => setHasRules(true)} style={styles.rules}>
        <Image source={{ uri: picture('/rn/app/taskList/rules.png') }} style={styles.rulesPicture} />
      </PressArea>
      <RulesDialog onClose={() => setHasRules(false)} visible={hasRules} />
      <NewTaskSheet
        onAnswer={reportNewTask}
        onClose={() => setBuilding(false)}
        onCreated={() => {
          summary.reload();
          day.reload();
        }}
        onUpgrade={() => (sameId(getState().app.currentMajor.majorId, 2) ? setUpgrading(true) : upgrade())}
        summary={summary.data}
        visible={isBuilding}
      />
      {isUpgrading && (
        <TikuPowerModal
          closeTikuPowerModal={(reason) => {
            setUpgrading(false);
            setBuilding(reason === 0);
          }}
          popType={sprintRight?.pop_type}
          tikuPowerName="TaskListView"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingHorizontal: size(16), paddingBottom: size(24) },
  head: { height: size(50), flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
  ranking: { marginTop: size(12), padding: size(12), borderRadius: size(8), backgroundColor: colors.card },
  rules: { position: 'absolute', top: '50%', right: 0 },
  // Beside the tasks and their buttons.
  rulesPicture: { width: size(24), height: size(56) },
});
