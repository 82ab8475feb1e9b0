import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GradientButton } from '../../../components/buttons';
import { Label } from '../../../components/Label';
import { useLoaded } from '../../../components/loading/useLoaded';
import { useShare } from '../../../components/share/useShare';
import { StackHeader } from '../../../components/shell/StackHeader';
import { colors, font, size } from '../../../components/theme';
import { useNewest } from '../../../components/useNewest';
import { useToday } from '../../../components/useToday';
import { rnSensorsAnalytics } from '../../../core/analytics';
import { currencyDate } from '../../../core/dates';
import { showToast, tellReason } from '../../../core/messages';
import { returnTo } from '../../../core/navigation';
import { dispatch, useSelector } from '../../../core/store';
import { sameId } from '../../../models/ids';
import { getEveryDayCalendar, type PracticeDay } from '../../../services/daily';
import { ClockInCount } from '../ClockInCount';
import { chosenMark, MonthCalendar } from '../MonthCalendar';
import { firstChoice, lastDayOf, monthOf } from '../months';
import { useChosenDay } from '../useChosenDay';
import { openDaySet, practiceSubject } from './daySet';
import { invitation } from './invitation';
import { useSignIn } from './useSignIn';

const legend = [
  { color: colors.underWay, text: '未完成' },
  { color: colors.brand, text: '完成' },
];
const isDone = ({ status }: PracticeDay) => !sameId(status, 1);
const hasSet = ({ question_status }: PracticeDay) => !sameId(question_status, 1);

function markOf(day: PracticeDay, chosen: string, lastDay: string) {
  const color = sameId(day.status, 2) ? colors.brand : colors.underWay;
  if (day.date === chosen) return chosenMark(color);
  return day.date <= lastDay ? { dot: color } : undefined;
}

/** 签到日历: the student's daily practice by month, and what a day has to offer. */
export function DailyPracticeCalendarView() {
  const userId = useSelector((state) => state.app.user.id);
  const major = useSelector((state) => state.app.currentMajor);
  const subId = practiceSubject(major);
  const today = useToday();
  const [month, setMonth] = useChosenDay(monthOf(today));
  const [chosen, choose] = useChosenDay(today);
  /** The chosen day as it was last seen, for when another month is shown. */
  const [kept, keep] = useState<PracticeDay>();
  const loaded = useLoaded(
    () => getEveryDayCalendar({ subId, userId, startDate: month, endDate: lastDayOf(month) }),
    [subId, userId, month, today],
    { onReturn: 'behindAnswers', onFailure: tellReason },
  );
  const { data, reload } = loaded;
  const days = data?.list ?? [];
  const day = monthOf(chosen) === month ? days.find(({ date }) => date === chosen) : kept;
  // How often he has signed in is the same for every month.
  const newest = useNewest(data);
  const student = newest?.clock_in_data;

  const signIn = useSignIn(reload);
  const share = useShare({ isLink: false, page: (target) => invitation(major, target) });

  function openMonth(next: string) {
    const date = firstChoice(next, today);
    setMonth(next);
    if (date <= today) return choose(date);
    keep(day);
    showToast({ msg: '还没有到时间哦~' });
  }
  function pressDay(date: string) {
    if (!days.some((known) => known.date === date)) return;
    if (date <= today) choose(date);
    else showToast({ msg: '还没有到时间哦~' });
  }
  function practise(known: PracticeDay) {
    setMonth(monthOf(known.date));
    const set = { ...known, hasSet: hasSet(known), isDone: isDone(known), asOf: loaded.asOf };
    if (!openDaySet(set, 'DailyPracticeCalendarView')) signIn.ask(known.date);
  }
  function invite() {
    share.open();
    rnSensorsAnalytics('ClickInviteFriends', { major_name: major.majorName, subject_name: major.subjectName });
  }

  return (
    <>
      <StackHeader centred onBack={() => dispatch(returnTo('DailyPracticeIndex'))} title="签到日历" />
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        {(student || (!newest && loaded.isAwaited)) && (
          <View style={styles.card}>
            <ClockInCount student={student} />
          </View>
        )}
        <View style={styles.card}>
          <MonthCalendar
            legend={legend}
            loaded={loaded}
            marks={Object.fromEntries(days.map((known) => [known.date, markOf(known, chosen, today)]))}
            month={month}
            onDayPress={pressDay}
            onMonthPress={openMonth}
          />
        </View>
        {day && (
          <View style={[styles.card, styles.day]}>
            <Label accessibilityRole="header" style={styles.title}>
              {day.date < today ? currencyDate(day.date, 0) : '任务列表'}
            </Label>
            <Row name="每日一练">
              {hasSet(day) && (
                <Label style={styles.done}>
                  {day.done_count ?? 0}/{day.total_count ?? 0}
                </Label>
              )}
              <GradientButton
                btnColors={isDone(day) ? ['#CCCCCC', '#CCCCCC'] : undefined}
                btnText={isDone(day) ? '已完成' : '去签到'}
                customBtnStyle={styles.button}
                customTextStyle={styles.buttonText}
                onClickBtn={() => practise(day)}
              />
            </Row>
            {hasSet(day) && (
              <Row name="邀请好友答题">
                <GradientButton
                  btnColors={colors.gradientUnderWay}
                  btnText="去邀请"
                  customBtnStyle={styles.button}
                  customTextStyle={styles.buttonText}
                  onClickBtn={invite}
                />
              </Row>
            )}
          </View>
        )}
      </ScrollView>
      {signIn.dialog}
      {share.panel}
    </>
  );
}

const Row = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={styles.row}>
    <Label style={styles.name}>{name}</Label>
    {children}
  </View>
);

const styles = StyleSheet.create({
  content: { padding: size(16), gap: size(12) },
  card: { borderRadius: size(8), backgroundColor: colors.card },
  day: { paddingHorizontal: size(16), paddingTop: size(14) },
  title: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
  row: { height: size(56), flexDirection: 'row', alignItems: 'center', gap: size(12) },
  name: { flex: 1, fontSize: font(14), color: colors.text },
  done: { fontSize: font(12), color: colors.textFaint },
  button: { width: size(76), height: size(28) },
  buttonText: { fontSize: font(12) },
});
