import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { back } from '../../core/navigation';
import { dispatch } from '../../core/store';
import { outOfReach } from '../../platform/outOfReach';
import { onSwipeBack } from '../../platform/swipeBack';
import { isWindowOpen } from '../dialogs/windowOrder';
import { hiddenBar } from './hiddenBar';
import type { StackProps } from './stackProps';

/** Every open route as a plain view; the covered ones stay as they are, out of sight. */
export function Stack({ routes, canSwipeBack, draw }: StackProps) {
  const front = routes.at(-1);
  const swipe = useEffectEvent(() => {
    const isFree = !hiddenBar.get() && !isWindowOpen();
    if (front && routes.length > 1 && isFree && canSwipeBack(front)) dispatch(back(front.key));
  });
  useEffect(() => onSwipeBack(() => swipe()), []);
  return (
    <View style={styles.stack}>
      {routes.map((route) => (
        <View
          {...outOfReach(route !== front)}
          key={route.key}
          style={[StyleSheet.absoluteFill, route !== front && styles.covered]}
        >
          {draw(route)}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ stack: { flex: 1 }, covered: { display: 'none' } });
