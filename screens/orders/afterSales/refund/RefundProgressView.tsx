import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '../../../../components/buttons';
import { IconFont } from '../../../../components/IconFont';
import { Label } from '../../../../components/Label';
import { useLoaded } from '../../../../components/loading/useLoaded';
import { colors, font, size } from '../../../../components/theme';
import { sameId } from '../../../../models/ids';
import { getNewPayOrderRefundDetail, type LogisticsCompany, type RefundDetail } from '../../../../services/afterSales';
import type { OrderDetail } from '../../../../services/orders';
import { StepBar } from '../StepBar';
import { SheetHead } from './SheetHead';
import { refundStatus, refundSteps } from './steps';

interface RefundProgressViewProps {
  order: Pick<OrderDetail, 'order_no' | 'refund_status'>;
  companies: readonly LogisticsCompany[];
  onChangeKind: () => void;
  onClose: () => void;
  onConsult: () => void;
}

/** How far a refund is, and what was asked for. */
export function RefundProgressView({ order, companies, onChangeKind, onClose, onConsult }: RefundProgressViewProps) {
  const { order_no } = order;
  const detail = useLoaded(() => getNewPayOrderRefundDetail({ orderNo: order_no }), [order_no]).data;
  const status = refundStatus(order.refund_status);
  return (
    <>
      <SheetHead onClose={onClose} title="退款中" />
      <ScrollView showsVerticalScrollIndicator={false}>
        <StepBar
          steps={refundSteps(status).map(({ id, name, state }) => ({
            name,
            state: id === 4 && state === 'current' ? 'refused' : state,
          }))}
        />
        {detail && <DetailCard companies={companies} detail={detail} status={status} />}
      </ScrollView>
      <View style={styles.foot}>
        {status === 1 && (
          <Button onPress={onChangeKind} style={styles.change} text="更改退款类型" textStyle={styles.changeText} />
        )}
        <Button accessibilityLabel="咨询客服" onPress={onConsult} style={styles.consult}>
          <IconFont color="#FFFFFF" name="zixun" size={16} />
          <Label style={styles.consultText}>咨询客服</Label>
        </Button>
      </View>
    </>
  );
}

const outcomes: Record<number, { text: string; color: string }> = {
  3: { text: '已退款', color: colors.brand },
  4: { text: '已拒绝', color: colors.alert },
};

interface DetailCardProps {
  detail: RefundDetail;
  status: number;
  companies: readonly LogisticsCompany[];
}

function DetailCard({ detail, status, companies }: DetailCardProps) {
  const { refund_type, refund_reason, refund_companyCode, refund_waybillNo } = detail;
  const company = companies.find(({ company_code }) => company_code === refund_companyCode);
  const outcome = outcomes[status];
  return (
    <View style={styles.card}>
      <Row label="类型" value={refund_type == null ? '' : sameId(refund_type, 1) ? '仅退款' : '退货退款'} />
      <Label style={styles.label}>{'退款原因: '}</Label>
      {refund_reason ? <Label style={styles.reason}>{refund_reason}</Label> : null}
      {sameId(refund_type, 2) && (
        <>
          <Row label="物流公司" value={company?.logistics_name} />
          <Row label="订单号" value={refund_waybillNo} />
        </>
      )}
      {outcome && <Row color={outcome.color} label="退款状态" value={outcome.text} />}
    </View>
  );
}

const Row = ({ label, value, color = colors.text }: { label: string; value?: string | null; color?: string }) => (
  <View style={styles.row}>
    <Label style={styles.label}>{label}</Label>
    <Label style={[styles.value, { color }]}>{value}</Label>
  </View>
);

const styles = StyleSheet.create({
  card: { marginTop: size(16), padding: size(14), gap: size(12), borderRadius: size(8), backgroundColor: colors.card },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: size(12) },
  label: { fontSize: font(14), color: colors.textFaint },
  value: { flexShrink: 1, fontSize: font(14) },
  reason: { fontSize: font(14), lineHeight: font(21), color: colors.text },
  foot: { paddingVertical: size(16), flexDirection: 'row', gap: size(15) },
  change: {
    flex: 1,
    height: size(44),
    paddingHorizontal: 0,
    borderWidth: 1,
    borderRadius: size(22),
    borderColor: colors.brand,
  },
  changeText: { fontSize: font(16), color: colors.brand },
  consult: {
    flex: 1,
    paddingHorizontal: 0,
    height: size(44),
    borderRadius: size(22),
    flexDirection: 'row',
    gap: size(6),
    backgroundColor: colors.brand,
  },
  consultText: { fontSize: font(16), color: '#FFFFFF' },
});
