import { View } from 'react-native';
import type { Id } from '../../services/records';
import { BlockHeader } from '../BlockHeader';

export interface DocumentCategory {
  category_id: Id;
  category_name: string;
  cover_img: string;
  file_desc: string;
}

export interface DocumentType {
  id: Id;
  name: string;
  category: DocumentCategory[];
}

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
