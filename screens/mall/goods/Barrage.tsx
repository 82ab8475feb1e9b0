import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { Avatar } from '../../../components/Avatar';
import { Label } from '../../../components/Label';
import { colors, font, size } from '../../../components/theme';
import { useFront } from '../../../core/navigation';
import type { PurchaseRecord } from '../../../services/goodsDetail';

/** Who has just bought the goods: one bubble after the other, for as long as the page is in front. */
export function Barrage({ purchases }: { purchases: readonly PurchaseRecord[] }) {
  const isInFront = useFront();
  const [turn, setTurn] = useState(0);
  const purchase = purchases[turn % purchases.length];
  return isInFront && purchase ? <Bubble key={turn} onGone={() => setTurn(turn + 1)} purchase={purchase} /> : null;
}

function Bubble({ purchase, onGone }: { purchase: PurchaseRecord; onGone: () => void }) {
  const [opacity] = useState(() => new Animated.Value(0));
  const [shift] = useState(() => new Animated.Value(25));
  // biome-ignore lint/correctness/useExhaustiveDependencies: it comes and goes once.
  useEffect(() => {
    const fade = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: 1000, easing: Easing.linear, useNativeDriver: true });
    const rise = Animated.timing(shift, {
      toValue: 0,
      duration: 2000,
      easing: Easing.out(Easing.ease),
      useNativeDriver: true,
    });
    const whole = Animated.sequence([Animated.parallel([fade(1), rise]), Animated.delay(1000), fade(0)]);
    whole.start(({ finished }) => finished && onGone());
    return () => whole.stop();
  }, []);
  return (
    <Animated.View style={[styles.bubble, { opacity, transform: [{ translateY: shift }] }]}>
      <Avatar address={purchase.image_icon} width={20} />
      <Label numberOfLines={1} style={styles.phone}>
        {purchase.user_phone}
      </Label>
      <Label numberOfLines={1} style={styles.text}>
        {purchase.msg}
      </Label>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bubble: {
    height: size(22),
    paddingLeft: 1,
    paddingRight: size(10),
    gap: size(5),
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: size(11),
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
  phone: { fontSize: font(11), color: colors.brand },
  text: { fontSize: font(11), color: '#FFFFFF' },
});
