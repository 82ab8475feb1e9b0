import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { IconFont } from './IconFont';
import { Label } from './Label';
import { PictureViewer } from './PictureViewer';
import { PressArea } from './PressArea';
import type { FormPicture } from './pictureUpload';
import { colors, font, size } from './theme';
import { type PickerRules, usePicturePicker } from './usePicturePicker';

interface PictureRowProps extends PickerRules {
  pictures: readonly FormPicture[];
  /** Gets what changes them, as they are by then: a `useState` setter fits. */
  onChange: (change: (held: readonly FormPicture[]) => readonly FormPicture[]) => void;
  limit?: number;
  /** Nothing can be added to what was picked: the user removes it first. */
  inOnePick?: boolean;
  /** What is picked at once is taken whole, even if that makes more than the limit. */
  takesWholePick?: boolean;
  /**
   * "plain": a sign alone on the tile that adds, and a red mark that removes. "counted": large tiles, which open, and the
   * number of the next one.
   */
  look?: 'labelled' | 'plain' | 'counted';
}

/** The pictures that go along with a form; `uploadPictures` sends them. */
export function PictureRow({
  pictures,
  onChange,
  limit = 4,
  inOnePick,
  takesWholePick,
  look = 'labelled',
  ...rules
}: PictureRowProps) {
  const { pick, prompt } = usePicturePicker(
    (picked) => onChange((held) => [...held, ...picked].slice(0, takesWholePick ? undefined : limit)),
    rules,
  );
  const [opened, setOpened] = useState<number>();
  const hasRoom = inOnePick ? pictures.length === 0 : pictures.length < limit;
  const isCounted = look === 'counted';
  const tile = [styles.tile, isCounted && styles.large];
  return (
    <View style={styles.row}>
      {pictures.map((picture, place) => (
        <View key={picture.id}>
          <PressArea disabled={!isCounted} onPress={() => setOpened(place)}>
            <Image accessibilityLabel={`已选图片${place + 1}`} source={{ uri: picture.path }} style={tile} />
          </PressArea>
          <PressArea
            accessibilityLabel="删除图片"
            hitSlop={10}
            onPress={() => onChange((held) => held.filter((each) => each !== picture))}
            style={[styles.badge, look === 'plain' && styles.red, isCounted && styles.white]}
          >
            {isCounted ? (
              <IconFont color={colors.textFaint} name="zhengque1" size={18} />
            ) : (
              <Label style={styles.sign}>{look === 'plain' ? '−' : '×'}</Label>
            )}
          </PressArea>
        </View>
      ))}
      {hasRoom && (
        <PressArea accessibilityLabel="上传图片" onPress={() => void pick()} style={[tile, styles.add]}>
          {look === 'labelled' ? (
            <>
              <Label style={styles.plus}>+</Label>
              <Label style={styles.name}>上传图片</Label>
            </>
          ) : (
            <IconFont color="#E4E4E4" name="san-xuanfugongnengji" size={24} />
          )}
          {isCounted && (
            <Label style={styles.count}>
              {pictures.length && pictures.length + 1}/{limit}
            </Label>
          )}
        </PressArea>
      )}
      {opened !== undefined && (
        <PictureViewer
          canSave={false}
          onClose={() => setOpened(undefined)}
          pictures={pictures.map(({ path }) => path)}
          start={opened}
        />
      )}
      {prompt}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: size(12) },
  // Four fill a card's row.
  tile: { width: size(68), height: size(68), borderRadius: size(6), backgroundColor: '#F8F8F8' },
  // Three fill a page's row.
  large: { width: size(100), height: size(100), borderRadius: size(8), backgroundColor: colors.card },
  add: { alignItems: 'center', justifyContent: 'center' },
  plus: { fontSize: font(26), lineHeight: font(30), color: colors.textFaint },
  name: { fontSize: font(11), color: colors.textFaint },
  badge: {
    position: 'absolute',
    top: size(-6),
    right: size(-6),
    width: size(18),
    height: size(18),
    borderRadius: size(9),
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
    alignItems: 'center',
    justifyContent: 'center',
  },
  white: { backgroundColor: '#FFFFFF' },
  red: { backgroundColor: colors.alert },
  count: { position: 'absolute', right: size(6), bottom: size(4), fontSize: font(12), color: colors.textFaint },
  sign: { fontSize: font(13), lineHeight: size(17), color: '#FFFFFF' },
});
