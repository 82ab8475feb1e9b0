import { ScrollView, StyleSheet, View } from 'react-native';
import { goLandingPage } from '../../../components/customerService';
import { Sheet } from '../../../components/dialogs/Sheet';
import { PdfDownloadTypeList } from '../../../components/documents/PdfDownloadTypeList';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { useSelector } from '../../../core/store';
import { isSignedIn } from '../../../models/app/rights';
import type { DocumentFile } from '../../../services/documents';
import type { Id } from '../../../services/records';

interface DownloadSheetProps {
  documents: readonly DocumentFile[];
  categoryId: Id;
  visible: boolean;
  onClose: () => void;
}

/** The documents of the page's category. */
export function DownloadSheet({ documents, categoryId, visible, onClose }: DownloadSheetProps) {
  const user = useSelector(({ app }) => app.user);
  const majorId = useSelector(({ app }) => app.currentMajor.majorId);
  const isLogin = useSelector(({ app }) => isSignedIn(app));
  return (
    <Sheet onBack={onClose} visible={visible}>
      <View style={styles.head}>
        <View style={styles.side} />
        <Label style={styles.title}>下载列表</Label>
        <PressArea onPress={onClose} style={styles.side}>
          <Label style={styles.cancel}>取消</Label>
        </PressArea>
      </View>
      <ScrollView contentContainerStyle={styles.content} style={styles.list}>
        <PdfDownloadTypeList
          categoryId={categoryId}
          closeDownload={onClose}
          downloadData={documents}
          goLandingPage={goLandingPage}
          isLogin={isLogin}
          majorId={majorId}
          userInfo={user}
        />
      </ScrollView>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  head: {
    height: size(50),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  side: { width: size(60), height: '100%', alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
  cancel: { fontSize: font(14), color: colors.textFaint },
  list: { height: size(300) },
  content: { flexGrow: 1, paddingHorizontal: size(15) },
});
