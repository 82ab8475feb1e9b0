import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { handleCustomerService } from '../../../components/customerService';
import { Label } from '../../../components/Label';
import { Spinner } from '../../../components/loading/Spinner';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { colors, font, size } from '../../../components/theme';
import { useNewest } from '../../../components/useNewest';
import { useToday } from '../../../components/useToday';
import { showToast } from '../../../core/messages';
import { useFrontCheck } from '../../../core/navigation';
import { routerNavigate } from '../../../core/pages';
import { getState, useSelector } from '../../../core/store';
import { sameId } from '../../../models/ids';
import { os } from '../../../platform/os';
import { getSelfTaskInfo, getUserTaskCalendar, getUserTaskTaskList } from '../../../services/tasks';
import { ClockInCount } from '../ClockInCount';
import { TaskCard } from '../list/TaskCard';
import { MonthCalendar } from '../MonthCalendar';
import { firstChoice, lastDayOf, monthOf } from '../months';
import { useDeletions } from '../selfBuilt/deletions';
import { NewTaskSheet } from '../selfBuilt/NewTaskSheet';
import { SelfBuiltHeader } from '../selfBuilt/SelfBuiltHeader';
import { useChosenDay } from '../useChosenDay';
import { isToCome, legend, marksOf } from './marks';

function upgrade() {
  if (!sameId(getState().app.currentMajor.majorId, 2)) return handleCustomerService('题库页面');
  routerNavigate('newGoodsDetail', { goodsId: os === 'ios' ? '332' : '331' }, '商品详情');
}

/** 任务日历: on which days the student has done his tasks, and the tasks of each day. */
export function TaskCalendarView() {
  const userId = useSelector((state) => state.app.user.id);
  const subId = useSelector((state) => state.app.currentMajor.subjectId);
  const student = { subId, userId };
  const today = useToday();
  const [month, setMonth] = useChosenDay(monthOf(today));
  const [chosen, setChosen] = useChosenDay(today);
  /** The day whose tasks are shown: of one that is still to come they are shown without choosing it. */
  const [listed, setListed] = useChosenDay(today);
  /** The day to be chosen once it is known whether it has come. */
  const [awaited, setAwaited] = useState<string>();
  const [isBuilding, setBuilding] = useState(false);
  const keys = [subId, today, useDeletions()];
  const days = useLoaded(
    () => getUserTaskCalendar({ ...student, startDate: month, endDate: lastDayOf(month) }),
    [...keys, month],
    { onReturn: 'behindAnswers' },
  );
  const day = useLoaded(() => getUserTaskTaskList({ ...student, taskDate: listed }), [...keys, listed], {
    onReturn: 'behindAnswers',
  });
  const summary = useLoaded(() => getSelfTaskInfo(student), keys, { onReturn: 'behindAnswers' });
  const isInFront = useFrontCheck();
  const calendar = days.data?.calendar ?? [];
  // How often he has signed in is the same for every month.
  const newest = useNewest(days.data);

  function choose(wanted: string) {
    if (!isToCome(calendar, wanted)) {
      setChosen(wanted);
      setListed(wanted);
    } else if (isInFront()) showToast({ msg: '时间还没到哦~' });
  }
  const isMonthKnown = !!days.data || days.state !== 'loading';
  const chooseAwaited = useEffectEvent(() => {
    if (awaited) choose(awaited);
    setAwaited(undefined);
  });
  useEffect(() => {
    if (isMonthKnown && awaited) chooseAwaited();
  }, [isMonthKnown, awaited]);

  return (
    <View style={styles.page}>
      <SelfBuiltHeader onBuild={() => setBuilding(true)} summary={summary.data} title="任务日历" />
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <View style={styles.calendar}>
          {(newest || days.isAwaited) && <ClockInCount student={newest && (newest.clock_in_data ?? {})} />}
          <MonthCalendar
            legend={legend}
            loaded={days}
            marks={marksOf(calendar, chosen)}
            month={month}
            onDayPress={(pressed) => {
              setListed(pressed);
              setAwaited(pressed);
            }}
            onMonthPress={(shown) => {
              setMonth(shown);
              setAwaited(firstChoice(shown, today));
            }}
          />
        </View>
        <Label accessibilityRole="header" style={styles.title}>
          今日任务列表
        </Label>
        <WhenLoaded loaded={day} loading={<Spinner />}>
          {(tasks) => <TaskCard asOf={day.asOf} day={tasks} />}
        </WhenLoaded>
      </ScrollView>
      <NewTaskSheet
        onClose={() => setBuilding(false)}
        onCreated={() => {
          summary.reload();
          day.reload();
        }}
        onUpgrade={upgrade}
        summary={summary.data}
        visible={isBuilding}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { padding: size(16), paddingTop: size(12) },
  calendar: { borderRadius: size(8), backgroundColor: colors.card },
  title: { marginVertical: size(16), fontSize: font(16), fontWeight: 'bold', color: colors.text },
});
