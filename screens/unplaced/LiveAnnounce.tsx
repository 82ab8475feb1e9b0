import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Label } from '../../components/Label';
import { PressArea } from '../../components/PressArea';
import { colors, font, size } from '../../components/theme';
import type { Id } from '../../services/records';

interface LiveLesson {
  id: Id;
  lesson_name: string;
  teacher_name: string;
  start_time: string;
  end_time: string;
}

interface LiveAnnounceProps {
  live: readonly LiveLesson[];
  filterTime: (start: string, mode: 0) => string;
  /** The address of a small picture that says how it stands with the lesson. */
  filterTimeIcon: (start: string, end: string) => string;
  goPlay: (lesson: LiveLesson) => void;
}

/** 直播预告: the live lessons to come. */
export function LiveAnnounce({ live, filterTime, filterTimeIcon, goPlay }: LiveAnnounceProps) {
  const side = 0.04 * useWindowDimensions().width;
  return (
    <View style={styles.card}>
      <Label accessibilityRole="header" style={styles.title}>
        直播预告
      </Label>
      {live.map((lesson) => (
        <PressArea element="课程首页-直播预告" key={lesson.id} onPress={() => goPlay(lesson)} style={styles.row}>
          <View style={styles.dot} />
          <Label numberOfLines={1} style={styles.name}>
            {lesson.lesson_name}
          </Label>
          <Label style={styles.text}>{lesson.teacher_name}</Label>
          <Label style={styles.text}>{filterTime(lesson.start_time, 0)}</Label>
          <Image
            source={{ uri: filterTimeIcon(lesson.start_time, lesson.end_time) }}
            style={{ width: side, height: side }}
          />
        </PressArea>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: size(343),
    padding: size(16),
    borderTopLeftRadius: size(10),
    borderBottomRightRadius: size(10),
    borderTopRightRadius: size(40),
    borderBottomLeftRadius: size(40),
    backgroundColor: colors.card,
  },
  title: { fontSize: font(16), fontWeight: 'bold', color: colors.brand },
  row: { minHeight: 40, flexDirection: 'row', alignItems: 'center', gap: size(8) },
  dot: { width: size(4), height: size(4), borderRadius: size(2), backgroundColor: colors.brand },
  name: { flex: 1, fontSize: font(14), color: colors.text },
  text: { fontSize: font(12), color: colors.textFaint },
});
