/*
 * Draws the sum to pay and the button beside it. While isBusy is set, the button is disabled,
 * dimmed and has a spinner in place of its text, so no tap can order at a price that is still
 * being fetched. It holds no state: the caller gives the amount and does the paying in onPay.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Label } from '../../../components/Label';
import { Spinner } from '../../../components/loading/Spinner';
import { OnPicture } from '../../../components/OnPicture';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';

interface PayBarProps {
  /**
   * Shown as it comes, without filling up the decimals: 89.9 appears as ¥89.9 and 40 as ¥40.
   */
  amount: number;
  /** The price is on its way, or an order is. */
  isBusy: boolean;
  onPay: () => void;
}

/** What is to be paid, and the button that does it. */
export function PayBar({ amount, isBusy, onPay }: PayBarProps) {
  // The inset is added to the bar's own padding, so the button stays clear of the system's area at
  // the bottom edge; where it is 0, size(8) remains.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingBottom: size(8) + bottom }]}>
      <Label style={styles.barText}>
        实付款:<Label style={styles.amount}> ¥{amount}</Label>
      </Label>
      <PressArea accessibilityLabel="立即支付" aria-busy={isBusy} disabled={isBusy} onPress={onPay}>
        <OnPicture
          source={require('../../../app/assets/images/order/payButton.png')}
          style={[styles.button, isBusy && styles.busy]}
        >
          {isBusy ? <Spinner color="#FFFFFF" says="正在提交" /> : <Label style={styles.pay}>立即支付</Label>}
        </OnPicture>
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    paddingTop: size(8),
    paddingHorizontal: size(15),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderTopWidth: 1,
    borderTopColor: colors.line,
    backgroundColor: colors.card,
  },
  barText: { fontSize: font(14), color: colors.text },
  amount: { fontSize: font(20), fontWeight: 'bold', color: colors.orange },
  button: { width: size(124), height: size(40), alignItems: 'center', justifyContent: 'center' },
  busy: { opacity: 0.6 },
  pay: { fontSize: font(16), fontWeight: 'bold', color: '#FFFFFF' },
});
