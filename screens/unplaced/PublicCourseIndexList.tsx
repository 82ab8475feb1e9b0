import { StyleSheet, View } from 'react-native';
import { Avatar } from '../../components/Avatar';
import { BlockHeader } from '../../components/BlockHeader';
import { IconFont } from '../../components/IconFont';
import { Label } from '../../components/Label';
import { buttonLooks, LessonButton } from '../../components/live/LessonButton';
import { publicBlockAsCaller } from '../../components/live/publicCallers';
import { type LessonAction, reservations } from '../../components/live/publicLesson';
import { usePublicLesson } from '../../components/live/usePublicLesson';
import { PressArea } from '../../components/PressArea';
import { colors, font, size } from '../../components/theme';
import { useNow } from '../../components/useNow';
import { getPublicCourseTime, getTimeStamp, splitTime } from '../../core/dates';
import { navigate } from '../../core/navigation';
import { dispatch } from '../../core/store';
import { sameId } from '../../models/ids';
import type { PublicLesson } from '../../services/publicLessons';

interface PublicListProps {
  publicInfoData: readonly PublicLesson[];
  isLogin: boolean;
  /** Opens the sign-in. */
  goLandingPage: () => void;
  /** Loads the list anew. */
  getPublicCourseInfo: () => void;
}

/** How it stands with a lesson here: its room opens when it starts, not earlier. */
function standing({ start_time, end_time, subscribe_status }: PublicLesson, now: number) {
  const isReserved = sameId(subscribe_status, 1);
  const hasBegun = now > getTimeStamp(start_time);
  const isOver = now > getTimeStamp(end_time);
  const action: LessonAction = isOver ? 'replay' : hasBegun ? 'live' : isReserved ? 'cancel' : 'reserve';
  return { action, isCurrent: !isOver && (isReserved || hasBegun) };
}

/** 免费公开课: public lessons along a line of time. */
export function PublicCourseIndexList({
  publicInfoData,
  isLogin,
  goLandingPage,
  getPublicCourseInfo,
}: PublicListProps) {
  const now = useNow();
  const { act, window } = usePublicLesson(publicBlockAsCaller, {
    onChange: getPublicCourseInfo,
    cancelled: '您已经取消预约！',
    isCounted: true,
  });
  const signedIn = (open: () => void) => (isLogin ? open : goLandingPage);
  return (
    <View>
      <BlockHeader title="免费公开课">
        <PressArea
          accessibilityLabel="全部免费公开课"
          onPress={signedIn(() => dispatch(navigate('PublicDetails', { sourcePage: 'xueIndex' })))}
          style={styles.all}
        >
          <IconFont color={colors.textFaint} name="you" size={14} />
        </PressArea>
      </BlockHeader>
      {publicInfoData.map((lesson) => {
        const { action, isCurrent } = standing(lesson, now);
        return (
          <View key={lesson.lesson_id} style={styles.lesson}>
            <TimeMark color={isCurrent ? colors.brand : '#CCCCCC'} />
            <StartTime time={lesson.start_time} />
            <View style={styles.texts}>
              <Label numberOfLines={1} style={styles.name}>
                {lesson.course_name}
              </Label>
              <View style={styles.teacher}>
                <Avatar address={lesson.face_url} width={20} />
                <Label numberOfLines={1} style={styles.small}>
                  {lesson.teacher_name}
                </Label>
                <Label style={styles.small}>{reservations(lesson)}</Label>
              </View>
            </View>
            <LessonButton look={buttonLooks[action]} onPress={signedIn(() => act(action, lesson))} />
          </View>
        );
      })}
      {window}
    </View>
  );
}

const TimeMark = ({ color: backgroundColor }: { color: string }) => (
  <View style={styles.mark}>
    <View style={[styles.line, { backgroundColor }]} />
    <View style={[styles.dot, { backgroundColor }]} />
    <View style={[styles.line, { backgroundColor }]} />
  </View>
);

function StartTime({ time }: { time: string }) {
  const { month, day } = splitTime(time);
  return (
    <View style={styles.start}>
      <Label style={styles.time}>{getPublicCourseTime(time)}</Label>
      <View style={styles.dash} />
      <Label style={styles.small}>{`${month}-${day}`}</Label>
    </View>
  );
}

const styles = StyleSheet.create({
  all: { width: 40, height: 40, marginVertical: -8, alignItems: 'flex-end', justifyContent: 'center' },
  lesson: { minHeight: size(72), flexDirection: 'row', alignItems: 'center', gap: size(10) },
  mark: { alignSelf: 'stretch', width: size(8), alignItems: 'center' },
  line: { flex: 1, width: 1 },
  dot: { width: size(8), height: size(8), borderRadius: size(4) },
  start: { width: size(48), alignItems: 'center', gap: size(4) },
  time: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
  dash: { width: size(16), height: 1, backgroundColor: '#CCCCCC' },
  texts: { flex: 1, gap: size(6) },
  name: { fontSize: font(14), color: colors.text },
  teacher: { flexDirection: 'row', alignItems: 'center', gap: size(6) },
  small: { flexShrink: 1, fontSize: font(11), color: colors.textFaint },
});
