import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DefContents, Loading } from '../../../../components/defaultPages';
import { IconFont } from '../../../../components/IconFont';
import { Label } from '../../../../components/Label';
import { useLoaded } from '../../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../../components/loading/WhenLoaded';
import { PressArea } from '../../../../components/PressArea';
import { SwipeArea } from '../../../../components/question/frame/SwipeArea';
import type { Change } from '../../../../components/question/questionList';
import { isAnswered } from '../../../../components/question/rules';
import { StackHeader } from '../../../../components/shell/StackHeader';
import { colors, size } from '../../../../components/theme';
import { useSubmission } from '../../../../components/useSubmission';
import { useToday } from '../../../../components/useToday';
import { showToast, tellFailure } from '../../../../core/messages';
import { navigate } from '../../../../core/navigation';
import { mapData, succeeded } from '../../../../core/requests';
import { dispatch, useSelector } from '../../../../core/store';
import { askForQuestions } from '../../../../models/answerQueue';
import { sameId } from '../../../../models/ids';
import { getChapterIdBySubject, getQuestionList, testSave } from '../../../../services/daily';
import type { Id } from '../../../../services/records';
import { MonthCalendar } from '../../MonthCalendar';
import { dayAfter, firstChoice, lastDayOf, monthOf } from '../../months';
import { practiceSubject } from '../daySet';
import { DayQuestionView } from './DayQuestionView';
import { type ChosenBy, legend, marksOf } from './dayMarks';
import { type QuestionOfDay, questionsByDay } from './dayQuestions';

const weekdays = ['周日', '周一', '周二', '周三', '周四', '周五', '周六'];

async function loadMonth(month: string, subject_id: Id | null, user_id: Id | undefined) {
  const chapter = await getChapterIdBySubject({ subject_id });
  const asked = { subject_id, chapter_id: chapter?.data?.id, user_id, start_date: month, end_date: lastDayOf(month) };
  return mapData(await askForQuestions(() => getQuestionList(asked)), questionsByDay);
}

const noQuestion = <DefContents msg="当前日期暂无试题！" />;

interface Chosen {
  date: string;
  by: ChosenBy;
}

/** A question for each day. No page leads here; the daily practice of the tabs is `DailyPracticeIndex`. */
export function DailyPractice() {
  const userId = useSelector((state) => state.app.user.id);
  const subject = useSelector((state) => practiceSubject(state.app.currentMajor));
  const today = useToday();
  /** Until he turns to another day, or begins with its question, the student has today's, also once that is the next one. */
  const [choice, choose] = useState<Chosen>();
  const chosen: Chosen = choice ?? { date: today, by: 'loaded' };
  const [showsCalendar, setShowsCalendar] = useState(true);
  /** What the student has changed, by day. */
  const [changed, setChanged] = useState<Record<string, QuestionOfDay>>({});
  const { isSending, submit } = useSubmission();

  const month = monthOf(chosen.date);
  const loaded = useLoaded(() => loadMonth(month, subject, userId), [month, subject, userId, today]);
  const days = { ...loaded.data, ...changed };

  function goTo(date: string, by: ChosenBy) {
    if (date > today) showToast({ msg: '别着急，日子还不到！' });
    else choose({ date, by });
  }
  function change(day: QuestionOfDay, fields: Change, isHandedIn = day.isHandedIn) {
    choose((now) => now ?? chosen);
    setChanged((all) => {
      const { question, ...rest } = all[day.date] ?? day;
      const news = typeof fields === 'function' ? fields(question) : fields;
      return { ...all, [day.date]: { ...rest, isHandedIn, question: { ...question, ...news } } };
    });
  }
  function handIn(day: QuestionOfDay) {
    const { test_ans, test_result } = day.question;
    if (!isAnswered(day.question)) return showToast({ msg: '您还未答题，请答题后再查看答案' });
    const answer = { test_info_id: day.infoId, user_id: userId, test_answer: test_ans, test_result, test_tab: 1 };
    void submit(() => testSave(answer), {
      isDone: (reply) => succeeded(reply) && sameId(reply.data?.code, 0),
      onDone() {
        change(day, { isParsing: true }, true);
        choose((now) => (now?.date === day.date ? { ...now, by: 'loaded' } : now));
      },
      onFailure: tellFailure('提交失败，', '提交失败，请咨询客服！'),
    });
  }

  const day = days[chosen.date];
  return (
    <>
      <StackHeader
        centred
        onBack={() => dispatch(navigate('TiKuIndex'))}
        right={
          <PressArea accessibilityLabel="日历" onPress={() => setShowsCalendar(!showsCalendar)} style={styles.toggle}>
            <IconFont color={colors.text} name="lujing714" size={18} />
          </PressArea>
        }
        title="每日一练"
      />
      <View style={[styles.page, !showsCalendar && styles.white]}>
        <SwipeArea
          onSwipe={(direction) =>
            direction === 'forward' ? goTo(dayAfter(chosen.date), 'next') : goTo(dayAfter(chosen.date, -1), 'previous')
          }
        >
          <View style={styles.top}>
            <PressArea
              accessibilityLabel="签到日历"
              onPress={() => dispatch(navigate('DailyPracticeCalendarView'))}
              style={styles.red}
            >
              <Label>222222222</Label>
            </PressArea>
            {showsCalendar && (
              <View style={styles.calendar}>
                <MonthCalendar
                  legend={legend}
                  marks={marksOf(days, chosen)}
                  month={month}
                  onDayPress={(date) => goTo(date, 'tapped')}
                  onMonthPress={(next) => choose({ date: firstChoice(next, today), by: 'loaded' })}
                  titleOf={(year, number) => `${year}年  ${number}月`}
                  weekdays={weekdays}
                />
              </View>
            )}
          </View>
          <WhenLoaded empty={noQuestion} failedIsEmpty="refused" loaded={loaded} loading={null}>
            {() =>
              day ? (
                <DayQuestionView
                  day={day}
                  isSending={isSending}
                  key={day.date}
                  onChange={(fields) => change(day, fields)}
                  onHandIn={() => handIn(day)}
                />
              ) : (
                noQuestion
              )
            }
          </WhenLoaded>
        </SwipeArea>
        {loaded.state === 'loading' && <Loading />}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  white: { backgroundColor: colors.card },
  toggle: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  top: { flexDirection: 'row' },
  red: { width: size(100), height: size(100), backgroundColor: 'red' },
  calendar: { flex: 1 },
});
