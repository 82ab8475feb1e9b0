/*
 * Draws one article of the shop as a card that can be pressed as a whole: picture, name, a line of
 * prices and the sales of the last day. `priceLine` cuts the price into parts of a text and a
 * look, and the look chooses the style of each part. The numbers of buyers and of sales are left
 * out where `filterDataisNull` turns them down.
 */
import { StyleSheet, View } from 'react-native';
import { filterDataisNull } from '../../core/checks';
import { picture } from '../../core/settings';
import type { GoodsItem } from '../../services/goods';
import { Label } from '../Label';
import { PressArea } from '../PressArea';
import { RemotePicture } from '../RemotePicture';
import { colors, font, size } from '../theme';
import { priceLine } from './priceLine';

interface Props {
  goods: GoodsItem;
  onPress: (goods: GoodsItem) => void;
}

/**
 * The line through a former price can't be heard, so a screen reader gets it in words: '¥99' is
 * read as '原价¥99'. Look and text together are the key of a part, so no two parts of a line may
 * have both in common.
 */
export const GoodsCard = ({ goods, onPress }: Props) => (
  <PressArea onPress={() => onPress(goods)} style={styles.card}>
    <View style={styles.picture}>
      <RemotePicture resizeMode="stretch" source={{ uri: goods.main_big_image }} style={StyleSheet.absoluteFill} />
      {filterDataisNull(goods.buy_count) && (
        <Label numberOfLines={1} style={styles.buyers}>{`已有${goods.buy_count}人购买`}</Label>
      )}
    </View>
    <View style={styles.texts}>
      <Label numberOfLines={1} style={styles.name}>
        {goods.name}
      </Label>
      <View style={styles.price}>
        {priceLine(goods).map(({ text, look }) => (
          <Label
            accessibilityLabel={look === 'struck' ? `原价${text}` : undefined}
            key={look + text}
            numberOfLines={1}
            style={[styles.whole, prices[look]]}
          >
            {text}
          </Label>
        ))}
      </View>
    </View>
    <DailySales count={goods.daily_sales_count} />
  </PressArea>
);

/**
 * Gives back the result of the check itself when that is falsy. It has to be something that React
 * leaves out, such as false: a 0 would be drawn as bare text, which a View can't hold.
 */
const DailySales = ({ count }: { count: GoodsItem['daily_sales_count'] }) =>
  filterDataisNull(count) && (
    <View style={styles.sales}>
      <RemotePicture source={{ uri: picture('/rn/app/mall/hot.png') }} style={styles.hot} />
      <Label style={styles.salesText}>
        近24小时售出<Label style={styles.salesCount}>{count}</Label>份
      </Label>
    </View>
  );

const red = '#FF3B30';

/**
 * `sales` is absolute and takes no room in the row. The padding of `texts` keeps the name below
 * it: the flame ends at 8 + 12 = 20, while the name begins at 12 + 14 = 26.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    padding: size(12),
    gap: size(10),
    borderRadius: 8,
    backgroundColor: colors.card,
  },
  picture: { width: size(130), height: size(75), borderRadius: 6, overflow: 'hidden', justifyContent: 'flex-end' },
  buyers: {
    paddingHorizontal: size(6),
    lineHeight: size(18),
    fontSize: font(10),
    color: colors.textSoft,
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
  },
  texts: { flex: 1, paddingTop: size(14), justifyContent: 'space-between' },
  name: { fontSize: font(14), color: colors.text },
  price: { flexDirection: 'row', alignItems: 'baseline' },
  /** Only a former price may be cut: its look says so. */
  whole: { flexShrink: 0 },
  sales: { position: 'absolute', top: size(8), right: size(12), flexDirection: 'row', alignItems: 'center', gap: 2 },
  hot: { width: size(12), height: size(12) },
  salesText: { fontSize: font(10), color: colors.textFaint },
  salesCount: { fontWeight: 'bold', color: red },
});

/**
 * One entry for each look. They come after `whole` in the style list, so the `flexShrink` of 1 in
 * `struck` wins over the 0 there and the other parts keep their full width.
 */
const prices = StyleSheet.create({
  figure: { fontSize: font(16), fontWeight: 'bold', color: red },
  sign: { fontSize: font(11), fontWeight: 'bold', color: red },
  small: { marginLeft: 3, fontSize: font(11), fontWeight: 'bold', color: red },
  faint: { marginHorizontal: 3, fontSize: font(11), color: colors.textFaint },
  count: { fontSize: font(11), color: red },
  struck: {
    flexShrink: 1,
    marginLeft: 3,
    fontSize: font(11),
    color: colors.textFaint,
    textDecorationLine: 'line-through',
    textDecorationStyle: 'dotted',
  },
});
