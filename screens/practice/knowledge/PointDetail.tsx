import { Image, StyleSheet, View } from 'react-native';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { pictured } from '../../../components/named';
import { PressArea } from '../../../components/PressArea';
import { NotesComponent } from '../../../components/question/notes/NotesComponent';
import { QuestionText } from '../../../components/question/QuestionText';
import { colors, font, size } from '../../../components/theme';
import { timeToSeconds } from '../../../core/dates';
import { picture } from '../../../core/settings';
import { useSelector } from '../../../core/store';
import { playVideo } from '../../../models/courseList/playVideo';
import type { KnowledgePoint } from '../../../services/notes';
import type { Count } from '../../../services/records';

interface PointDetailProps {
  point: KnowledgePoint;
  note: string | null | undefined;
  onNote(note: string | null): void;
}

const seconds = (time: string | undefined) => (time ? timeToSeconds(time) : 0);

/** Plays the part of a lesson that explains the point; an end of 0 stands for the video's own. */
function play({ knowledge_name: title, video_info }: KnowledgePoint) {
  const { video_url: url = '', start_time, end_time } = video_info ?? {};
  const part = { startTime: seconds(start_time), endTime: seconds(end_time) };
  playVideo({ url, title }, { pageType: 'knowledgePoint', ...part });
}

const Marks = ({ name, count }: { name: string; count: Count | undefined }) =>
  Number(count) > 0 && (
    <View {...pictured(`${name}${count}`)} style={styles.marks}>
      <Label style={styles.text}>{name}</Label>
      {Array.from({ length: Number(count) }, (_, place) => (
        <Image key={String(place)} source={{ uri: picture('/rn/app/tiku/level.png') }} style={styles.mark} />
      ))}
    </View>
  );

/** What there is to know about a knowledge point. */
export function PointDetail({ point, note, onNote }: PointDetailProps) {
  const { fontSize } = useSelector((state) => state.tiku.testSetup);
  const [part, chapter] = point.chapter_name.split(' ');
  return (
    <>
      <View style={styles.origin}>
        <Label style={styles.title}>知识点出处:</Label>
        <Label style={styles.text}>
          {part}
          {'  '}
          <Label style={styles.title}>{chapter}</Label>
        </Label>
      </View>
      {(Number(point.level) > 0 || Number(point.exam_rate) > 0) && (
        <View style={styles.rates}>
          <Marks count={point.level} name="难度" />
          <Marks count={point.exam_rate} name="考频" />
        </View>
      )}
      {!!point.knowledge_desc && (
        <View style={styles.block}>
          <Label style={styles.title}>内容描述:</Label>
          <QuestionText color={colors.text} fontSize={14} html={point.knowledge_desc} />
        </View>
      )}
      {!!point.video_info?.video_url && (
        <View style={styles.block}>
          <Label style={styles.title}>视频解析:</Label>
          <PressArea accessibilityLabel="播放视频解析" onPress={() => play(point)} style={styles.video}>
            <IconFont color={colors.textFaint} name="san-bofanganniu" size={46} />
          </PressArea>
        </View>
      )}
      {!!point.id && (
        <NotesComponent
          framed
          note={note}
          onNote={onNote}
          relationId={point.id}
          setup={{ fontSize, nightPattern: false }}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  origin: { flexDirection: 'row', flexWrap: 'wrap', gap: size(8) },
  title: { fontSize: font(14), fontWeight: 'bold', color: colors.text },
  text: { fontSize: font(14), color: colors.textFaint },
  rates: { flexDirection: 'row', flexWrap: 'wrap', gap: size(30) },
  marks: { flexDirection: 'row', alignItems: 'center', gap: size(4) },
  mark: { width: size(14), height: size(14) },
  block: { gap: size(8) },
  video: {
    height: size(180),
    borderRadius: size(8),
    backgroundColor: '#E0E7EC',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
