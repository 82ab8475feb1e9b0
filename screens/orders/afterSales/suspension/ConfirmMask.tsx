import { StyleSheet, View } from 'react-native';
import { Button, GradientButton } from '../../../../components/buttons';
import { CloseIcon } from '../../../../components/dialogs/CloseIcon';
import { Dialog } from '../../../../components/dialogs/Dialog';
import { Label } from '../../../../components/Label';
import { Spinner } from '../../../../components/loading/Spinner';
import { OnPicture } from '../../../../components/OnPicture';
import { colors, font, size } from '../../../../components/theme';
import { picture } from '../../../../core/settings';

interface ConfirmMaskProps {
  visible: boolean;
  title: string;
  cancel: string;
  isSending: boolean;
  onClose: () => void;
  onConfirm: () => void;
}

/** Asks once more before studies are suspended or resumed. */
export const ConfirmMask = ({ visible, title, cancel, isSending, onClose, onConfirm }: ConfirmMaskProps) => (
  <Dialog dim={0.8} onBack={onClose} visible={visible}>
    <OnPicture source={{ uri: picture('/rn/app/my/orderSuspend/os_pop.png') }} style={styles.card}>
      <Label style={styles.title}>{title}</Label>
      <View style={styles.buttons}>
        <Button
          accessibilityLabel="确定"
          aria-busy={isSending}
          onPress={onConfirm}
          style={styles.confirm}
          text={isSending ? undefined : '确定'}
          textStyle={styles.confirmText}
        >
          <Spinner says="正在提交" />
        </Button>
        {/* What is on its way can't be given up any more. */}
        <GradientButton btnText={cancel} customBtnStyle={styles.close} onClickBtn={isSending ? undefined : onClose} />
      </View>
      <CloseIcon color={colors.textFaint} name="lujing1052" onPress={onClose} size={18} />
    </OnPicture>
  </Dialog>
);

const styles = StyleSheet.create({
  card: {
    width: size(329),
    height: size(170),
    padding: size(20),
    borderRadius: size(12),
    justifyContent: 'space-between',
    overflow: 'hidden',
    // Until the picture is there.
    backgroundColor: colors.card,
  },
  title: { marginTop: size(30), textAlign: 'center', fontSize: font(16), fontWeight: 'bold', color: colors.text },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
  confirm: {
    width: size(138),
    height: size(36),
    paddingVertical: 0,
    borderWidth: 1,
    borderRadius: size(18),
    borderColor: colors.brand,
  },
  confirmText: { fontSize: font(16), color: colors.brand },
  close: { width: size(138) },
});
