import { StyleSheet, View } from 'react-native';
import { Loading } from '../../../components/defaultPages';
import { GroupGoods } from '../../../components/groupBuy/GroupGoods';
import { Label } from '../../../components/Label';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { filterDataisNull } from '../../../core/checks';
import { useParams } from '../../../core/navigation';
import { sameId } from '../../../models/ids';
import type { PlacedGroup } from '../../../services/ordering';
import { Block, Divider } from './Block';
import { NoResult } from './NoResult';
import { askGroup, askPlacedOrder, isNothing } from './placedOrder';
import { useGroupShare } from './useGroupShare';
import { openOrder, study } from './waysOn';

const titles: Record<string, string> = { 0: '发起拼团中', 1: '拼团成功' };

/** What has come of a payment for a group buy. */
export function GroupResult() {
  const params = useParams<'PayStatus'>();
  const group = useLoaded(() => askGroup(params), [params.orderId]);
  return (
    <WhenLoaded
      empty={<NoResult onRetry={group.reload} />}
      failedIsEmpty
      isEmpty={(found) => isNothing(found)}
      loaded={group}
      loading={<Loading msg="正在查询订单信息..." />}
    >
      {(found) => <Group group={found} />}
    </WhenLoaded>
  );
}

function Group({ group }: { group: PlacedGroup }) {
  const { orderId } = useParams<'PayStatus'>();
  useLoaded(() => askPlacedOrder(orderId), [orderId]);
  const { state, group_price, share_title, share_content, share_image_url } = group;
  const share = useGroupShare({
    group,
    title: share_title,
    description: share_content,
    thumbnail: share_image_url,
  });
  return (
    <View style={styles.page}>
      <GroupGoods groupon={group} onOpenShareModal={share.open} />
      <Block>
        <Label style={styles.title}>{titles[state ?? ''] ?? '拼团失败'}</Label>
        <View style={styles.row}>
          <Label style={styles.thanks}>感谢您对Tarvel的信任</Label>
          {filterDataisNull(group_price) && (
            <Label style={styles.thanks}>
              本次支付:<Label style={styles.price}>¥{group_price}</Label>
            </Label>
          )}
        </View>
        <Divider />
        <View style={styles.row}>
          <Way name="查看订单" onPress={() => openOrder(orderId)} />
          {sameId(state, 1) && (
            <>
              <View style={styles.between} />
              <Way name="立即学习" onPress={study} />
            </>
          )}
        </View>
      </Block>
      {share.panel}
    </View>
  );
}

const Way = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <PressArea onPress={onPress} style={styles.way}>
    <Label style={styles.wayName}>{name}</Label>
  </PressArea>
);

const styles = StyleSheet.create({
  page: { paddingTop: size(15), gap: size(12), alignItems: 'center' },
  title: { marginBottom: size(12), fontSize: font(18), fontWeight: 'bold', color: colors.brand },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  thanks: { fontSize: font(13), color: colors.textSoft },
  price: { fontSize: font(16), fontWeight: 'bold', color: colors.orange },
  way: { flex: 1, minHeight: 40, alignItems: 'center', justifyContent: 'center' },
  wayName: { fontSize: font(15), color: colors.text },
  between: { width: 1, height: size(16), backgroundColor: colors.line },
});
