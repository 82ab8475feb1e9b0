import { StyleSheet, View } from 'react-native';
import { removeCopy } from '../../../components/documents/documentCopies';
import { PdfView } from '../../../components/documents/PdfView';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { StackHeader } from '../../../components/shell/StackHeader';
import { colors, font } from '../../../components/theme';
import { showToast } from '../../../core/messages';
import { useParams } from '../../../core/navigation';
import { files } from '../../../platform/files';
import { shareFile } from '../../../platform/sharing';
import { wechat } from '../../../platform/wechat';

async function share(file: string) {
  if (!(await wechat.isInstalled().catch(() => false))) return showToast({ msg: '请安装微信' });
  try {
    await shareFile(await files.address(file), 'pdf');
  } catch (error) {
    console.log(error);
    showToast({ msg: '分享失败,请稍后再试！' });
  }
}

/** A PDF over the whole window; one of the phone can be shared. */
export function DownDetail() {
  const { pdfPath, pdfName, isPage } = useParams<'DownDetail'>();
  const canShare = isPage === 'xue' || isPage === 'courseDown';
  return (
    <View style={styles.page}>
      <StackHeader
        right={
          canShare && (
            <PressArea leadsOut onPress={() => void share(pdfPath)} style={styles.share}>
              <Label style={styles.shareText}>分享</Label>
            </PressArea>
          )
        }
        title={pdfName}
      />
      <PdfView address={pdfPath} onFailure={() => isPage === 'xue' && void removeCopy(pdfPath)} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  share: { width: 48, height: 40, alignItems: 'center', justifyContent: 'center' },
  shareText: { fontSize: font(14), color: colors.brand },
});
