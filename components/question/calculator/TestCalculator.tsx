import { StyleSheet } from 'react-native';
import { Sheet } from '../../dialogs/Sheet';
import { colors } from '../../theme';
import { Calculator } from './Calculator';

const look = {
  borderRadius: 4,
  fontSize: 18,
  exprFontSize: 30,
  bg: '#F5F5F5',
  buttonBg: '#fff',
  borderColor: '#F5F5F5',
  equalsBg: colors.brand,
  clearBg: '#fff',
  clearButtonTextColor: '#333',
};

/** The calculator at the foot of an answering screen. */
export const TestCalculator = ({ visible, onClose }: { visible: boolean; onClose(): void }) => (
  <Sheet onBack={onClose} onOutside={onClose} style={styles.panel} visible={visible}>
    <Calculator customize={look} showLiveResult theme="light" />
  </Sheet>
);

const styles = StyleSheet.create({
  panel: { height: '60%' },
});
