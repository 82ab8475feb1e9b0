import { View } from 'react-native';
import type { DocumentCategory, DocumentType } from '../../services/gateway/articles';
import { BlockHeader } from '../BlockHeader';

interface PdfDownloadTypeViewProps {
  downloadData: readonly DocumentType[];
  clickDownloadDetail: (category: DocumentCategory) => void;
}

/** The documents of the major, by type. */
export const PdfDownloadTypeView = (_: PdfDownloadTypeViewProps) => (
  <View>
    <BlockHeader title="电子资料" />
  </View>
);
