import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ArticlePoll } from '../../../components/articles/ArticlePoll';
import { ArticlePictures } from '../../../components/articles/bodies';
import { Published } from '../../../components/articles/Published';
import { Label } from '../../../components/Label';
import { colors, font, size } from '../../../components/theme';
import { InlineVideo } from '../../../player/InlineVideo';
import type { ArticleDetail } from '../../../services/articles';
import { ArticleLinks } from './ArticleLinks';
import { RichBody } from './RichBody';

interface ArticleHeadProps {
  article: ArticleDetail;
  /** Its video fills the window: nothing else is here then. */
  isFull: boolean;
  onFullScreen: (isFull: boolean) => void;
  /** Stands above the article's body. */
  advert: ReactNode;
}

/** The whole article. */
export function ArticleHead({ article, isFull, onFullScreen, advert }: ArticleHeadProps) {
  const type = Number(article.info_type);
  const { links } = article;
  return (
    <View style={!isFull && styles.head}>
      {!isFull && (
        <View style={styles.top}>
          {!!article.info_title && <Label style={styles.title}>{article.info_title}</Label>}
          <Published item={article} />
        </View>
      )}
      {!isFull && advert}
      {type === 1 && <ArticlePictures item={article} />}
      {type === 3 && <RichBody html={article.content} />}
      {type === 4 && !isFull && <Label style={styles.text}>{article.content}</Label>}
      {type === 4 && !!article.info_video && (
        <InlineVideo onFullScreen={onFullScreen} style={styles.video} url={article.info_video} />
      )}
      {type === 5 && (
        <View style={styles.poll}>
          <ArticlePoll item={article} />
        </View>
      )}
      {!isFull && <ArticleLinks links={links} />}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { marginBottom: size(16), paddingVertical: size(16), gap: size(14), backgroundColor: colors.card },
  top: { paddingHorizontal: size(16), gap: size(8) },
  title: { fontSize: font(18), lineHeight: size(26), fontWeight: 'bold', color: colors.text },
  text: { paddingHorizontal: size(16), fontSize: font(14), lineHeight: size(22), color: colors.text },
  video: { width: size(343), height: size(192), alignSelf: 'center', borderRadius: size(8) },
  poll: { marginHorizontal: size(16) },
});
