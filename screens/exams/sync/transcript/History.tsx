import { StyleSheet, View } from 'react-native';
import { IconFont } from '../../../../components/IconFont';
import { Label } from '../../../../components/Label';
import { PressArea } from '../../../../components/PressArea';
import { colors, font, size } from '../../../../components/theme';
import { currencyDate } from '../../../../core/dates';
import type { TestReportRecord } from '../../../../services/chapterTests';
import { keyOf, resultOf } from './records';

interface Props {
  records: readonly TestReportRecord[];
  onOpen: (record: TestReportRecord) => void;
  onDelete: (record: TestReportRecord) => void;
}

/** The latest tests, the newest first. */
export const History = ({ records, onOpen, onDelete }: Props) => (
  <View style={styles.block}>
    <View style={styles.head}>
      <Label style={styles.title}>历史记录</Label>
      <Label style={styles.note}>近20次测试记录</Label>
    </View>
    <View style={styles.row}>
      {['日期', '正确率/分数', '题量'].map((name) => (
        <Label key={name} style={[styles.cell, styles.note]}>
          {name}
        </Label>
      ))}
      <View style={styles.actions} />
    </View>
    {records.map((record) => (
      <View key={keyOf(record)} style={[styles.row, styles.line]}>
        <Label style={styles.cell}>{currencyDate(record.starttime, 6)}</Label>
        <Label style={[styles.cell, styles.green]}>{resultOf(record)}</Label>
        <Label style={styles.cell}>{record.done_question_count || 0}道</Label>
        <View style={styles.actions}>
          <PressArea accessibilityRole="link" onPress={() => onOpen(record)} style={styles.action}>
            <Label style={[styles.text, styles.green]}>详情</Label>
          </PressArea>
          <PressArea accessibilityLabel="删除" onPress={() => onDelete(record)} style={styles.action}>
            <IconFont color={colors.textSoft} name="shanchu" size={16} />
          </PressArea>
        </View>
      </View>
    ))}
  </View>
);

const text = { fontSize: font(14), color: colors.text };
const styles = StyleSheet.create({
  block: { paddingHorizontal: size(16), paddingVertical: size(16), backgroundColor: colors.card },
  head: { marginBottom: size(8), flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
  note: { fontSize: font(12), color: colors.textFaint },
  row: { height: Math.max(44, size(44)), flexDirection: 'row', alignItems: 'center' },
  line: { borderTopWidth: 1, borderTopColor: colors.line },
  text,
  cell: { ...text, flex: 1 },
  green: { color: colors.brand },
  actions: { width: size(84), marginRight: -12, flexDirection: 'row', justifyContent: 'flex-end' },
  action: { height: 44, minWidth: 40, alignItems: 'center', justifyContent: 'center' },
});
