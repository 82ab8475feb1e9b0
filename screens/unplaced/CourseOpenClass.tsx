import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Label } from '../../components/Label';
import { PressArea } from '../../components/PressArea';
import { font, size } from '../../components/theme';
import { currencyDate, hoursOf } from '../../core/dates';
import { picture } from '../../core/settings';

interface PublicClass {
  course_name: string;
  /** The lecturer. */
  nickname: string;
  start_time: string;
  end_time: string;
}

interface OpenClassProps {
  /** Only the first is shown. */
  publicourse: readonly PublicClass[];
  playPublic: () => void;
}

const timeText = ({ start_time, end_time }: PublicClass) =>
  `${currencyDate(start_time, 6)}  ${hoursOf({ start_time, end_time })}`;

/** The banner of a public class. */
export function CourseOpenClass({ publicourse: [lesson], playPublic }: OpenClassProps) {
  const width = 0.95 * useWindowDimensions().width;
  if (!lesson) return null;
  return (
    <PressArea onPress={playPublic} style={[styles.banner, { width, height: 0.27 * width }]}>
      <Image
        resizeMode="stretch"
        source={{ uri: picture('/rn/app/course/openClass.png') }}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.texts}>
        <Label numberOfLines={1} style={styles.name}>
          {lesson.course_name}
        </Label>
        <View style={styles.rule} />
        <Label numberOfLines={1} style={styles.line}>
          讲师：{lesson.nickname}
          {'  '}
          {timeText(lesson)}
        </Label>
      </View>
      <Image
        source={{ uri: picture('/rn/app/course/openClassPlay.png') }}
        style={{
          position: 'absolute',
          left: 0.46 * width,
          top: 0.095 * width,
          width: 0.08 * width,
          height: 0.08 * width,
        }}
      />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  banner: { alignSelf: 'center', marginTop: size(12), borderRadius: 10, overflow: 'hidden' },
  texts: { flex: 1, width: '70%', marginLeft: '10%', justifyContent: 'center', gap: size(8) },
  name: { fontSize: font(22), color: '#FEFEFE' },
  rule: { width: '20%', height: 1, backgroundColor: '#FFFFFF' },
  line: { fontSize: font(12), color: '#FEFEFE' },
});
