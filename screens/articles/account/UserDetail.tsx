import { useState } from 'react';
import { Animated, Image, RefreshControl, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ArticleCard } from '../../../components/articles/ArticleCard';
import { useArticleChanges } from '../../../components/articles/useArticleChanges';
import { DefContents, Loading } from '../../../components/defaultPages';
import { ListFoot } from '../../../components/loading/ListFoot';
import { usePages } from '../../../components/loading/usePages';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { BackButton } from '../../../components/shell/StackHeader';
import { colors, size } from '../../../components/theme';
import { useSubmission } from '../../../components/useSubmission';
import { push, type RouteParams, useParams } from '../../../core/navigation';
import { routerNavigate } from '../../../core/pages';
import { dispatch, useSelector } from '../../../core/store';
import { sameId } from '../../../models/ids';
import { GetAccountInfo, GetInfoDetail } from '../../../services/articles';
import { AccountHead } from './AccountHead';

const pageSize = 10;

/** An account that publishes articles, with them. No page leads here. */
export function UserDetail() {
  const { accountId, fromPage } = useParams<'UserDetail'>();
  const userId = useSelector(({ app }) => app.user.id);
  const { top } = useSafeAreaInsets();
  const list = usePages(
    (page) => GetAccountInfo({ page, account_id: accountId, customer_id: userId }),
    [accountId, userId],
    {
      entries: (data) => (sameId(data?.code, 0) ? (data?.data?.info ?? []) : null),
      id: ({ info_id }) => info_id,
      isLast: (data) => (data?.data?.info ?? []).length < pageSize,
    },
  );
  useArticleChanges(list.changeAll);
  const { isSending, submit } = useSubmission();
  const [isPulled, setPulled] = useState(false);
  if (isPulled && list.state !== 'loading') setPulled(false);

  function open(name: 'ArticleDetail', params: RouteParams['ArticleDetail']) {
    if (fromPage !== 'articleDetail_Header') return void dispatch(push(name, params));
    const { accountId: account_id = accountId, infoId } = params;
    void submit(() => GetInfoDetail({ account_id, id: infoId, customer_id: userId }), {
      leadOn: () => routerNavigate(name, { accountId: account_id, infoId }, '文章详情'),
    });
  }

  const height = size(top > 20 ? 274 : 250);
  const [offset] = useState(() => new Animated.Value(0));
  const range = { inputRange: [-height, 0, height], extrapolateRight: 'clamp' as const };
  const picture = [
    { translateY: offset.interpolate({ ...range, outputRange: [height / 2, 0, -height] }) },
    { scale: offset.interpolate({ ...range, outputRange: [2, 1, 1] }) },
  ];
  const account = list.data?.data?.account;
  return (
    <View style={styles.page}>
      <Animated.View style={[styles.picture, { height, transform: picture }]}>
        <Image
          resizeMode="stretch"
          source={require('../../../app/assets/images/userDetail.png')}
          style={styles.drawn}
        />
      </Animated.View>
      <WhenLoaded isEmpty={() => false} loaded={list.loaded}>
        {(articles) => (
          <Animated.FlatList
            ListEmptyComponent={<DefContents msg="当前账户没有发布文章" />}
            ListFooterComponent={
              articles.length > 0 ? (
                <ListFoot list={list} words={{ more: '', loading: '正在加载更多...', end: '我是有底线的' }} />
              ) : undefined
            }
            ListHeaderComponent={
              account ? <AccountHead account={account} onFollowed={() => list.reload()} /> : undefined
            }
            contentContainerStyle={[styles.content, { paddingTop: top + size(44) }]}
            data={articles}
            keyExtractor={({ info_id }) => String(info_id)}
            onEndReached={() => list.state === 'loaded' && void list.more()}
            onEndReachedThreshold={0.1}
            onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], { useNativeDriver: true })}
            refreshControl={
              <RefreshControl
                colors={[colors.brand]}
                onRefresh={() => {
                  setPulled(true);
                  list.reload(1);
                }}
                refreshing={isPulled}
                tintColor={colors.brand}
              />
            }
            renderItem={({ item }) => <ArticleCard item={item} jumpFunction={open} />}
            showsVerticalScrollIndicator={false}
          />
        )}
      </WhenLoaded>
      {isSending && <Loading bgColor={colors.card} />}
      <View style={[styles.bar, { paddingTop: top }]}>
        <BackButton backColor="#000000" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  picture: { position: 'absolute', top: 0, left: 0, right: 0 },
  drawn: { width: '100%', height: '100%' },
  content: { alignItems: 'center' },
  bar: { position: 'absolute', top: 0, left: 0, paddingLeft: size(2) },
});
