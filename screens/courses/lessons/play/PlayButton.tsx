import { StyleSheet } from 'react-native';
import { Gradient } from '../../../../components/Gradient';
import { IconFont } from '../../../../components/IconFont';
import { Label } from '../../../../components/Label';
import { PressArea } from '../../../../components/PressArea';
import { colors, font, size } from '../../../../components/theme';
import { useNow } from '../../../../components/useNow';
import { getCurrentTimeState } from '../../../../core/dates';
import type { Lesson } from '../../../../services/lessons';
import { useLessonActions } from '../LessonActions';

/** By where the time stands in that of the lesson. */
const looks = {
  notStart: { icon: 'san-bofang', text: '未开始', disc: ['#CCCCCC', '#CCCCCC'], color: '#CCCCCC' },
  inProgress: { icon: 'zhengzaibofang', text: '直播中', disc: colors.gradientUnderWay, color: colors.underWay },
  end: { icon: 'san-bofang', text: '播放', disc: colors.gradient, color: colors.brand },
  stateError: { icon: 'san-bofang', text: '播放', disc: colors.gradient, color: '#CCCCCC' },
} as const;

export function PlayButton({ lesson }: { lesson: Lesson }) {
  const { play } = useLessonActions();
  const now = useNow();
  const { icon, text, disc, color } = looks[getCurrentTimeState(lesson.start_time, lesson.end_time, false, now)];
  return (
    <PressArea onPress={() => play(lesson)} style={styles.button}>
      <Gradient colors={disc} style={styles.disc}>
        <IconFont color="#FFFFFF" name={icon} size={8} />
      </Gradient>
      <Label style={[styles.text, { color }]}>{text}</Label>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  button: { minWidth: 40, alignItems: 'center', gap: size(4) },
  disc: {
    width: size(24),
    height: size(24),
    borderRadius: size(12),
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { fontSize: font(12) },
});
