import { StyleSheet, View } from 'react-native';
import { Button, GradientButton } from '../../../components/buttons';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { Spinner } from '../../../components/loading/Spinner';
import { colors, font, size } from '../../../components/theme';
import { push } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import { sameId } from '../../../models/ids';
import type { OrderDetail } from '../../../services/orders';
import { refundLabel } from '../labels';
import { Block } from './Block';
import { canContact, type StateCard } from './blocks';
import { contactFor } from './contactFor';

interface StateViewProps {
  card: StateCard;
  order: OrderDetail;
  isReloading: boolean;
  onReload: () => void;
  onRefund: () => void;
}

const icons = {
  good: { name: 'chenggong1', color: colors.brand },
  bad: { name: 'chacha1', color: colors.alert },
  unpaid: { name: 'san-dingdan', color: '#FF9900' },
} as const;

/** How the order stands, with what the student can do about it. */
export function StateView({ card: { look, title, text }, order, isReloading, onReload, onRefund }: StateViewProps) {
  const { order_no, refund_show, refund_status, need_logistics, cs } = order;
  const refund = sameId(refund_show, 1) && refundLabel(refund_status);
  const actions = {
    good: sameId(need_logistics, 1) && (
      <Button
        onPress={() => dispatch(push('OrderLogistics', { orderno: order_no }))}
        style={[styles.button, styles.green]}
        text="查看物流"
        textStyle={[styles.text, { color: colors.brand }]}
      />
    ),
    bad: canContact(cs) && (
      <GradientButton
        btnText="联系客服"
        customBtnStyle={styles.gradient}
        customTextStyle={styles.text}
        onClickBtn={() => contactFor(cs, '客服按钮点击')}
      />
    ),
    unpaid: (
      <GradientButton
        btnText="刷新"
        customBtnStyle={styles.gradient}
        customTextStyle={styles.text}
        onClickBtn={onReload}
      >
        {isReloading ? <Spinner color="#FFFFFF" says="正在加载..." /> : undefined}
      </GradientButton>
    ),
  };
  const action = actions[look];
  return (
    <Block>
      <View style={styles.state}>
        <IconFont {...icons[look]} size={36} />
        <View style={styles.texts}>
          <Label style={styles.title}>{title}</Label>
          <Label style={styles.note}>{text}</Label>
        </View>
      </View>
      {(refund || action) && (
        <View style={styles.buttons}>
          {refund ? (
            <Button
              onPress={onRefund}
              style={[styles.button, { borderColor: refund_status == null ? '#CCCCCC' : colors.card }]}
              text={refund.text}
              textStyle={[styles.text, { color: refund.color }]}
            />
          ) : (
            <View style={styles.button} />
          )}
          {action}
        </View>
      )}
    </Block>
  );
}

const styles = StyleSheet.create({
  state: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: size(14) },
  texts: { gap: size(4) },
  title: { fontSize: font(18), fontWeight: 'bold', color: colors.text },
  note: { fontSize: font(12), color: colors.textFaint },
  buttons: { marginTop: size(18), flexDirection: 'row', justifyContent: 'space-between' },
  button: {
    width: size(140),
    height: size(36),
    paddingVertical: 0,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: size(18),
  },
  green: { borderColor: colors.brand },
  gradient: { width: size(140) },
  text: { fontSize: font(14) },
});
