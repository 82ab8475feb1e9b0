import { StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { colors, font, size } from '../../../components/theme';
import { filterFileToUnit } from '../../../core/fileSize';
import type { LectureVideo } from './lectureVideo';

const uploads = {
  uploading: { text: '视频上传中，请勿进行其它操作!', color: colors.orange, bar: colors.brand },
  failed: { text: '视频上传失败', color: colors.orange, bar: colors.orange },
  uploaded: { text: '视频上传完成', color: colors.brand, bar: colors.brand },
} as const;

const percent = (done: number) => `${(100 * done).toFixed(2)}%`;

/** How far the lecture's video is. */
export function VideoStatus({ video }: { video: LectureVideo }) {
  if (video.step === 'none') return null;
  if (video.step === 'recorded')
    return <Label style={styles.recorded}>视频录制完成，视频可在提交试讲后，在我的点评中查看点评</Label>;
  if (video.step === 'compressing')
    return (
      <>
        <Bar color={colors.brand} done={video.done} />
        <Label style={styles.figures}>{`视频压缩中：${percent(video.done)}`}</Label>
      </>
    );
  const { step, sent, total } = video;
  const { text, color, bar } = uploads[step];
  const done = total ? sent / total : 0;
  return (
    <>
      <Bar color={bar} done={done} />
      {total > 0 && (
        <Label style={styles.figures}>
          {`${percent(done)} (${filterFileToUnit(sent)}/${filterFileToUnit(total)})`}
        </Label>
      )}
      <Label style={[styles.text, { color }, step === 'uploading' && styles.bold]}>{text}</Label>
    </>
  );
}

const Bar = ({ done, color }: { done: number; color: string }) => (
  <View
    accessibilityRole="progressbar"
    accessible
    aria-valuemax={100}
    aria-valuemin={0}
    aria-valuenow={Math.floor(100 * done)}
    style={styles.bar}
  >
    <View style={[styles.filled, { width: percent(done) as `${number}%`, backgroundColor: color }]} />
  </View>
);

const styles = StyleSheet.create({
  bar: { height: size(6), borderRadius: size(3), backgroundColor: colors.line, overflow: 'hidden' },
  filled: { height: '100%', borderRadius: size(3) },
  figures: { fontSize: font(12), color: colors.textSoft },
  text: { fontSize: font(12) },
  recorded: { fontSize: font(12), lineHeight: font(19), color: colors.brand },
  bold: { fontWeight: 'bold' },
});
