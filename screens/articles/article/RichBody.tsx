import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { loadedLater } from '../../../components/loading/loadedLater';
import { withCharacters } from '../../../components/richText/entities';
import { filterInformationArticle } from '../../../components/richText/filters';
import { size } from '../../../components/theme';
import { picturesIn } from '../../../core/richText';

const PictureViewer = loadedLater(async () => (await import('../../../components/PictureViewer')).PictureViewer);

/** A longer text; a tap on one of its pictures opens them all, from the first. */
export function RichBody({ html }: { html: string | undefined }) {
  const [pictures, setPictures] = useState<readonly string[]>([]);
  return (
    <View style={styles.body}>
      {filterInformationArticle(html, (shown) => setPictures(picturesIn(shown).map(withCharacters)))}
      {pictures.length > 0 && <PictureViewer onClose={() => setPictures([])} pictures={pictures} />}
    </View>
  );
}

const styles = StyleSheet.create({ body: { paddingHorizontal: size(15) } });
