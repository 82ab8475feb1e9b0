import { StyleSheet, View } from 'react-native';
import type { RouteParams } from '../../core/navigation';
import { dispatch } from '../../core/store';
import type { Article } from '../../services/articles';
import { colors, size } from '../theme';
import { ArticleFoot } from './ArticleFoot';
import { ArticlePoll } from './ArticlePoll';
import { ArticlePictures, ArticleText, ArticleVideo } from './bodies';

interface ArticleCardProps {
  item: Article;
  /** Where the article's page says it was opened from. */
  pageIndex?: number;
  /** Opens a page. Without it the card leads nowhere. */
  jumpFunction?: (routeName: 'ArticleDetail', params: RouteParams['ArticleDetail']) => void;
}

const bodies = { 1: ArticlePictures, 3: ArticleText, 4: ArticleVideo, 5: ArticlePoll };

/** An article in a list. */
export function ArticleCard({ item, pageIndex, jumpFunction }: ArticleCardProps) {
  const Body = bodies[Number(item.info_type) as keyof typeof bodies];
  function open() {
    if (!jumpFunction) return;
    jumpFunction('ArticleDetail', {
      accountId: item.account_id,
      accountName: item.account_name,
      publishTime: item.publish_time,
      majorId: item.major_id,
      infoId: item.info_id,
      fromPage: pageIndex,
    });
    void dispatch({ type: 'app/addInfoData', payload: { type: 0, information_id: item.info_id } });
  }
  return (
    <View style={styles.card}>
      {Body && <Body item={item} onOpen={open} />}
      <ArticleFoot item={item} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: size(343),
    marginBottom: size(16),
    paddingVertical: size(16),
    borderRadius: size(14),
    backgroundColor: colors.card,
  },
});
