import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ArticleCard } from '../../../components/articles/ArticleCard';
import { BlockHeader } from '../../../components/BlockHeader';
import { DefContents } from '../../../components/defaultPages';
import { AfterAMoment } from '../../../components/loading/AfterAMoment';
import { ListFoot } from '../../../components/loading/ListFoot';
import { Spinner } from '../../../components/loading/Spinner';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { reach } from '../../../components/PressArea';
import { TabStrip } from '../../../components/TabStrip';
import { colors, font, size } from '../../../components/theme';
import { push } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import { useFeed } from './useFeed';

interface ArticleFeedProps {
  /** How often the tab was pressed: each press begins the feed anew. */
  presses: number;
  /** With the articles, the tab loads again what else has failed. */
  onRetry: () => void;
}

/** The articles of the major, by category. */
export function ArticleFeed({ presses, onRetry }: ArticleFeedProps) {
  const { height } = useWindowDimensions();
  const { list, categories, place, hasChosen, choose } = useFeed(presses);
  // While the articles are away, the page must not become shorter and move under the reader's finger.
  const keepsPlace = hasChosen || (list.page === 0 && list.state === 'loading');
  const retry = () => {
    list.retry();
    onRetry();
  };
  return (
    <View style={keepsPlace && { minHeight: height }}>
      <BlockHeader title="热点资讯" />
      {categories.length > 0 && (
        <TabStrip
          chosenId={place}
          entries={categories.map((category, id) => ({ ...category, id }))}
          rowStyle={styles.row}
          style={styles.categories}
          tab={(category) => ({
            name: category.name,
            hitSlop: reach(size(28)),
            mark: null,
            onPress: () => choose(category, category.id),
            style: [styles.category, category.id === place && styles.chosen],
            nameStyle: styles.name,
            chosenStyle: styles.chosenName,
          })}
        />
      )}
      <View style={styles.articles}>
        <WhenLoaded
          empty={<DefContents msg="当前没有资讯内容！" type="live" />}
          loaded={{ ...list.loaded, reload: retry }}
          loading={
            <>
              <View style={styles.loading}>
                <AfterAMoment>
                  <Spinner />
                </AfterAMoment>
              </View>
              {[1, 2, 3].map((card) => (
                <View key={card} style={styles.waiting} />
              ))}
            </>
          }
        >
          {(articles) => (
            <>
              {articles.map((article) => (
                <ArticleCard
                  item={article}
                  jumpFunction={(name, params) => dispatch(push(name, params))}
                  key={article.info_id}
                  pageIndex={list.page}
                />
              ))}
              <ListFoot
                list={{ ...list, retry }}
                words={{ more: '更多精彩点击继续...', loading: '加载中...', end: '已经到底了哦' }}
              />
            </>
          )}
        </WhenLoaded>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  /** From edge to edge of the screen. */
  categories: { flexGrow: 0, marginHorizontal: -size(16), marginTop: size(12) },
  row: { paddingLeft: size(16), paddingRight: size(6) },
  category: {
    height: size(28),
    marginRight: size(10),
    paddingHorizontal: size(14),
    borderRadius: size(14),
    backgroundColor: colors.card,
  },
  chosen: { backgroundColor: colors.chosen },
  name: { fontSize: font(12) },
  chosenName: { color: colors.brand },
  articles: { marginTop: size(12) },
  waiting: { height: size(180), marginBottom: size(16), borderRadius: size(14), backgroundColor: colors.waiting },
  loading: { height: size(40), alignItems: 'center', justifyContent: 'center', backgroundColor: '#F8F8F8' },
});
