import { type ReactNode, useEffect, useRef, useState } from 'react';
import { PanResponder, ScrollView, StyleSheet, View } from 'react-native';
import { sideways, undoDrag } from '../../../platform/mouse';
import { type Direction, swipeOf } from './moves';

interface SwipeAreaProps {
  onSwipe(direction: Direction): void;
  children: ReactNode;
}

/** Scrolls up and down, and tells of a swipe to the side. */
export function SwipeArea({ onSwipe, children }: SwipeAreaProps) {
  // The recogniser stays, what a swipe does may change with every drawing.
  const newest = useRef(onSwipe);
  useEffect(() => {
    newest.current = onSwipe;
  }, [onSwipe]);
  const [{ panHandlers }] = useState(() => {
    const end = (_: unknown, { dx, dy }: { dx: number; dy: number }) => {
      undoDrag();
      const direction = swipeOf(dx, dy);
      if (direction) newest.current(direction);
    };
    return PanResponder.create({
      // Taps stay with the options, and moves up and down with the scrolling.
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > 5 && Math.abs(dx) > Math.abs(dy),
      onShouldBlockNativeResponder: () => false,
      // A mouse that is dragged also marks texts, which would else end the swipe.
      onPanResponderTerminationRequest: () => false,
      onPanResponderRelease: end,
      onPanResponderTerminate: end,
    });
  });
  return (
    <View {...panHandlers} style={[styles.area, sideways]}>
      <ScrollView
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
      >
        {children}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  content: { paddingVertical: 15 },
});
