import { Image, StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { filterDataisNull } from '../../../core/checks';
import { picture } from '../../../core/settings';
import type { LessonPoint } from '../../../services/besideLessons';
import { filterKnowledgeTime } from './knowledgeTime';

interface VideoKnowledgePointsProps {
  knowledgePointsStateDatas: readonly LessonPoint[];
  /** To its place in the video. */
  jumpKnowledgePosition: (point: LessonPoint) => void;
  /** To its questions. */
  jumpKnowledgeChapterAll: (point: LessonPoint) => void;
}

/** The knowledge points of a lesson, in the order of the video. */
export const VideoKnowledgePoints = ({
  knowledgePointsStateDatas,
  jumpKnowledgePosition,
  jumpKnowledgeChapterAll,
}: VideoKnowledgePointsProps) => (
  <View style={styles.list}>
    {knowledgePointsStateDatas.map((point) => (
      <View key={point.knowledge_id}>
        <PressArea
          accessibilityLabel={`播放${point.knowledge_name}`}
          onPress={() => jumpKnowledgePosition(point)}
          style={styles.place}
        >
          <Image source={{ uri: picture('/rn/app/course/knowledgePlay.png') }} style={styles.play} />
          {!!point.start_time && (
            <Label style={styles.time}>
              {[point.start_time, point.end_time].filter(Boolean).join(' ~ ')}
              {filterDataisNull(point.duration) && `  ${filterKnowledgeTime(point.duration)}`}
            </Label>
          )}
        </PressArea>
        <View style={styles.row}>
          <Image
            resizeMode="stretch"
            source={{ uri: picture('/rn/app/course/knowledgeLine.png') }}
            style={styles.line}
          />
          <PressArea onPress={() => jumpKnowledgeChapterAll(point)} style={styles.card}>
            <View style={styles.head}>
              <Label numberOfLines={1} style={styles.name}>
                {point.knowledge_name}
              </Label>
              {Number(point.total_count) > 0 && (
                <Label style={styles.count}>
                  <Label style={styles.done}>{point.done_count}</Label>/{point.total_count}
                </Label>
              )}
            </View>
            <View style={styles.marks}>
              <Mark level={point.level} name="难度" />
              <Mark level={point.exam_rate} name="考频" />
              <Mark level={point.knowledge_weight} name="重要" />
            </View>
          </PressArea>
        </View>
      </View>
    ))}
  </View>
);

const Mark = ({ name, level }: { name: string; level: LessonPoint['level'] }) =>
  Number(level) > 0 && (
    <View accessibilityLabel={`${name}${Math.floor(Number(level))}`} style={styles.mark}>
      <Label style={styles.markName}>{name}</Label>
      {Array.from({ length: Math.floor(Number(level)) }, (_, place) => (
        <Image
          // biome-ignore lint/suspicious/noArrayIndexKey: one is like the other
          key={place}
          source={{ uri: picture('/rn/app/course/knowledgeLevel.png') }}
          style={styles.level}
        />
      ))}
    </View>
  );

const styles = StyleSheet.create({
  list: { padding: size(15) },
  place: { minHeight: 40, flexDirection: 'row', alignItems: 'center', gap: size(8) },
  play: { width: size(18), height: size(18) },
  time: { fontSize: font(12), color: colors.textFaint },
  row: { flexDirection: 'row' },
  line: { width: size(2), marginLeft: size(8), marginRight: size(16) },
  card: { flex: 1, padding: size(12), borderRadius: size(8), backgroundColor: colors.card, gap: size(8) },
  head: { flexDirection: 'row', alignItems: 'baseline', gap: size(8) },
  name: { flex: 1, fontSize: font(14), color: colors.text },
  count: { fontSize: font(12), color: colors.textFaint },
  done: { fontSize: font(16), fontWeight: 'bold', color: colors.brand },
  marks: { minHeight: size(16), flexDirection: 'row', gap: size(16) },
  mark: { flexDirection: 'row', alignItems: 'center', gap: size(3) },
  markName: { marginRight: size(2), fontSize: font(12), color: colors.textFaint },
  level: { width: size(9), height: size(9) },
});
