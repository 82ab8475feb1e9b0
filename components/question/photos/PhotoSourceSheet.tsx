import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { PickedPicture } from '../../../platform/pickers';
import { Dialog } from '../../dialogs/Dialog';
import { Label } from '../../Label';
import { PressArea } from '../../PressArea';
import { colors, font, size } from '../../theme';
import { fromAlbum, fromCamera } from './addPhotos';

interface PhotoSourceSheetProps {
  visible: boolean;
  /** What was chosen is on its way up. */
  isUploading?: boolean;
  onClose(): void;
  onChoose(pick: () => Promise<PickedPicture[]>): void;
}

/** Where the photo of an answer comes from. Stays open until photos have arrived, so that one can choose anew. */
export const PhotoSourceSheet = ({ visible, isUploading, onClose, onChoose }: PhotoSourceSheetProps) => (
  <Dialog onBack={onClose} onOutside={onClose} visible={visible}>
    <View style={styles.box}>
      {isUploading ? (
        <View role="status" style={[styles.row, styles.uploading]}>
          <ActivityIndicator color={colors.brand} />
          <Label style={styles.text}>正在上传...</Label>
        </View>
      ) : (
        <>
          <PressArea onPress={() => onChoose(fromAlbum)} style={[styles.row, styles.first]}>
            <Label style={styles.text}>从相册中选一张照片</Label>
          </PressArea>
          <PressArea onPress={() => onChoose(fromCamera)} style={styles.row}>
            <Label style={styles.text}>拍一张照片</Label>
          </PressArea>
        </>
      )}
    </View>
  </Dialog>
);

const styles = StyleSheet.create({
  box: { width: size(250), borderRadius: size(8), backgroundColor: colors.card },
  row: { height: size(50), alignItems: 'center', justifyContent: 'center' },
  uploading: { height: size(100), flexDirection: 'row', gap: size(10) },
  first: { borderBottomWidth: 1, borderBottomColor: colors.line },
  text: { fontSize: font(16), color: colors.text },
});
