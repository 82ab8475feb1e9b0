import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { rnSensorsAnalytics } from '../../core/analytics';
import { showToast } from '../../core/messages';
import type { CategoryFiles, DocumentFile } from '../../services/documents';
import type { Id } from '../../services/records';
import { DefContents } from '../defaultPages';
import { IconFont } from '../IconFont';
import { Label } from '../Label';
import { PressArea } from '../PressArea';
import { colors, font, size } from '../theme';
import { DocumentRow } from './DocumentRow';
import { downloadDocument, useCopies } from './documentCopies';
import { openDocument } from './openDocument';

interface PdfDownloadViewProps {
  downloadData: readonly CategoryFiles[];
  isLogin: boolean;
  majorId: Id | null;
  majorName: string;
  subjectName: string;
  /** Who isn't signed in has tapped on a document. */
  goLandingPage: () => void;
  /** A document has arrived. */
  addDownloadCountData: (file: DocumentFile) => void;
}

/** All documents of a major. Of their categories one at most is unfolded. */
export function PdfDownloadView({
  downloadData,
  isLogin,
  majorId,
  majorName,
  subjectName,
  goLandingPage,
  addDownloadCountData,
}: PdfDownloadViewProps) {
  const isReady = useCopies();
  const [unfolded, unfold] = useState(0);
  if (!isReady) return null;
  if (downloadData.length === 0) return <DefContents msg="当前暂无资料!" type="zlzq" />;

  function download(file: DocumentFile) {
    const { id, category_id, file_url } = file;
    if (!isLogin) return goLandingPage();
    if (!file_url) return showToast({ msg: '当前暂无下载数据！' });
    const place = { majorId, categoryId: category_id, id };
    void downloadDocument(file_url, `${majorId}-${category_id}-${id}.pdf`, place, () => {
      addDownloadCountData(file);
      rnSensorsAnalytics('DataDownload', {
        major_name: majorName,
        subject_name: subjectName,
        download_type: '资料',
      });
    });
  }

  return downloadData.map(({ category_id, category_name, file_list }, place) => {
    const isUnfolded = place === unfolded;
    return (
      <View key={category_id} style={styles.category}>
        <PressArea
          accessibilityLabel={category_name}
          aria-expanded={isUnfolded}
          onPress={() => unfold(isUnfolded ? -1 : place)}
          style={[styles.head, isUnfolded && styles.underlined]}
        >
          <Label numberOfLines={1} style={styles.name}>
            {category_name}
          </Label>
          <IconFont color={colors.textFaint} name={isUnfolded ? 'san-zhankai' : 'san-zhedie'} size={size(12)} />
        </PressArea>
        {isUnfolded &&
          file_list.map((file) => (
            <DocumentRow
              categoryId={file.category_id}
              file={file}
              key={file.id}
              look="pills"
              majorId={majorId}
              onDownload={() => download(file)}
              onOpen={(path) => (isLogin ? openDocument(file, path) : goLandingPage())}
            />
          ))}
      </View>
    );
  });
}

const styles = StyleSheet.create({
  category: {
    marginTop: size(10),
    paddingHorizontal: size(15),
    borderRadius: size(8),
    backgroundColor: colors.card,
  },
  head: { height: size(50), flexDirection: 'row', alignItems: 'center', gap: size(12) },
  underlined: { borderBottomWidth: 1, borderBottomColor: colors.line },
  name: { flex: 1, fontSize: font(15), fontWeight: 'bold', color: colors.text },
});
