import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '../../../components/Card';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { sameId } from '../../../models/ids';
import type { ListedOrder } from '../../../services/orders';
import { skuLine } from '../labels';
import { buttonsOf, nameOf, type OrderButton } from './orderButtons';
import { orderState } from './orderState';

interface OrderCardProps {
  order: ListedOrder;
  isFirst: boolean;
  /** The further buttons are shown. */
  isUnfolded: boolean;
  onMore: (order: ListedOrder) => void;
  onOpen: (order: ListedOrder) => void;
  onPress: (order: ListedOrder, button: OrderButton) => void;
}

/** An order of the list, which asks for each of its rows anew whenever it is scrolled: a row is drawn once. */
export const OrderCard = memo(function OrderCard(props: OrderCardProps) {
  const { order, isFirst, isUnfolded, onMore, onOpen, onPress } = props;
  const { order_no, snap_name, snap_title, snap_items, source, is_free } = order;
  const state = orderState(order);
  const sku = sameId(source || 1, 1) && skuLine(snap_items);
  const { onCard, more } = buttonsOf(order);
  const open = () => onOpen(order);
  return (
    <PressArea activeOpacity={1} holdsButtons onPress={open}>
      <Card color={colors.card} radius={8} style={[styles.card, isFirst && { minHeight: heightFor(more.length) }]}>
        <PressArea activeOpacity={1} onPress={open} style={styles.texts}>
          <View style={styles.head}>
            <Label numberOfLines={1} style={styles.number}>
              订单编号:{order_no}
            </Label>
            {Number(is_free) > 0 && <Label style={styles.gift}>赠送</Label>}
            {state && <Label style={[styles.state, { color: state.color }]}>{state.word}</Label>}
          </View>
          <Label numberOfLines={1} style={styles.name}>
            {snap_name}
          </Label>
          {sku ? <Label style={styles.sku}>{sku}</Label> : null}
          <Label numberOfLines={1} style={styles.about}>
            {snap_title}
          </Label>
        </PressArea>
        <View style={styles.divider} />
        <View style={styles.buttons}>
          {more.length > 0 && (
            <View>
              <PressArea aria-expanded={isUnfolded} onPress={() => onMore(order)} style={styles.more}>
                <Label style={styles.moreText}>更多</Label>
              </PressArea>
              {isUnfolded && (
                <View style={styles.popup}>
                  {more.map((button, place) => (
                    <PressArea
                      key={button.action}
                      onPress={() => onPress(order, button)}
                      style={[styles.entry, place > 0 && styles.line]}
                    >
                      <Label style={styles.buttonText}>{nameOf(button, order)}</Label>
                    </PressArea>
                  ))}
                  <View style={styles.pointer} />
                </View>
              )}
            </View>
          )}
          <View style={styles.onCard}>
            {onCard.map((button) => (
              <PressArea key={button.action} onPress={() => onPress(order, button)} style={styles.touch}>
                <View style={styles.pill}>
                  <Label style={[styles.buttonText, button.color && { color: button.color(order) }]}>
                    {nameOf(button, order)}
                  </Label>
                </View>
              </PressArea>
            ))}
          </View>
        </View>
      </Card>
    </PressArea>
  );
});

const entryHeight = Math.max(40, size(40));
const popupBottom = Math.max(40, size(42));

/** Of a card that has no other above it into which the further buttons could reach. */
const heightFor = (entries: number) => entries && popupBottom + entries * entryHeight;

const styles = StyleSheet.create({
  card: { paddingTop: size(14), paddingHorizontal: size(14), paddingBottom: size(6) },
  texts: { flexGrow: 1 },
  head: { flexDirection: 'row', alignItems: 'center', gap: size(8) },
  number: { flex: 1, fontSize: font(12), color: colors.textFaint },
  gift: { fontSize: font(12), color: colors.underWay },
  state: { fontSize: font(13) },
  name: { marginTop: size(10), fontSize: font(16), fontWeight: 'bold', color: colors.text },
  sku: { marginTop: size(6), fontSize: font(13), color: colors.textSoft },
  about: { flexGrow: 1, marginTop: size(6), fontSize: font(12), color: colors.textFaint },
  divider: { height: 1, marginTop: size(12), backgroundColor: colors.line },
  buttons: { minHeight: size(12), flexDirection: 'row', alignItems: 'center' },
  onCard: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end', gap: size(8) },
  touch: { height: Math.max(44, size(48)), justifyContent: 'center' },
  pill: {
    height: size(28),
    paddingHorizontal: size(12),
    borderWidth: 1,
    borderColor: '#CCCCCC',
    borderRadius: size(14),
    justifyContent: 'center',
  },
  buttonText: { fontSize: font(13), color: colors.text },
  more: { height: Math.max(44, size(48)), paddingRight: size(12), justifyContent: 'center' },
  moreText: { fontSize: font(13), color: colors.textFaint },
  popup: {
    position: 'absolute',
    bottom: popupBottom,
    left: 0,
    width: size(92),
    borderWidth: 1,
    borderColor: '#DDDDDD',
    borderRadius: size(6),
    backgroundColor: colors.card,
  },
  entry: { height: entryHeight, alignItems: 'center', justifyContent: 'center' },
  line: { borderTopWidth: 1, borderTopColor: colors.line },
  pointer: {
    position: 'absolute',
    bottom: -5,
    left: size(10),
    width: 8,
    height: 8,
    borderRightWidth: 1,
    borderBottomWidth: 1,
    borderColor: '#DDDDDD',
    backgroundColor: colors.card,
    transform: [{ rotate: '45deg' }],
  },
});
