import { ScrollView, StyleSheet } from 'react-native';
import { push } from '../../core/navigation';
import { dispatch } from '../../core/store';
import type { GoodsItem } from '../../services/goods';
import { CloseIcon } from '../dialogs/CloseIcon';
import { Sheet } from '../dialogs/Sheet';
import { colors, size } from '../theme';
import { NewGoodsList } from './NewGoodsList';

interface GoodsSheetProps {
  goods: readonly GoodsItem[];
  visible: boolean;
  /** What the goods' page is told about where it was opened. */
  originalPage: string;
  onClose: () => void;
}

/** The goods that go with a lesson. It stays open behind the page of the chosen ones. */
export const GoodsSheet = ({ goods, visible, originalPage, onClose }: GoodsSheetProps) => (
  <Sheet dim={0.8} onBack={onClose} style={[styles.sheet, goods.length > 3 && styles.high]} visible={visible}>
    <ScrollView contentContainerStyle={styles.list}>
      <NewGoodsList
        goCommodityDetails={({ id }) => dispatch(push('newGoodsDetail', { goodsId: id, originalPage }))}
        goodList={goods}
        isDividingline={false}
        type="live"
      />
    </ScrollView>
    <CloseIcon name="tongyong-guanbi" onPress={onClose} size={size(16)} />
  </Sheet>
);

const styles = StyleSheet.create({
  sheet: { maxHeight: '100%', paddingTop: 44, backgroundColor: colors.page },
  high: { height: size(475) },
  list: { paddingHorizontal: size(15), paddingBottom: size(15) },
});
