import { StyleSheet, View } from 'react-native';
import type { GoodsItem } from '../../services/gateway/shop';
import { DashedView } from '../defaultPages';
import { Label } from '../Label';
import { colors, font, size } from '../theme';
import { GoodsCard } from './GoodsCard';

interface Props {
  goodsList?: GoodsItem[] | null;
  moreGoodsList?: GoodsItem[] | null;
  goCommodityDetails: (goods: GoodsItem) => void;
}

/** Cards of goods, and under a divider those of more goods. */
export function MallGoodsType({ goodsList, moreGoodsList, goCommodityDetails }: Props) {
  const cards = (list: GoodsItem[]) =>
    list.map((goods) => <GoodsCard goods={goods} key={goods.id} onPress={goCommodityDetails} />);
  return (
    <View style={styles.list}>
      {cards(goodsList ?? [])}
      {!!moreGoodsList?.length && (
        <View style={styles.divider}>
          <DashedView width={128} />
          <Label style={styles.more}>更多课程</Label>
          <DashedView width={128} />
        </View>
      )}
      {cards(moreGoodsList ?? [])}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: size(10) },
  divider: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingVertical: size(6) },
  more: { fontSize: font(12), color: colors.textFaint },
});
