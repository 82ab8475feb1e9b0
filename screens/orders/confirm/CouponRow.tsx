/*
 * Draws the coupon line of an order in one of two forms. `onPress` alone decides between them:
 * with it the row shows the discount and can be tapped, without it the row says that there are no
 * coupons.
 */
import { StyleSheet, View } from 'react-native';
import { Gradient } from '../../../components/Gradient';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { panel } from './panel';

/**
 * Whoever passes `onPress` should pass `discount` too, because the number goes into the text just
 * as it comes.
 */
interface CouponRowProps {
  /** What the chosen coupon takes off. */
  discount?: number;
  /** Opens the coupons; left out where none are offered. */
  onPress?: () => void;
}

/**
 * The label names the press area for screen readers in place of the texts inside it, so the amount
 * is given again as the value: a discount of 20 becomes "-￥20".
 */
export const CouponRow = ({ discount, onPress }: CouponRowProps) => (
  <View style={[panel.card, panel.row, styles.row]}>
    <Gradient colors={['#FF9A3C', '#FF3B30']} style={styles.badge}>
      <Label style={styles.badgeText}>券</Label>
    </Gradient>
    <Label style={panel.text}>优惠券</Label>
    {onPress ? (
      <>
        <Label style={styles.tag}>已选推荐优惠</Label>
        <PressArea
          accessibilityLabel="选择优惠券"
          aria-valuetext={`-￥${discount}`}
          onPress={onPress}
          style={styles.choice}
        >
          <Label style={panel.price}>-￥{discount}</Label>
          <IconFont color={colors.textFaintest} name="you" size={16} />
        </PressArea>
      </>
    ) : (
      <Label style={styles.none}>暂无优惠券</Label>
    )}
  </View>
);

/**
 * `row` stands last in the style list, so its zero padding wins over any vertical padding from
 * `panel`. `choice` fills the height and the remaining width, which makes the whole right side
 * tappable.
 */
const styles = StyleSheet.create({
  row: { height: size(50), paddingVertical: 0 },
  badge: { width: size(18), height: size(18), borderRadius: size(4), alignItems: 'center', justifyContent: 'center' },
  badgeText: { fontSize: font(11), color: '#FFFFFF' },
  tag: {
    paddingHorizontal: size(5),
    borderWidth: 1,
    borderColor: colors.alert,
    borderRadius: size(3),
    fontSize: font(10),
    lineHeight: size(16),
    color: colors.alert,
  },
  choice: {
    flex: 1,
    height: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: size(4),
  },
  none: { flex: 1, textAlign: 'right', fontSize: font(14), color: colors.textFaint },
});
