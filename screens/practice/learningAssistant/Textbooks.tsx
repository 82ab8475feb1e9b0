import { Image, StyleSheet, View } from 'react-native';
import { routePushConsult } from '../../../components/customerService';
import { DefContents } from '../../../components/defaultPages';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { PressArea } from '../../../components/PressArea';
import { colors } from '../../../components/theme';
import { navigate } from '../../../core/navigation';
import { routerNavigate } from '../../../core/pages';
import { screenW } from '../../../core/screen';
import { dispatch, useSelector } from '../../../core/store';
import { getAdvertSlot, type TextbookBanner } from '../../../services/advertSlots';

function open({ type, value, newValue }: TextbookBanner) {
  if (Number(type) === 1) routePushConsult(newValue);
  if (Number(type) === 2) dispatch(navigate('webview', { type: 'goods', routeName: '配套教材', path: value }));
  if (Number(type) === 3) routerNavigate('newGoodsDetail', { goodsId: value }, '商品详情');
}

/** The textbooks that go with the current major. No page leads here. */
export function Textbooks() {
  const majorId = useSelector((state) => state.app.currentMajor.majorId);
  const slot = useLoaded(() => getAdvertSlot(134));
  const banner = slot.data?.data?.[String(majorId)];
  return (
    <View style={styles.page}>
      <WhenLoaded
        empty={<DefContents msg="当前科目暂无配套教材！" type="ptjc" />}
        failedIsEmpty
        isEmpty={() => !banner}
        loaded={slot}
      >
        {() =>
          banner && (
            <PressArea accessibilityLabel="配套教材" onPress={() => open(banner)} style={styles.banner}>
              <Image resizeMode="stretch" source={{ uri: banner.img }} style={styles.picture} />
            </PressArea>
          )
        }
      </WhenLoaded>
    </View>
  );
}

const width = 0.95 * screenW;
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.card },
  banner: { alignSelf: 'center', marginTop: 5 },
  picture: { width, height: 0.4 * width },
});
