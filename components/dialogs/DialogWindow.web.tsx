import { useEffect, useEffectEvent, useState } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { onBackButton } from '../../platform/backButton';
import type { WindowProps } from './windowProps';

/**
 * The browser's window. It is made anew each time it opens, which puts it above those that are open, and it asks the
 * same back button as the screens do, so that one press never closes a dialog and leaves the screen too.
 */
export function DialogWindow({ visible, animation, onBack, children }: WindowProps) {
  const [drawn, setDrawn] = useState(visible);
  if (visible && !drawn) setDrawn(true);
  const press = useEffectEvent(() => onBack?.());
  useEffect(() => {
    if (!visible) return;
    return onBackButton(() => {
      press();
      return true;
    });
  }, [visible]);
  if (!drawn) return null;
  return (
    <Modal animationType={animation} onDismiss={() => setDrawn(false)} transparent visible={visible}>
      {/* Takes the focus, which would otherwise frame the first control. */}
      <View style={styles.window} tabIndex={-1}>
        {children}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({ window: { flex: 1 } });
