import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Avatar } from '../../../components/Avatar';
import { GradientButton } from '../../../components/buttons';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { Spinner } from '../../../components/loading/Spinner';
import { type OnFailure, useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { PressArea } from '../../../components/PressArea';
import { StackHeader } from '../../../components/shell/StackHeader';
import { colors, font, size } from '../../../components/theme';
import { useToday } from '../../../components/useToday';
import { tellReason } from '../../../core/messages';
import { navigate } from '../../../core/navigation';
import { picture } from '../../../core/settings';
import { dispatch, useSelector } from '../../../core/store';
import { sameId } from '../../../models/ids';
import { getEveryDayRank, getEveryDayTodayIndex, type PracticeToday } from '../../../services/daily';
import type { SignInRanking } from '../../../services/tasks';
import { RankingList } from '../ranking/RankingList';
import { openDaySet, practiceSubject } from './daySet';
import { useSignIn } from './useSignIn';

/** The page itself shows a lost connection. */
const tellRefusal: OnFailure = (reply, error) => error === undefined && tellReason(reply);

/** 每日一练: today's set, and how regularly the student practises. */
export function DailyPracticeIndex() {
  const userId = useSelector((state) => state.app.user.id);
  const subId = useSelector((state) => practiceSubject(state.app.currentMajor));
  const rules = { onReturn: 'behindAnswers', onFailure: tellRefusal } as const;
  const date = useToday();
  const ranking = useLoaded(() => getEveryDayRank({ subId, userId }), [subId, userId], rules);
  const practice = useLoaded(() => getEveryDayTodayIndex({ subId, userId, date }), [subId, userId, date], rules);
  const signIn = useSignIn(() => {
    ranking.reload();
    practice.reload();
  });

  function practise({ has_question, has_done_test, test_id, chapter_id }: PracticeToday) {
    const isDone = sameId(has_done_test, 1);
    const day = { date, hasSet: sameId(has_question, 1), isDone, test_id, chapter_id, asOf: practice.asOf };
    if (!openDaySet(day, 'DailyPracticeIndex')) signIn.ask(date);
  }
  const days = practice.data?.clock_in_data;
  const isNothing = practice.state === 'loaded' && practice.data?.has_question === undefined;
  return (
    <>
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <Image source={{ uri: picture('/rn/app/dailyPractice/banner.png') }} style={styles.banner} />
        <View style={styles.head}>
          <StackHeader
            backColor={colors.card}
            backSize={16}
            background="transparent"
            centred
            right={<CalendarButton />}
            title="每日一练"
            titleStyle={styles.white}
          />
          <View style={styles.days}>
            {practice.data && (
              <>
                <Days count={days?.max_continuity_count} name="连续签到" />
                <View style={styles.line} />
                <Days count={days?.clock_in_count} name="累计签到" />
              </>
            )}
          </View>
        </View>
        {!isNothing && (
          <View style={styles.card}>
            <WhenLoaded loaded={practice} loading={<Spinner style={styles.waiting} />}>
              {(data) => <Today onPress={() => practise(data)} ranking={ranking.data} today={data} />}
            </WhenLoaded>
          </View>
        )}
        <RankingList ranking={ranking.data} style={styles.ranking} />
      </ScrollView>
      {signIn.dialog}
    </>
  );
}

const CalendarButton = () => (
  <PressArea
    accessibilityLabel="签到日历"
    onPress={() => dispatch(navigate('DailyPracticeCalendarView'))}
    style={styles.calendar}
  >
    <IconFont color={colors.card} name="renwurili" size={18} />
  </PressArea>
);

const Days = ({ count = 0, name }: { count?: number | string; name: string }) => (
  <View accessible style={styles.count}>
    <Label style={styles.number}>{count}天</Label>
    <Label style={[styles.text, styles.white]}>{name}</Label>
  </View>
);

interface TodayProps {
  today: PracticeToday;
  ranking?: SignInRanking;
  onPress: () => void;
}

function Today({ today, ranking, onPress }: TodayProps) {
  const isDone = sameId(today.has_done_test, 1);
  const signedIn = Number(today.clock_in_user_count) || 0;
  return (
    <>
      {signedIn > 0 && (
        <View accessible style={styles.students}>
          {ranking?.rank.slice(0, Math.min(3, signedIn)).map(({ rank, image_icon }, place) => (
            <View key={rank} style={[styles.student, place > 0 && styles.overlapping]}>
              <Avatar address={image_icon} width={22} />
            </View>
          ))}
          <Label style={styles.signedIn}>{signedIn}</Label>
          <Label style={styles.text}>人今日已签到</Label>
        </View>
      )}
      <View accessible style={styles.set}>
        <Label style={styles.setName}>今日推荐练习</Label>
        {sameId(today.has_question, 1) && (
          <>
            <Label style={styles.text}>{today.question_count}题</Label>
            <View style={styles.divider} />
          </>
        )}
        <Label style={styles.text}>{isDone ? '已完成' : '未完成'}</Label>
      </View>
      <GradientButton btnText={isDone ? '查看详情' : '去签到'} customBtnStyle={styles.button} onClickBtn={onPress} />
      <Label style={styles.saying}>勤学如春起之苗，不见其增，日有所长。</Label>
    </>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, backgroundColor: colors.page, paddingBottom: size(24) },
  // The way back is white: it shows without the picture as well.
  banner: { position: 'absolute', top: 0, left: 0, right: 0, height: size(224), backgroundColor: colors.brand },
  white: { color: colors.card },
  calendar: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  head: { minHeight: size(184) },
  days: { flex: 1, paddingLeft: size(24), flexDirection: 'row', alignItems: 'center', gap: size(20) },
  count: { alignItems: 'center', gap: size(4) },
  number: { fontSize: font(20), fontWeight: 'bold', color: colors.card },
  text: { fontSize: font(12), color: colors.textSoft },
  line: { width: 1, height: size(24), backgroundColor: 'rgba(255, 255, 255, 0.6)' },
  card: {
    minHeight: size(180),
    marginHorizontal: size(16),
    padding: size(16),
    borderRadius: size(8),
    backgroundColor: colors.card,
  },
  waiting: { flex: 1 },
  students: { marginBottom: size(14), flexDirection: 'row', alignItems: 'center' },
  student: { borderRadius: size(12), borderWidth: size(1), borderColor: colors.card },
  overlapping: { marginLeft: size(-16) },
  signedIn: { marginLeft: size(8), marginRight: size(2), fontSize: font(14), color: colors.brand },
  set: {
    height: size(48),
    paddingHorizontal: size(14),
    borderRadius: size(6),
    backgroundColor: colors.brandSoft,
    flexDirection: 'row',
    alignItems: 'center',
  },
  setName: { flex: 1, fontSize: font(14), fontWeight: 'bold', color: colors.text },
  divider: { width: 1, height: size(10), marginHorizontal: size(8), backgroundColor: colors.textFaintest },
  button: { height: size(40), marginTop: size(18), alignSelf: 'center' },
  saying: { marginTop: size(12), fontSize: font(12), color: colors.textFaint, textAlign: 'center' },
  ranking: {
    marginHorizontal: size(16),
    marginVertical: size(12),
    padding: size(16),
    borderRadius: size(8),
    backgroundColor: colors.card,
  },
});
