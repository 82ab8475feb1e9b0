import { useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import { currentToast, hideToast } from '../../core/messages/toast';
import { useObservable } from '../../core/observable';
import { useInFront } from '../dialogs/windowOrder';
import { Label } from '../Label';
import { font } from '../theme';
import { Fade } from './Fade';

/**
 * The short text that `showToast` shows, half way down the screen; a tap hides it. The client's root has one and so
 * has every dialog: that of the front window (`order`) speaks.
 */
export function ToastLayer({ order = 0 }: { order?: number }) {
  const toast = useObservable(currentToast);
  const inFront = useInFront(order);
  const { height } = useWindowDimensions();
  // Stays while it fades away.
  const [last, setLast] = useState(toast);
  if (toast && toast !== last) setLast(toast);
  if (!last || !inFront) return null;
  return (
    <Fade
      key={last.id}
      onGone={() => setLast(null)}
      pointerEvents="box-none"
      style={[styles.place, { top: height / 2 }]}
      visible={!!toast}
    >
      <Pressable accessibilityRole="alert" onPress={hideToast} style={styles.box}>
        <Label style={styles.text}>{last.msg}</Label>
      </Pressable>
    </Fade>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 20, right: 20, alignItems: 'center' },
  box: { backgroundColor: 'rgba(0, 0, 0, 0.8)', borderRadius: 5, padding: 10 },
  text: { color: '#FFFFFF', fontSize: font(16), textAlign: 'center' },
});
