import { StyleSheet, View } from 'react-native';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { navigate } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import type { ChapterRecord } from '../../../models/tiku/state';
import { progressBar } from './progressBar';

const goOn = ({ chapter_id = '', chapter_name = '' }: ChapterRecord) =>
  dispatch(
    navigate('TikuChapterall', {
      typeid: '3',
      examName: chapter_name,
      chapterName: '',
      chapterid: chapter_id,
      sectionid: '',
    }),
  );

const looks = {
  right: { name: '正确量', fill: colors.brand, color: '#FFFFFF' },
  wrong: { name: '错误量', fill: colors.underWay, color: '#FFFFFF' },
  open: { name: '未做量', fill: '#ECECEC', color: colors.textSoft },
};

const parts = ['right', 'wrong', 'open'] as const;

/** What a colour of the bar means. Its number, which stands in the bar, is said with it. */
const Entry = ({ name, fill, count }: { name: string; fill: string; count?: number }) => (
  <View accessible aria-label={`${name}${count ?? ''}`} style={styles.entry}>
    <View style={[styles.dot, { backgroundColor: fill }]} />
    <Label style={styles.name}>{name}</Label>
  </View>
);

/** How far the student has come in the subject, and where he can go on. */
export const ProgressCard = ({ record }: { record: ChapterRecord | null }) => {
  const bar = record ? progressBar(record) : [];
  return (
    <View style={styles.card}>
      <View style={styles.legend}>
        {parts.map((part) => (
          <Entry count={bar.find((segment) => segment.part === part)?.count} key={part} {...looks[part]} />
        ))}
        <PressArea onPress={() => dispatch(navigate('ChapterExerciseReport'))} style={styles.report}>
          <Label style={styles.reportText}>详细报告</Label>
          <IconFont color={colors.textFaint} name="san-jinru" size={12} />
        </PressArea>
      </View>
      {record && (
        <View aria-hidden style={styles.bar}>
          {bar.map(({ part, count, width }) => (
            <View key={part} style={[styles.segment, { width: `${width}%`, backgroundColor: looks[part].fill }]}>
              <Label numberOfLines={1} style={[styles.count, { color: looks[part].color }]}>
                {count}
              </Label>
            </View>
          ))}
        </View>
      )}
      {!!record?.chapter_name && (
        <PressArea onPress={() => goOn(record)} style={styles.goOn}>
          <Label numberOfLines={1} style={styles.goOnText}>
            继续答题：{record.chapter_name}
          </Label>
        </PressArea>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    marginTop: size(10),
    marginHorizontal: size(15),
    padding: size(15),
    paddingTop: size(5),
    gap: size(10),
    borderRadius: 8,
    backgroundColor: colors.card,
  },
  legend: { flexDirection: 'row', alignItems: 'center', gap: size(14) },
  entry: { flexDirection: 'row', alignItems: 'center', gap: size(5) },
  dot: { width: size(8), height: size(8), borderRadius: size(4) },
  name: { fontSize: font(12), color: colors.textSoft },
  report: { height: 40, marginLeft: 'auto', flexDirection: 'row', alignItems: 'center', gap: size(2) },
  reportText: { fontSize: font(12), color: colors.textFaint },
  bar: { height: size(18), borderRadius: size(9), flexDirection: 'row', overflow: 'hidden' },
  segment: { alignItems: 'center', justifyContent: 'center', flexShrink: 0 },
  count: { fontSize: font(12) },
  goOn: {
    minHeight: 40,
    paddingHorizontal: size(12),
    borderRadius: 4,
    backgroundColor: colors.brandSoft,
    justifyContent: 'center',
  },
  goOnText: { fontSize: font(14), color: colors.brand },
});
