import { FlatList, StyleSheet } from 'react-native';
import { DefContents } from '../../../components/defaultPages';
import { flattenSet, type Question, type QuestionGroup } from '../../../components/question/rules';
import { colors } from '../../../components/theme';
import type { Count } from '../../../services/records';
import { ReviewCard } from './ReviewCard';

interface ErrTestlistViewProps {
  /** Missing, it shows the empty page; an empty list leaves that to the screen. */
  errTest: QuestionGroup[] | undefined;
  /** 0 lists mistakes, with the student's answers; 1 collected questions, without them. */
  isCollect: Count;
  /** Gets the place of the question's group, its place in the group and the question. */
  goErrtest(groupIndex: number, place: number, question: Question): void;
  withoutCounts?: boolean;
}

/** Questions to look at again, a card each. */
export function ErrTestlistView({ errTest, isCollect, goErrtest, withoutCounts }: ErrTestlistViewProps) {
  if (!errTest) return <DefContents msg="暂无记录！" type={Number(isCollect) === 0 ? 'ct' : 'sc'} />;
  return (
    <FlatList
      contentContainerStyle={styles.content}
      data={flattenSet(errTest)}
      initialNumToRender={4}
      keyExtractor={({ key }) => String(key)}
      renderItem={({ item }) => (
        <ReviewCard
          onPress={() => goErrtest(item.groupIndex, item.place, item)}
          question={item}
          showsCounts={!withoutCounts}
          showsGiven={Number(isCollect) < 1}
        />
      )}
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: colors.page },
  content: { paddingBottom: 50 },
});
