/*
 * Asks `documentFile` for a file that belongs to the address and draws its pages once that has
 * come, with a spinner until then and a message when it fails. A file that was found but can't be
 * drawn ends at the same message, because `WhenLoaded` then takes it for empty.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { documentFile, forgetDocument } from '../../platform/documentFile';
import { DefContents } from '../defaultPages';
import { Spinner } from '../loading/Spinner';
import { useLoaded } from '../loading/useLoaded';
import { WhenLoaded } from '../loading/WhenLoaded';
import { PdfPages } from './PdfPages';

interface PdfViewProps {
  /** Of a server, or of a file of the phone. */
  address: string;
  /** It can't be read. */
  onFailure?: () => void;
}

/** Shows a PDF, over all the room that there is. */
export function PdfView({ address, onFailure }: PdfViewProps) {
  const file = useLoaded(async () => ({ ret: 200, data: await documentFile(address) }), [address]);
  // Holds the file that failed, not a flag: when a new address gives another file, the two differ
  // and its pages are drawn without any reset.
  const [unreadable, setUnreadable] = useState<string>();
  function fail(found: string) {
    forgetDocument(address);
    setUnreadable(found);
    onFailure?.();
  }
  return (
    <View style={styles.view}>
      <WhenLoaded
        empty={<DefContents msg="课件加载失败，请重试！" type="failed" />}
        failedIsEmpty
        isEmpty={(found) => found === unreadable}
        loaded={file}
        loading={<Spinner style={styles.view} says="正在加载..." />}
      >
        {(found) => <PdfPages file={found} onFailure={() => fail(found)} />}
      </WhenLoaded>
    </View>
  );
}

const styles = StyleSheet.create({ view: { flex: 1 } });
