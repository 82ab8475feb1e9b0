/*
 * Draws the bar under a public lesson with a way to ask questions and one large button. The
 * button's action follows from the lesson and the running clock, so it can change while the page
 * is open; the page carries it out through `onAct`. The questions lead to an advert if the lesson
 * has one, or else to the guide's mini program.
 */
import { StyleSheet, View } from 'react-native';
import { clickAdvData } from '../../../../components/adverts/jump';
import { newRoutePushMiniProgram } from '../../../../components/customerService';
import { IconFont } from '../../../../components/IconFont';
import { Label } from '../../../../components/Label';
import { LessonButton } from '../../../../components/live/LessonButton';
import { type LessonAction, lessonAction } from '../../../../components/live/publicLesson';
import { PressArea } from '../../../../components/PressArea';
import { openAnswers } from '../../../../components/prompts';
import { colors, font, size } from '../../../../components/theme';
import { useNow } from '../../../../components/useNow';
import type { WholeLesson } from '../../../../services/publicLessons';
import { guideLink } from '../../besideVideo/consultation';
import { useLessonAdverts } from '../../rooms/useLessonAdverts';

/**
 * Has a look for each `LessonAction`. The `wait` of the day lists isn't among them, so an action
 * added to that type needs an entry here as well.
 */
const looks = {
  reserve: { text: '预约直播' },
  cancel: { text: '预约成功', color: colors.textFaint, fill: colors.line },
  live: { text: '观看直播', fill: ['#FFD354', '#FFAD6C'], isLive: true },
  replay: { text: '查看回放', color: colors.brand, fill: '#DDF9F2' },
  play: { text: '播放' },
} as const;

interface LessonFootProps {
  lesson: WholeLesson;
  onAct: (action: LessonAction) => void;
}

/** The foot of a public lesson's page: questions at the left, at the right what the student can do with the lesson. */
export function LessonFoot({ lesson, onAct }: LessonFootProps) {
  const now = useNow();
  const { notice } = useLessonAdverts(lesson.lesson_id);
  const guide = guideLink(lesson.learn_guide_teacher_all);
  // The day lists pass 'wait' as the last argument. Here it is 'reserve', as it is for the play
  // button over the picture, so both controls of the page follow the same rule.
  const action = lessonAction(lesson, now, 'reserve');

  // The advert goes first, and the guide's link is used where there is none. The link is cut at
  // its commas, so 'a,b' becomes two parts. The area that calls this is drawn if at least one of
  // the two exists.
  function consult() {
    if (notice) clickAdvData(notice, 'publicReservation', (isAllowed) => openAnswers(isAllowed, '我的课程'));
    else void newRoutePushMiniProgram(guide?.split(','));
  }

  return (
    <View style={styles.foot}>
      {(notice || guide) && (
        <PressArea onPress={consult} style={styles.consult}>
          <IconFont color={colors.textSoft} name="zixun" size={18} />
          <Label numberOfLines={2} style={styles.consultText}>
            {notice?.title || '保过咨询'}
          </Label>
        </PressArea>
      )}
      <View style={styles.button}>
        <LessonButton fontSize={16} height={40} look={looks[action]} onPress={() => onAct(action)} width={261} />
      </View>
    </View>
  );
}

/**
 * The automatic margin of `button` keeps it at the right edge even when the questions at the left
 * are missing.
 */
const styles = StyleSheet.create({
  foot: {
    height: size(60),
    paddingHorizontal: size(16),
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: colors.card,
  },
  consult: { width: size(70), minHeight: 40, alignItems: 'center', justifyContent: 'center', gap: 2 },
  consultText: { fontSize: font(10), textAlign: 'center', color: colors.textSoft },
  button: { marginLeft: 'auto' },
});
