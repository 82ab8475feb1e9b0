import { StyleSheet, View } from 'react-native';
import PdfRendererView from 'react-native-pdf-renderer';
import { os } from '../../platform/os';
import { colors } from '../theme';

export interface PdfPagesProps {
  /** See `documentFile`. */
  file: string;
  onFailure: () => void;
}

/** The pages of a document, one below the other; two fingers enlarge them. */
export const PdfPages = ({ file, onFailure }: PdfPagesProps) => (
  <View accessibilityLabel="PDF" style={styles.view}>
    <PdfRendererView
      distanceBetweenPages={2}
      onError={onFailure}
      // Android's side reads a path, an iPhone's an address.
      source={os === 'android' ? decodeURIComponent(file) : file}
      style={styles.pages}
    />
  </View>
);

const styles = StyleSheet.create({ view: { flex: 1 }, pages: { backgroundColor: colors.page } });
