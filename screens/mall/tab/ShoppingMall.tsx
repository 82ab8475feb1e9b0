import { useEffect, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { GlobalModal } from '../../../components/adverts/GlobalModal';
import { openAnnouncement } from '../../../components/adverts/openAnnouncement';
import { DefContents, Loading } from '../../../components/defaultPages';
import { NewMallGoodsList } from '../../../components/goods/NewMallGoodsList';
import { openMallGoods } from '../../../components/goods/openMallGoods';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { MarkedTab } from '../../../components/MarkedTab';
import { RemotePicture } from '../../../components/RemotePicture';
import { ModalDropdown } from '../../../components/tabHeader/ModalDropdown';
import { colors, font, size } from '../../../components/theme';
import { UniversalBar } from '../../../components/UniversalBar';
import { useTabBasics } from '../../../components/useTabBasics';
import { useTabPress } from '../../../components/useTabPress';
import { mapData, succeeded } from '../../../core/requests';
import { picture } from '../../../core/settings';
import { useSelector } from '../../../core/store';
import { sameId } from '../../../models/ids';
import { os } from '../../../platform/os';
import { type GoodsItem, type GoodsPack, newPayGoodsPackList } from '../../../services/goods';
import type { Id } from '../../../services/records';
import { steadySales } from './salesRecord';

async function loadPack(majorId: Id) {
  const reply = await newPayGoodsPackList({ majorId, platform: os === 'ios' ? '2' : '1' });
  const pack = succeeded(reply) && reply.data ? await steadySales(reply.data, majorId) : undefined;
  return mapData(reply, () => pack);
}

/** 选课: what the school sells for the current major, and below that for others. */
export function ShoppingMall() {
  const barHeight = useSelector((state) => state.app.barHeight);
  const userId = useSelector((state) => state.app.user.id);
  const majorId = useSelector((state) => state.app.currentMajor.majorId);
  const [presses, setPresses] = useState(0);
  useTabBasics([majorId, userId, presses]);
  const pack = useLoaded(() => loadPack(majorId ?? ''), [majorId]);
  useTabPress(() => {
    setPresses(presses + 1);
    pack.reload();
  });
  return (
    <UniversalBar barHeight={barHeight} bgColor={colors.page}>
      <ModalDropdown originalPage="商城" />
      <WhenLoaded
        empty={<NoGoods />}
        failedIsEmpty="refused"
        loaded={pack}
        loading={<Loading msg="正在加载，请稍后！" />}
      >
        {(goods) => <Shelves key={majorId} majorId={majorId} pack={goods} />}
      </WhenLoaded>
      <GlobalModal goPop={openAnnouncement} pageName="mall" />
    </UniversalBar>
  );
}

const NoGoods = () => <DefContents msg="暂无商品数据" />;

function Shelves({ pack, majorId }: { pack: GoodsPack; majorId: Id | null | undefined }) {
  const { goods_list, book_goods } = pack;
  const [shown, setShown] = useState(0);
  const content = useRef<ScrollViewInstance>(null);
  const booksAt = useRef(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new load begins at the top.
  useEffect(() => {
    setShown(0);
    content.current?.scrollTo({ y: 0, animated: true });
  }, [pack]);

  const isOfMajor = ({ major_id }: GoodsItem) => sameId(major_id, majorId);
  const [goods, others] = [goods_list.filter(isOfMajor), goods_list.filter((item) => !isOfMajor(item))];
  const tabs = [...(goods_list.length > 0 ? ['课程'] : []), ...(book_goods.length > 0 ? ['图书教辅'] : [])];
  const hasTabs = tabs.length > 1;

  return (
    <>
      <View style={styles.tabs}>
        {tabs.map((name, place) => (
          <MarkedTab
            chosenStyle={styles.chosen}
            isChosen={place === shown}
            key={name}
            mark={<RemotePicture source={{ uri: picture('/rn/app/mall/underline.png') }} style={styles.mark} />}
            name={name}
            nameStyle={styles.tab}
            onPress={() => {
              if (!hasTabs) return;
              setShown(place);
              content.current?.scrollTo({ y: place ? booksAt.current : 0, animated: true });
            }}
          />
        ))}
      </View>
      {goods.length + book_goods.length > 0 ? (
        <ScrollView
          contentContainerStyle={styles.content}
          onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
            // A few books may never reach the top.
            const end = Math.max(1, Math.floor(contentSize.height - layoutMeasurement.height));
            if (hasTabs) setShown(contentOffset.y >= Math.min(booksAt.current, end) ? 1 : 0);
          }}
          ref={content}
          scrollEventThrottle={16}
        >
          <NewMallGoodsList
            goCommodityDetails={openMallGoods}
            goodsBook={book_goods}
            goodsList={goods}
            moreGoods={others}
            onLayoutOffset={({ nativeEvent }) => {
              booksAt.current = nativeEvent.layout.y;
            }}
          />
        </ScrollView>
      ) : (
        <NoGoods />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  tabs: { height: size(44), paddingHorizontal: size(4), flexDirection: 'row' },
  tab: { fontSize: font(15), color: colors.textSoft },
  chosen: { fontWeight: 'bold', color: colors.text },
  mark: { position: 'absolute', bottom: size(4), width: size(18), height: size(6) },
  content: { paddingHorizontal: size(15), paddingBottom: size(110) },
});
