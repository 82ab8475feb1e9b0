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
  /** How large each is drawn. */
  side?: number;
  /** False: a tap opens nothing. */
  opens?: boolean;
}

/** The addresses in a text that joins them by ",". */
export const picturesOf = (joined: string | null | undefined) => joined?.split(',').filter(Boolean) ?? [];

/** Pictures that go with a text, three to a row; a tap shows them over the whole screen. */
export function PictureTiles({ pictures, name = '', side = 100, opens = true }: PictureTilesProps) {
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
          <Image source={{ uri: address }} style={[styles.tile, { width: size(side), height: size(side) }]} />
        </PressArea>
      ))}
      {opened !== undefined && (
        <PictureViewer canSave={false} onClose={() => setOpened(undefined)} pictures={pictures} start={opened} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: size(5) },
  tile: { borderRadius: size(8), backgroundColor: colors.line },
});
