import { type ReactNode, useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { Animated, Modal, StyleSheet } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { screenH } from '../../core/screen';
import { os } from '../../platform/os';
import { pickerWindow } from '../../platform/pickerWindows';
import type { WindowProps } from './windowProps';

const nothing = () => {};

/**
 * The phone's own window. An iPhone silently opens none while another is open or still closing, so there a dialog is
 * laid over everything instead, the newest on top.
 */
export function DialogWindow({ visible, animation, onBack = nothing, children }: WindowProps) {
  const [drawn, setDrawn] = useState(visible);
  if (visible && !drawn) setDrawn(true);
  if (os === 'ios') {
    return drawn ? (
      <FullWindowOverlay>
        <Passage animation={animation} onGone={() => setDrawn(false)} visible={visible}>
          {children}
        </Passage>
      </FullWindowOverlay>
    ) : null;
  }
  return (
    <Modal
      animationType={animation}
      navigationBarTranslucent
      onRequestClose={onBack}
      statusBarTranslucent
      transparent
      visible={visible}
    >
      {children}
    </Modal>
  );
}

interface PassageProps {
  visible: boolean;
  animation: WindowProps['animation'];
  /** It has left the screen. */
  onGone: () => void;
  children: ReactNode;
}

/** Comes as the phone's own windows do, and goes so once it is no longer visible. */
function Passage({ visible, animation, onGone, children }: PassageProps) {
  // The album, the camera and the share sheet must not open beneath it.
  const isAway = useSyncExternalStore(pickerWindow.subscribe, pickerWindow.isOpen);
  const [shown] = useState(() => new Animated.Value(animation === 'none' ? 1 : 0));
  const end = useEffectEvent(onGone);
  useEffect(() => {
    const duration = animation === 'none' ? 0 : 250;
    const passage = Animated.timing(shown, { toValue: visible ? 1 : 0, duration, useNativeDriver: true });
    passage.start(({ finished }) => finished && !visible && end());
    return () => passage.stop();
  }, [visible, animation, shown]);
  const style =
    animation === 'slide'
      ? { transform: [{ translateY: shown.interpolate({ inputRange: [0, 1], outputRange: [screenH, 0] }) }] }
      : { opacity: shown };
  return (
    <Animated.View
      aria-hidden={!visible}
      pointerEvents={visible ? 'auto' : 'none'}
      style={[StyleSheet.absoluteFill, style, isAway && styles.away]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ away: { display: 'none' } });
