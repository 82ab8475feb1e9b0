import { useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  View,
} from 'react-native';
import { CommentBlock, type CommentHandle } from '../../../components/comments/CommentBlock';
import { Loading } from '../../../components/defaultPages';
import { ListFoot } from '../../../components/loading/ListFoot';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { StackHeader } from '../../../components/shell/StackHeader';
import { colors, size } from '../../../components/theme';
import { useWriter } from '../../../components/writing/PageWriter';
import { useParams } from '../../../core/navigation';
import { getState } from '../../../core/store';
import { isSignedIn } from '../../../models/app/rights';
import type { Id } from '../../../services/records';
import { AdvertsAbove } from './AdvertsAbove';
import { ArticleBar } from './ArticleBar';
import { ArticleHead } from './ArticleHead';
import { TopAdvert } from './TopAdvert';
import { useArticle } from './useArticle';
import { useArticleAdverts } from './useArticleAdverts';

const kinds: Record<number, string> = { 1: '图文', 3: '文章', 4: '视频', 5: '投票' };

/** So near to the end, the next comments are asked for. */
const nearEnd = 20;

/** 资讯: an article with its comments. What a student is writing there waits for him when his sign-in ends. */
export function ArticleDetail() {
  const { infoId } = useParams<'ArticleDetail'>();
  const writer = useWriter();
  return <ArticleView infoId={infoId} key={`${infoId} ${writer.id}`} />;
}

function ArticleView({ infoId }: { infoId: Id }) {
  const { loaded, turn, comments, renew } = useArticle(infoId);
  const adverts = useArticleAdverts(infoId, turn);
  const [isFull, setFull] = useState(false);
  const [isPinned, setPinned] = useState(false);
  const content = useRef<ScrollViewInstance>(null);
  const block = useRef<CommentHandle>(null);
  const tops = useRef({ advert: Number.POSITIVE_INFINITY, comments: 0 });

  function showFull(next: boolean) {
    content.current?.scrollTo({ y: 0, animated: false });
    setFull(next);
  }
  function comment() {
    // Whom the sign-in sends back reads on where he was.
    if (isSignedIn(getState().app)) content.current?.scrollTo({ y: tops.current.comments, animated: true });
    block.current?.write();
  }
  function scroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, layoutMeasurement, contentSize } = nativeEvent;
    setPinned(contentOffset.y > tops.current.advert);
    const isAtEnd = layoutMeasurement.height + contentOffset.y >= contentSize.height - nearEnd;
    if (isAtEnd && !isFull && comments.state === 'loaded') void comments.more();
  }

  return (
    <View style={styles.all}>
      {!isFull && <StackHeader title={kinds[Number(loaded.data?.info_type)] ?? '标题'} />}
      <View style={styles.content}>
        <WhenLoaded loaded={loaded} loading={<Loading msg="正在加载，请稍后！" />}>
          {(article) => (
            <>
              <ScrollView
                keyboardShouldPersistTaps="handled"
                onScroll={scroll}
                ref={content}
                scrollEnabled={!isFull}
                scrollEventThrottle={16}
              >
                <ArticleHead
                  advert={
                    adverts.top && (
                      // Its place stays while it is pinned: the text must not move under the reader.
                      <View
                        onLayout={({ nativeEvent }) => {
                          tops.current.advert = nativeEvent.layout.y;
                        }}
                        style={styles.advert}
                      >
                        {!isPinned && <TopAdvert adverts={adverts} />}
                      </View>
                    )
                  }
                  article={article}
                  isFull={isFull}
                  onFullScreen={showFull}
                />
                <View
                  onLayout={({ nativeEvent }) => {
                    tops.current.comments = nativeEvent.layout.y;
                  }}
                >
                  <CommentBlock
                    comments={comments.entries}
                    foot={
                      <ListFoot
                        list={comments}
                        words={{ more: '', loading: '正在加载更多...', end: '没有更多数据了！' }}
                      />
                    }
                    infoId={infoId}
                    onWritten={renew}
                    ref={block}
                  />
                </View>
              </ScrollView>
              {!isFull && <ArticleBar article={article} onComment={comment} />}
            </>
          )}
        </WhenLoaded>
      </View>
      {!isFull && <AdvertsAbove adverts={adverts} isPinned={isPinned} />}
    </View>
  );
}

const styles = StyleSheet.create({
  all: { flex: 1 },
  content: { flex: 1, backgroundColor: colors.page },
  advert: { height: size(80) },
});
