/*
 * Loads the goods on offer for the chosen major, lets `chooseGoods` sort out what the user owns,
 * and hands the two remaining groups to `MallGoodsType`. The major and the owned courses come from
 * the store, so a change of either there sorts the goods anew.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from '../../core/store';
import { os } from '../../platform/os';
import { type GoodsItem, newPayGoodsPackList } from '../../services/goods';
import { useLoaded } from '../loading/useLoaded';
import { size } from '../theme';
import { chooseGoods } from './chooseGoods';
import { MallGoodsType } from './MallGoodsType';

/** Goods of the chosen major, and under them of others, for the foot of a page; nothing where the major has none. */
export function RecommendedGoods({ onOpen }: { onOpen: (goods: GoodsItem) => void }) {
  const majorWithSubjectMsg = useSelector((state) => state.app.majorWithSubjectMsg);
  const currentMajor = useSelector((state) => state.app.currentMajor);
  const majorId = Number(currentMajor.majorId);
  const pack = useLoaded(() => newPayGoodsPackList({ majorId, platform: os === 'ios' ? '2' : '1' }), [majorId]);
  // Until the pack has data an empty list is sorted, which gives two empty groups and draws
  // nothing. `others` never appear alone.
  const { ofMajor, others } = chooseGoods(pack.data?.goods_list ?? [], { majorWithSubjectMsg, currentMajor });
  return (
    ofMajor.length > 0 && (
      <View style={styles.block}>
        <MallGoodsType goCommodityDetails={onOpen} goodsList={ofMajor} moreGoodsList={others} />
      </View>
    )
  );
}

const styles = StyleSheet.create({ block: { width: size(345), alignSelf: 'center' } });
