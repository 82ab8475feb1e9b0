/*
 * Draws the bar at the foot of a goods page: the price, the way to customer service and the
 * buttons that buy. What it shows follows from the goods and the buying state: barPrice and
 * buyButtons work out price and buttons, and a press goes back through the state's act. While
 * nothing is chosen there is neither price nor button, but customer service can still be reached.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import type { GoodsDetail } from '../../../services/goodsDetail';
import { type BuyButton, barPrice, buyButtons } from './buyButtons';
import type { BuyingState } from './useBuying';

interface BottomBarProps {
  goods: GoodsDetail;
  buying: BuyingState;
  onConsult: () => void;
}

/** The price, the way to customer service, and the buttons that buy. */
export function BottomBar({ goods, buying, onConsult }: BottomBarProps) {
  const { bottom } = useSafeAreaInsets();
  const { chosen, isOpen, isOriginal, act } = buying;
  // Undefined until there is a choice, and price and buttons hang on it. Both get the same state,
  // so they can't speak of different SKUs.
  const state = chosen && { goods, group: chosen.group, sku: chosen.sku, isOpen, isOriginal };
  const price = state && barPrice(state);
  const buttons = state ? buyButtons(state) : [];
  // The bottom inset is added to the height and taken off again as padding, so the content keeps
  // its 49 above the system's own strip: with an inset of 34 the bar is size(49) + 34 high.
  return (
    <View style={[styles.bar, { height: size(49) + bottom, paddingBottom: bottom }]}>
      {price && (
        <Label numberOfLines={1} style={styles.price}>
          ￥{price.price}
          {price.isFrom && <Label style={styles.from}> 起</Label>}
        </Label>
      )}
      <PressArea onPress={onConsult} style={styles.consult}>
        <IconFont color={colors.textSoft} name="a-appgaibantubiaoyihuifu_kechengzixun" size={18} />
        <Label style={styles.consultText}>课程咨询</Label>
      </PressArea>
      <View style={styles.buttons}>
        {/* One that was there for both prices keeps its half of the bar. */}
        {!price && isOpen && buttons.length === 1 && <View style={styles.button} />}
        {buttons.map((button) => (
          // With the sheet open it is another button: a double tap doesn't pass the sheet unseen.
          <Buy button={button} key={`${isOpen} ${button.text}`} onPress={() => button.action && act(button.action)} />
        ))}
      </View>
    </View>
  );
}

/**
 * Background first, then the colour of the text; Buy takes them apart in this order.
 */
const fills = {
  green: [colors.brand, '#FFFFFF'],
  light: ['#D8FCF3', colors.brand],
  grey: ['#CCCCCC', '#FFFFFF'],
} as const;

/**
 * A button without an action is still drawn, to say why nothing can be bought, but it is disabled.
 * Its text shrinks to stay on one line, as two buttons may have to share the bar.
 */
function Buy({ button: { text, look, action }, onPress }: { button: BuyButton; onPress: () => void }) {
  const [backgroundColor, color] = fills[look];
  return (
    <PressArea disabled={!action} onPress={onPress} style={[styles.button, { backgroundColor }]}>
      <Label adjustsFontSizeToFit numberOfLines={1} style={[styles.name, { color }]}>
        {text}
      </Label>
    </PressArea>
  );
}

/**
 * Each button has flex: 1, so one fills the space that price and consult leave, and two halve it.
 * The empty View drawn before a lone button has the same style, which keeps that button in the
 * right half.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: 1,
    borderTopColor: colors.line,
    backgroundColor: colors.card,
  },
  price: { maxWidth: size(110), marginLeft: size(15), fontSize: font(18), fontWeight: 'bold', color: colors.alert },
  from: { fontSize: font(12), fontWeight: 'normal' },
  consult: { width: size(66), height: '100%', alignItems: 'center', justifyContent: 'center', gap: size(2) },
  consultText: { fontSize: font(10), color: colors.textSoft },
  buttons: { flex: 1, height: '100%', flexDirection: 'row' },
  button: { flex: 1, paddingHorizontal: size(4), alignItems: 'center', justifyContent: 'center' },
  name: { fontSize: font(14), fontWeight: 'bold' },
});
