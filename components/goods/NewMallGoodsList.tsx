/*
 * Stacks up to three groups of goods cards in one column. One helper builds the cards of every
 * group, so a press on any card ends in the same `goCommodityDetails`. The books and the divider
 * are drawn only when their list has entries, so `onLayoutOffset` stays silent while there are no
 * books.
 */
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import type { GoodsItem } from '../../services/goods';
import { DashedView } from '../defaultPages';
import { Label } from '../Label';
import { colors, font, size } from '../theme';
import { GoodsCard } from './GoodsCard';

interface NewMallGoodsListProps {
  goodsList: GoodsItem[];
  goodsBook?: GoodsItem[];
  /** Below a divider. */
  moreGoods?: GoodsItem[];
  /** Tells where the books lie. */
  onLayoutOffset?: (event: LayoutChangeEvent) => void;
  goCommodityDetails: (goods: GoodsItem) => void;
}

/** Cards of goods, then those of books, and under a divider those of more goods. */
export function NewMallGoodsList({
  goodsList,
  goodsBook = [],
  moreGoods = [],
  onLayoutOffset,
  goCommodityDetails,
}: NewMallGoodsListProps) {
  // An id may occur once within a list, as it is the React key. The same id may stand in two of
  // the lists, since each call gives an array of its own.
  const cards = (list: GoodsItem[]) =>
    list.map((goods) => <GoodsCard goods={goods} key={goods.id} onPress={goCommodityDetails} />);
  return (
    <View style={styles.list}>
      {cards(goodsList)}
      {goodsBook.length > 0 && (
        <View onLayout={onLayoutOffset} style={styles.list}>
          {cards(goodsBook)}
        </View>
      )}
      {moreGoods.length > 0 && (
        <View style={styles.divider}>
          <DashedView width={128} />
          <Label style={styles.more}>更多课程</Label>
          <DashedView width={128} />
        </View>
      )}
      {cards(moreGoods)}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: size(10) },
  divider: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingVertical: size(6) },
  more: { fontSize: font(12), color: colors.textFaint },
});
