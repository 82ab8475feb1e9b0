import { type ReactNode, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Dialog } from '../../../../components/dialogs/Dialog';
import { Label } from '../../../../components/Label';
import { StackHeader } from '../../../../components/shell/StackHeader';
import { colors, font, size } from '../../../../components/theme';
import { announce } from '../../../../platform/announce';

/** What a dialog has to say about its fields, for three seconds. */
export function useTip() {
  const [tip, setTip] = useState('');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  function tell(text: string) {
    clearTimeout(timer.current);
    setTip(text);
    announce(text);
    timer.current = setTimeout(() => setTip(''), 3000);
  }
  return [tip, tell] as const;
}

interface EditDialogProps {
  title: string;
  onClose: () => void;
  tip: string;
  /** In the header. */
  right?: ReactNode;
  visible?: boolean;
  children: ReactNode;
}

/** A window as large as the screen, in which one thing is changed. */
export const EditDialog = ({ title, onClose, tip, right, visible, children }: EditDialogProps) => (
  <Dialog dim={0} onBack={onClose} place="fill" visible={visible}>
    <View style={styles.page}>
      <StackHeader backIcon="tongyong-fanhui" centred onBack={onClose} right={right} title={title} />
      <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled">
        {children}
      </ScrollView>
      {tip !== '' && (
        <View pointerEvents="none" style={styles.tipPlace}>
          <Label accessibilityRole="alert" style={styles.tip}>
            {tip}
          </Label>
        </View>
      )}
    </View>
  </Dialog>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.card },
  tipPlace: { position: 'absolute', top: '40%', left: 0, right: 0, alignItems: 'center' },
  tip: {
    width: size(120),
    padding: size(10),
    borderRadius: 8,
    fontSize: font(14),
    textAlign: 'center',
    color: '#FFFFFF',
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
    overflow: 'hidden',
  },
});
