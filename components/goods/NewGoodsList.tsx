/*
 * Draws a column of cards, each with a picture, a name, a description and a foot with the price.
 * `type` decides about more than the title: beside a lesson the foot begins with a tag about
 * service after the sale, elsewhere it ends with the number of buyers. A price is shown only where
 * `isPriced` allows it, and it is the one after the discount. Pressing a card hands its goods to
 * the page, which decides where that leads.
 */
import { Image, StyleSheet, View } from 'react-native';
import { filterDataisNull } from '../../core/checks';
import type { GoodsItem } from '../../services/goods';
import { Card } from '../Card';
import { Label } from '../Label';
import { PressArea } from '../PressArea';
import { RemotePicture } from '../RemotePicture';
import { colors, font, size } from '../theme';
import { isPriced, shortPrice } from './priceLine';

interface NewGoodsListProps {
  /** "live" beside a lesson: without a title and the number of buyers. "rm" is titled "热门课程", any other "更多课程". */
  type: string;
  /** Keeps a distance above the list. */
  isDividingline?: boolean;
  /**
   * The ids are the keys of the cards and have to differ within the list. An empty list doesn't
   * hide the title, so a page that wants neither has to leave the whole component out.
   */
  goodList: readonly GoodsItem[];
  /**
   * Gets the whole item, though a page may need only a part: `GoodsSheet` takes just the id.
   */
  goCommodityDetails: (goods: GoodsItem) => void;
}

/** Goods with a picture and a short description each. */
export const NewGoodsList = ({ type, isDividingline, goodList, goCommodityDetails }: NewGoodsListProps) => (
  <View style={[styles.list, isDividingline && styles.apart]}>
    {type !== 'live' && <Label style={styles.title}>{type === 'rm' ? '热门课程' : '更多课程'}</Label>}
    {goodList.map((goods) => (
      <Card color={colors.card} key={goods.id} radius={8}>
        <PressArea onPress={() => goCommodityDetails(goods)} style={styles.card}>
          <View style={styles.picture}>
            <Image source={require('../../app/assets/images/goods/unload.png')} style={styles.placeholder} />
            <RemotePicture
              resizeMode="stretch"
              source={{ uri: goods.main_big_image }}
              style={StyleSheet.absoluteFill}
            />
          </View>
          <View style={styles.texts}>
            <Label numberOfLines={1} style={styles.name}>
              {goods.name}
            </Label>
            <Label numberOfLines={1} style={styles.desc}>
              {goods.desc}
            </Label>
            <View style={styles.foot}>
              {type === 'live' && <Label style={styles.tag}>售后保障</Label>}
              {isPriced(goods) && (
                <Label style={styles.price}>
                  <Label style={styles.sign}>¥</Label>
                  {shortPrice(goods.after_discount_price)}
                </Label>
              )}
              {type !== 'live' && filterDataisNull(goods.buy_count) && (
                <Label numberOfLines={1} style={styles.buyers}>
                  已有<Label style={styles.buyCount}>{goods.buy_count}</Label>人购买
                </Label>
              )}
            </View>
          </View>
        </PressArea>
      </Card>
    ))}
  </View>
);

/**
 * `placeholder` has the same size as `picture`, and the remote picture lies over it, so the card
 * keeps its shape while that one loads or when it fails. `foot` takes the height that is left and
 * sets its content at the bottom. In it only `buyers` may shrink: in a narrow row the number of
 * buyers is cut, and the price stays whole.
 */
const styles = StyleSheet.create({
  list: { gap: size(10) },
  apart: { marginTop: size(10) },
  title: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
  card: { flexDirection: 'row', padding: size(10), gap: size(10) },
  picture: { width: size(120), height: size(95), borderRadius: size(6), overflow: 'hidden' },
  placeholder: { width: size(120), height: size(95) },
  texts: { flex: 1, paddingVertical: size(4), gap: size(6) },
  name: { fontSize: font(14), fontWeight: 'bold', color: colors.text },
  desc: { fontSize: font(12), color: colors.textFaint },
  foot: { flex: 1, flexDirection: 'row', alignItems: 'flex-end', gap: size(8) },
  tag: {
    paddingHorizontal: size(6),
    lineHeight: size(18),
    borderRadius: size(4),
    fontSize: font(10),
    color: colors.brand,
    backgroundColor: colors.brandSoft,
    overflow: 'hidden',
  },
  price: { fontSize: font(18), fontWeight: 'bold', color: colors.orange },
  sign: { fontSize: font(12) },
  buyers: { flexShrink: 1, fontSize: font(11), color: colors.textFaint },
  buyCount: { color: colors.orange },
});
