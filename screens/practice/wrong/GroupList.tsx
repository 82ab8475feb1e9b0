import { FlatList, StyleSheet, View } from 'react-native';
import { DefContents } from '../../../components/defaultPages';
import { FoldCard, FoldLines } from '../../../components/question/review/FoldCard';
import { size } from '../../../components/theme';
import type { Id } from '../../../models/app/records';
import { entries } from '../../../models/replies';
import type { ReviewGroup } from '../../../services/tikuReading';
import { hasParts, isWhole } from './book';
import { Chip } from './Chip';

/** Which part of a group is practised; none: all of it. */
export interface Portion {
  knowledge_id?: Id;
  section_id?: Id;
  paper_id?: Id;
}

interface GroupListProps {
  groups: ReviewGroup[];
  /** The place of the open group. */
  open: number | null;
  onToggle(place: number): void;
  onPractise(group: ReviewGroup, portion?: Portion): void;
}

/** The chapters and papers in which the user made mistakes. */
export const GroupList = ({ groups, open, onToggle, onPractise }: GroupListProps) => (
  <FlatList
    contentContainerStyle={styles.content}
    data={groups}
    extraData={open}
    keyExtractor={(_, index) => String(index)}
    ListEmptyComponent={<DefContents msg="暂无数据" />}
    renderItem={({ item, index }) => (
      <FoldCard
        count={Number(item.q_count) ? item.q_count : item.count}
        icon={index === open && hasParts(item) ? 'san-zhedie' : 'san-jinru'}
        isOpen={index === open}
        name={item.chapter_name}
        onPress={() => (isWhole(item) ? onPractise(item) : onToggle(index))}
      >
        {entries(item.knowledge_list) && (
          <View style={styles.points}>
            {item.knowledge_list?.map((point) => (
              <Chip
                key={point.knowledge_id}
                onPress={() => onPractise(item, point)}
                text={`${point.knowledge_name}(${point.q_count ?? 0})`}
              />
            ))}
          </View>
        )}
        <FoldLines group={item} onOpen={(part) => onPractise(item, part)} />
      </FoldCard>
    )}
  />
);

const styles = StyleSheet.create({
  content: { paddingBottom: size(30) },
  points: { paddingBottom: size(15), flexDirection: 'row', flexWrap: 'wrap', gap: size(10) },
});
