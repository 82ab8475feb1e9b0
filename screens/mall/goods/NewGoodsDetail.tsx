import { Image, StyleSheet, View } from 'react-native';
import { DefContents } from '../../../components/defaultPages';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { PressArea } from '../../../components/PressArea';
import { StackHeader } from '../../../components/shell/StackHeader';
import { colors } from '../../../components/theme';
import { showToast } from '../../../core/messages';
import { GoodsPage } from './GoodsPage';
import { useGoodsShare } from './sharing';
import { useGoods } from './useGoods';

/** 商品描述: goods, from their pictures to the order. */
export function NewGoodsDetail() {
  const goods = useGoods();
  const share = useGoodsShare(goods.data);
  return (
    <View style={styles.page}>
      <StackHeader
        backColor="#777777"
        centred
        right={
          <PressArea
            accessibilityLabel="分享"
            onPress={() => (goods.data ? share.open() : showToast({ msg: '数据加载失败，请检查网络！' }))}
            style={styles.share}
          >
            <Image source={require('../../../app/assets/images/goods/goodsDetailShareBlack.png')} />
          </PressArea>
        }
        title="商品描述"
      />
      <WhenLoaded empty={<DefContents msg="暂无该商品！" />} loaded={goods}>
        {(data) => <GoodsPage goods={data} invite={share.open} reload={goods.reload} />}
      </WhenLoaded>
      {share.panel}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  share: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
});
