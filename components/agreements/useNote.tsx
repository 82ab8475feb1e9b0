import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { announce } from '../../platform/announce';
import { Label } from '../Label';
import { font, size } from '../theme';

interface Note {
  text: string;
  stays: boolean;
}

/** A dialog's own messages, for three seconds or until the next: draw `note`, call `tell`. */
export function useNote(top: `${number}%`) {
  const [shown, setShown] = useState<Note>();
  useEffect(() => {
    if (!shown || shown.stays) return;
    const timer = setTimeout(setShown, 3000, undefined);
    return () => clearTimeout(timer);
  }, [shown]);
  function tell(text: string, stays = false) {
    setShown({ text, stays });
    announce(text);
  }
  return {
    tell,
    hush: () => setShown(undefined),
    note: shown && (
      <View accessibilityRole="alert" pointerEvents="none" style={[styles.place, { top }]}>
        <Label style={styles.box}>{shown.text}</Label>
      </View>
    ),
  };
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
  box: {
    maxWidth: '80%',
    borderRadius: size(6),
    backgroundColor: 'rgba(0, 0, 0, 0.8)',
    paddingVertical: size(10),
    paddingHorizontal: size(16),
    fontSize: font(14),
    color: '#FFFFFF',
    overflow: 'hidden',
  },
});
