import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { PictureViewer } from './PictureViewer';
import { PressArea } from './PressArea';
import { colors, size } from './theme';

interface PictureTilesProps {
  /** Their addresses. */
  pictures: readonly string[];
  /** Whose they are, for who can't see them. */
  name?: string;
  /** False: a tap opens nothing. */
  opens?: boolean;
}

/** Pictures that go with a text, three to a row; a tap shows them over the whole screen. */
export function PictureTiles({ pictures, name = '', opens = true }: PictureTilesProps) {
  const [opened, setOpened] = useState<number>();
  if (pictures.length === 0) return null;
  return (
    <View style={styles.row}>
      {pictures.map((address, place) => (
        <PressArea
          accessibilityLabel={`${name}图片${place + 1}`}
          accessibilityRole="imagebutton"
          disabled={!opens}
          // biome-ignore lint/suspicious/noArrayIndexKey: the same picture may come twice.
          key={place}
          onPress={() => setOpened(place)}
        >
          <Image source={{ uri: address }} style={styles.tile} />
        </PressArea>
      ))}
      {opened !== undefined && (
        <PictureViewer canSave={false} onClose={() => setOpened(undefined)} pictures={pictures} start={opened} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: size(6) },
  tile: { width: size(100), height: size(100), borderRadius: size(8), backgroundColor: colors.line },
});
