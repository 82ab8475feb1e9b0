import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CommentBlock } from '../../../components/comments/CommentBlock';
import { MarkedTab } from '../../../components/MarkedTab';
import { question } from '../../../components/richText/filters';
import { RichText } from '../../../components/richText/RichText';
import { colors, size } from '../../../components/theme';
import type { CategoryDetail } from '../../../services/documents';
import type { Id } from '../../../services/records';

interface CategoryTabsProps {
  category: CategoryDetail;
  categoryId: Id;
  /** The school has a new comment. */
  onComment: () => void;
}

const margin = size(15);

/** The introduction, where there is one, and what students say. */
export function CategoryTabs({ category, categoryId, onComment }: CategoryTabsProps) {
  const { data_Introduction: introduction, comments } = category;
  const tabs = introduction ? ['资料介绍', '评论'] : ['评论'];
  const [choice, choose] = useState('资料介绍');
  const chosen = introduction ? choice : '评论';
  return (
    <View style={styles.block}>
      <View accessibilityRole="tablist" style={styles.tabs}>
        {tabs.map((tab) => (
          <MarkedTab
            chosenStyle={styles.chosen}
            isChosen={tab === chosen}
            key={tab}
            name={tab}
            onPress={() => choose(tab)}
          />
        ))}
      </View>
      {chosen === '评论' ? (
        <CommentBlock comments={comments} infoId={categoryId} onWritten={onComment} source="download" />
      ) : (
        <View style={styles.introduction}>
          <RichText html={String(introduction)} look={question} room={(window) => window - 2 * margin} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: size(10), backgroundColor: colors.card },
  tabs: { paddingHorizontal: size(4), flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: colors.line },
  introduction: { padding: margin },
  chosen: { fontWeight: 'bold', color: colors.brand },
});
