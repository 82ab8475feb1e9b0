import { FlatList, StyleSheet, View } from 'react-native';
import { filterDataisNull } from '../../../core/checks';
import type { Count, Id } from '../../../services/records';
import { IconFont } from '../../IconFont';
import { Label } from '../../Label';
import { PressArea } from '../../PressArea';
import { colors, font, size } from '../../theme';

export interface TestRecord {
  id: Id;
  starttime?: string;
  /** Of a chapter test: the accuracy in per cent. */
  chaptertest_ans?: Count | null;
  /** Of a paper: the score. */
  exam_value?: Count | null;
}

interface Props<R extends TestRecord> {
  /** "zj" for chapter tests; any other shows scores. */
  testType?: string;
  list: readonly R[];
  seeTestrecord: (record: R) => void;
  delModal: (id: Id) => void;
}

function resultText({ chaptertest_ans, exam_value }: TestRecord, isChapterTest: boolean) {
  if (!isChapterTest) return `${Math.abs(Number(exam_value) || 0)}分`;
  return filterDataisNull(chaptertest_ans) ? `${Math.round(Number(chaptertest_ans))}%` : '0';
}

/** The tests taken so far, each with its result. */
export function Record<R extends TestRecord>({ testType, list, seeTestrecord, delModal }: Props<R>) {
  const isChapterTest = testType === 'zj';
  return (
    <View style={styles.card}>
      <Label style={styles.title}>
        测试记录 <Label style={styles.unit}>{isChapterTest ? '正确率（%）' : '单位（分）'}</Label>
      </Label>
      <FlatList
        data={list}
        keyExtractor={({ id }) => String(id)}
        ListEmptyComponent={<Label style={styles.empty}>暂无测试记录</Label>}
        renderItem={({ item, index }) => (
          <View style={[styles.row, index < list.length - 1 && styles.divided]}>
            <Label style={styles.time}>{item.starttime}</Label>
            <Label style={styles.result}>{resultText(item, isChapterTest)}</Label>
            <PressArea onPress={() => seeTestrecord(item)} style={styles.button}>
              <Label style={styles.see}>查看</Label>
            </PressArea>
            <PressArea accessibilityLabel="删除" onPress={() => delModal(item.id)} style={styles.button}>
              <IconFont color="#CCCCCC" name="san-shanchu" size={14} />
            </PressArea>
          </View>
        )}
        showsVerticalScrollIndicator={false}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexShrink: 1,
    marginHorizontal: size(15),
    marginVertical: size(20),
    borderRadius: 10,
    backgroundColor: colors.card,
  },
  title: { marginLeft: size(20), marginTop: size(20), fontSize: font(16), fontWeight: 'bold', color: colors.text },
  unit: { fontSize: font(12), fontWeight: 'normal', color: colors.textFaintest },
  empty: { fontSize: font(18), lineHeight: size(50), color: colors.text, textAlign: 'center' },
  row: {
    height: size(44),
    marginHorizontal: size(20),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  divided: { borderBottomWidth: 1, borderBottomColor: colors.line },
  time: { width: size(160), fontSize: font(14), color: colors.text },
  result: { width: size(50), fontSize: font(14), color: colors.orange, textAlign: 'center' },
  button: { height: '100%', paddingHorizontal: size(8), justifyContent: 'center' },
  see: { fontSize: font(14), color: colors.brand },
});
