import type { ReactNode } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { DefContents } from '../../components/defaultPages';
import { size } from '../../components/theme';
import type { ReviewGroup } from '../../services/mistakes';
import { FoldCard } from './review/FoldCard';

interface GroupCardsProps {
  groups: ReviewGroup[];
  /** The place of the open group. */
  open: number | null;
  /** The arrow of such a group points up while it is open. */
  folds(group: ReviewGroup): boolean;
  onPress(group: ReviewGroup, place: number): void;
  /** What stands under the name of the open group. */
  inside(group: ReviewGroup): ReactNode;
}

/** Chapters and papers with questions to look at again, a card each. */
export const GroupCards = ({ groups, open, folds, onPress, inside }: GroupCardsProps) => (
  <FlatList
    contentContainerStyle={styles.content}
    data={groups}
    extraData={open}
    keyExtractor={(_, index) => String(index)}
    ListEmptyComponent={<DefContents msg="暂无数据" />}
    renderItem={({ item, index }) => (
      <FoldCard
        count={Number(item.q_count) ? item.q_count : item.count}
        icon={index === open && folds(item) ? 'san-zhedie' : 'san-jinru'}
        isOpen={index === open}
        name={item.chapter_name || item.paper_name}
        onPress={() => onPress(item, index)}
      >
        {inside(item)}
      </FoldCard>
    )}
  />
);

const styles = StyleSheet.create({ content: { paddingBottom: size(30) } });
