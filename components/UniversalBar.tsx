import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { os } from '../platform/os';
import { useHiddenBar } from './shell/hiddenBar';

interface UniversalBarProps {
  bgColor?: string;
  isBarHidden?: boolean;
  /** Keeps the space under the status bar free. */
  isFull?: boolean;
  /** The height of that space: 0 below a header, else the status bar's. */
  barHeight?: number;
  children?: ReactNode;
}

/** The outermost view of a screen: says whether the phone's status bar shows over it, and keeps its space free. */
export function UniversalBar({
  bgColor = '#FFFFFF',
  isBarHidden = false,
  isFull = true,
  barHeight = 0,
  children,
}: UniversalBarProps) {
  const { top } = useSafeAreaInsets();
  useHiddenBar(isBarHidden);
  // Android tells the height only here, and there it is 0 where the window begins below the bar.
  const height = os === 'ios' || !barHeight ? barHeight : top;
  return (
    <View style={styles.screen}>
      {isFull && <View style={{ height, backgroundColor: bgColor }} />}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
