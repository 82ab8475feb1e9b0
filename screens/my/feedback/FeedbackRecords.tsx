import { StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { SpacedList } from '../../../components/longLists/SpacedList';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { UnreadDot } from '../../../components/UnreadDot';
import { useArrived } from '../../../components/writing/useHeldForm';
import { sameId } from '../../../models/ids';
import type { FeedbackItem } from '../../../services/feedback';
import { TypeLabel } from './TypeLabel';

interface FeedbackRecordsProps {
  feedBookRecords: readonly FeedbackItem[];
  jumpToRecordDetail: (record: FeedbackItem) => void;
}

/** 反馈记录: what the student has written before. */
export function FeedbackRecords({ feedBookRecords, jumpToRecordDetail }: FeedbackRecordsProps) {
  useArrived(
    'feedback',
    feedBookRecords.map(({ content }) => content),
  );
  return (
    <SpacedList
      contentContainerStyle={styles.page}
      data={feedBookRecords}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <RecordCard onPress={() => jumpToRecordDetail(item)} record={item} />}
      space={size(12)}
    />
  );
}

const RecordCard = ({ record, onPress }: { record: FeedbackItem; onPress: () => void }) => {
  const { content, type_name, add_date, status, is_read } = record;
  return (
    <PressArea onPress={onPress} style={styles.card}>
      <UnreadDot isRead={is_read} />
      <View style={styles.row}>
        <Label numberOfLines={3} style={styles.content}>
          {content}
        </Label>
        <TypeLabel name={type_name} />
      </View>
      <View style={[styles.row, styles.foot]}>
        <Label style={styles.faint}>{add_date}</Label>
        {sameId(status, 0) && <Label style={styles.faint}>正在处理中...</Label>}
        {sameId(status, 1) && <Label style={styles.replied}>已回复</Label>}
      </View>
    </PressArea>
  );
};

const styles = StyleSheet.create({
  page: { padding: size(16) },
  card: { paddingHorizontal: size(16), borderRadius: 8, backgroundColor: colors.card },
  row: { paddingVertical: size(14), flexDirection: 'row', justifyContent: 'space-between', gap: size(12) },
  content: { flex: 1, fontSize: font(14), lineHeight: font(21), color: colors.text },
  foot: { paddingVertical: size(10), borderTopWidth: 1, borderTopColor: colors.line },
  faint: { fontSize: font(12), color: colors.textFaint },
  replied: { fontSize: font(12), color: colors.brand },
});
