import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Modal, StyleSheet } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { screenH } from '../../core/screen';
import { os } from '../../platform/os';
import type { WindowProps } from './windowProps';

const nothing = () => {};

/**
 * The phone's own window. An iPhone opens no second one from the client's root while a screen has one open, so
 * what stands above all is laid over everything there instead.
 */
export function DialogWindow({ visible, aboveAll, animation, onBack = nothing, children }: WindowProps) {
  if (aboveAll && os === 'ios') {
    return visible ? (
      <FullWindowOverlay>
        <Entrance animation={animation}>{children}</Entrance>
      </FullWindowOverlay>
    ) : null;
  }
  return (
    <Modal
      animationType={animation}
      navigationBarTranslucent
      onRequestClose={onBack}
      statusBarTranslucent
      supportedOrientations={['portrait', 'portrait-upside-down', 'landscape', 'landscape-left', 'landscape-right']}
      transparent
      visible={visible}
    >
      {children}
    </Modal>
  );
}

function Entrance({ animation, children }: { animation: WindowProps['animation']; children: ReactNode }) {
  const [shown] = useState(() => new Animated.Value(animation === 'none' ? 1 : 0));
  useEffect(() => Animated.timing(shown, { toValue: 1, duration: 250, useNativeDriver: true }).start(), [shown]);
  const style =
    animation === 'slide'
      ? { transform: [{ translateY: shown.interpolate({ inputRange: [0, 1], outputRange: [screenH, 0] }) }] }
      : { opacity: shown };
  return <Animated.View style={[StyleSheet.absoluteFill, style]}>{children}</Animated.View>;
}
