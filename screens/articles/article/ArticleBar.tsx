import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { countText, LikeButton } from '../../../components/articles/LikeButton';
import { newShareArtile } from '../../../components/articles/share';
import { tellArticle } from '../../../components/articles/tellArticle';
import { WriteBox } from '../../../components/comments/WriteBox';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { filterDataisNull } from '../../../core/checks';
import type { ArticleDetail } from '../../../services/articles';

/** At the foot of the page: to comment on the article, to like it and to share it. */
export function ArticleBar({ article, onComment }: { article: ArticleDetail; onComment: () => void }) {
  const { bottom } = useSafeAreaInsets();
  function share() {
    tellArticle('ForwardArticle', article);
    void newShareArtile(article);
  }
  return (
    <View style={[styles.bar, { height: size(50) + bottom, paddingBottom: bottom }]}>
      <WriteBox onPress={onComment} />
      <View style={styles.space} />
      {filterDataisNull(article.count) && (
        <PressArea accessibilityLabel={`评论 ${countText(article.count)}`} onPress={onComment} style={styles.control}>
          <IconFont color={colors.textFaint} name="xiaoxi1" size={size(18)} />
          <Label style={styles.text}>{countText(article.count)}</Label>
        </PressArea>
      )}
      {filterDataisNull(article.upvote_count) && <LikeButton item={article} />}
      <PressArea accessibilityLabel="分享" leadsOut onPress={share} style={styles.control}>
        <IconFont color={colors.textFaint} name="fenxiang2" size={size(18)} />
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    paddingLeft: size(16),
    paddingRight: size(8),
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: 1,
    borderTopColor: colors.line,
    backgroundColor: colors.card,
  },
  space: { flex: 1 },
  control: { height: '100%', paddingHorizontal: size(8), flexDirection: 'row', alignItems: 'center', gap: size(4) },
  text: { fontSize: font(12), color: colors.textFaint },
});
