/*
 * Draws a small button for what can be done with a lesson at a given moment. lessonAction picks
 * the action from the lesson and the time, the action picks text and colours, and a press hands
 * the same action back to the caller. The button keeps no clock or state of its own, so it changes
 * when the caller passes a new now or lesson.
 */
import { StyleSheet } from 'react-native';
import { Gradient } from '../../../components/Gradient';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { type LessonAction, lessonAction, type PublicLesson } from '../../../components/live/publicLesson';
import { PressArea, reach } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';

const green = { color: colors.brand, fill: ['#DDF9F2', '#DDF9F2'] } as const;

/**
 * The satisfies check makes a LessonAction without a look fail to compile, while as const keeps
 * the exact colour pairs. Two equal colours in fill give a flat button; live has a real gradient.
 */
const looks = {
  reserve: { text: '预约', color: '#FF8A42', fill: ['#FFF1D6', '#FFF1D6'] },
  cancel: { text: '已预约', color: colors.textFaint, fill: [colors.line, colors.line] },
  live: { text: '直播中', color: '#FFFFFF', fill: ['#FFD454', '#FFAA6D'] },
  replay: { text: '回放', ...green },
  play: { text: '播放', ...green },
} as const satisfies Record<LessonAction, object>;

interface LessonButtonProps {
  lesson: PublicLesson;
  now: number;
  onPress: (action: LessonAction) => void;
}

/** What a student can do with a lesson now. */
export function LessonButton({ lesson, now, onPress }: LessonButtonProps) {
  const action = lessonAction(lesson, now, 'play');
  const { text, color, fill } = looks[action];
  return (
    <PressArea hitSlop={reach(size(24))} onPress={() => onPress(action)}>
      <Gradient colors={fill} style={styles.button}>
        {action === 'live' && <IconFont color={color} name="zu1561" size={10} />}
        <Label style={[styles.text, { color }]}>{text}</Label>
      </Gradient>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  button: {
    width: size(60),
    height: size(24),
    borderRadius: size(12),
    flexDirection: 'row',
    gap: size(3),
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { fontSize: font(12) },
});
