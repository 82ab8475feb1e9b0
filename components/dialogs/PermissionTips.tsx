import { StyleSheet, View } from 'react-native';
import { Label } from '../Label';
import { PressArea } from '../PressArea';
import { colors, font, size } from '../theme';
import { CloseIcon } from './CloseIcon';
import { Dialog } from './Dialog';

interface PowerTipsModelNewProps {
  value: string;
  isPowerTips?: boolean;
  clickAccept?: () => void;
  /** Also the close icon and Android's back button. */
  closeRefuse?: () => void;
}

/** Says why a permission is needed before the phone asks for it. */
export const PowerTipsModelNew = ({ value, isPowerTips, clickAccept, closeRefuse }: PowerTipsModelNewProps) => (
  <Dialog animation="none" dim={0} onBack={closeRefuse} place="fill" visible={isPowerTips}>
    <View pointerEvents="box-none" style={styles.place}>
      <View style={styles.box}>
        <Label style={styles.value}>{value}</Label>
        <View style={styles.row}>
          <PressArea onPress={clickAccept} style={styles.button}>
            <Label style={[styles.text, styles.accept]}>接受</Label>
          </PressArea>
          <PressArea onPress={closeRefuse} style={styles.button}>
            <Label style={styles.text}>拒绝</Label>
          </PressArea>
        </View>
        <CloseIcon color="#FFFFFF" name="chahao" onPress={closeRefuse} size={16} />
      </View>
    </View>
  </Dialog>
);

/** A dark bubble at the top of its parent. */
export const PowerTipsModel = ({ value }: { value: string }) => (
  <View pointerEvents="none" style={styles.bubble}>
    <Label style={styles.bubbleText}>{value}</Label>
  </View>
);

const styles = StyleSheet.create({
  place: { position: 'absolute', top: '20%', left: 0, right: 0, alignItems: 'center' },
  box: {
    width: size(268),
    borderRadius: 8,
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
    paddingHorizontal: 16,
    paddingTop: 40,
  },
  value: { fontSize: font(14), lineHeight: size(22), color: '#FFFFFF' },
  row: { flexDirection: 'row', justifyContent: 'space-between', marginVertical: 4, marginHorizontal: -8 },
  button: { minWidth: 48, minHeight: 40, paddingHorizontal: 8, justifyContent: 'center' },
  text: { fontSize: font(14), color: '#FFFFFF' },
  accept: { color: colors.brand },
  bubble: {
    position: 'absolute',
    top: 0,
    left: '5%',
    width: '90%',
    borderRadius: 5,
    backgroundColor: 'rgba(0, 0, 0, 0.8)',
    paddingVertical: size(15),
    paddingHorizontal: size(20),
  },
  bubbleText: { fontSize: font(16), lineHeight: size(23), color: '#FFFFFF' },
});
