import { StyleSheet, View } from 'react-native';
import { Dialog } from '../../dialogs/Dialog';
import { colors } from '../../theme';
import { Calculator } from './Calculator';

const look = {
  borderRadius: 4,
  fontSize: 18,
  exprFontSize: 30,
  bg: '#F5F5F5',
  buttonBg: '#fff',
  borderColor: '#F5F5F5',
  equalsBg: '#00CC99',
  clearBg: '#fff',
  clearButtonTextColor: '#333',
};

/** The calculator at the foot of an answering screen. */
export const TestCalculator = ({ visible, onClose }: { visible: boolean; onClose(): void }) => (
  <Dialog onBack={onClose} onOutside={onClose} place="fill" visible={visible}>
    <View style={styles.panel}>
      <Calculator customize={look} showLiveResult theme="light" />
    </View>
  </Dialog>
);

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: '60%',
    backgroundColor: colors.card,
    cursor: 'auto',
  },
});
