import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { announce } from '../../platform/announce';
import { Label } from '../Label';
import { font } from '../theme';
import { Dialog } from './Dialog';

/** A note in the middle of the screen that holds the user up for a second: draw `note`, call `show`. */
export function useBriefNote() {
  const [text, setText] = useState('');
  const [visible, setVisible] = useState(false);
  const timers = useRef<ReturnType<typeof setTimeout>[]>([]);
  useEffect(() => {
    const started = timers.current;
    return () => started.forEach(clearTimeout);
  }, []);
  const show = (next: string) => {
    setText(next);
    setVisible(true);
    announce(next);
    timers.current.push(setTimeout(setVisible, 1000, false));
  };
  const note = (
    <Dialog dim={0} visible={visible}>
      {/* An Android phone would read the new window, too. */}
      <View accessibilityRole="alert" importantForAccessibility="no-hide-descendants" style={styles.box}>
        <Label numberOfLines={1} style={styles.text}>
          {text}
        </Label>
      </View>
    </Dialog>
  );
  return { show, note };
}

const styles = StyleSheet.create({
  box: {
    maxWidth: '90%',
    borderRadius: 5,
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
    paddingVertical: 8,
    paddingHorizontal: 16,
  },
  text: { fontSize: font(14), color: '#FFFFFF' },
});
