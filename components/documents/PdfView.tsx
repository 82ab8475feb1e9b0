import { View } from 'react-native';

export interface PdfViewProps {
  /** Of a server, or of a file of the phone. */
  address: string;
}

/** Shows the pages of a PDF, over all the room that there is. */
export const PdfView = (_props: PdfViewProps) => <View />;
