import { useEffect, useState } from 'react';
import { Animated, FlatList, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { saveToAlbum } from '../platform/album';
import { showAlert } from '../platform/alert';
import { Dialog } from './dialogs/Dialog';
import { Label } from './Label';
import { PressArea } from './PressArea';
import { createPinch } from './pinch';
import { colors, font } from './theme';
import { usePictureSize } from './usePictureSize';

interface PictureViewerProps {
  /** Their addresses. */
  pictures: readonly string[];
  start?: number;
  /** False: a long press offers nothing. */
  canSave?: boolean;
  onClose(): void;
}

const answer = (title: string) => showAlert(title, '', [{ text: '确定' }]);

async function save(address: string) {
  try {
    await saveToAlbum(address);
    answer('保存成功');
  } catch (error) {
    console.log(error);
    answer('保存失败');
  }
}

/** Pictures over the whole screen: swipe to the next, spread two fingers to look closer, press long to save, tap to close. */
export function PictureViewer({ pictures, start = 0, canSave = true, onClose }: PictureViewerProps) {
  const { width } = useWindowDimensions();
  const [isZoomed, setZoomed] = useState(false);
  const [saving, setSaving] = useState<string>();
  const closeMenu = () => setSaving(undefined);
  return (
    <Dialog dim={1} onBack={saving ? closeMenu : onClose} place="fill">
      <FlatList
        data={pictures}
        getItemLayout={(_, index) => ({ index, length: width, offset: width * index })}
        horizontal
        initialScrollIndex={start}
        keyExtractor={(address, index) => `${index} ${address}`}
        pagingEnabled
        renderItem={({ item, index }) => (
          <ZoomPicture
            address={item}
            name={`图片${index + 1}`}
            onLongPress={canSave ? () => setSaving(item) : undefined}
            onPress={onClose}
            onZoom={setZoomed}
          />
        )}
        scrollEnabled={!isZoomed}
        showsHorizontalScrollIndicator={false}
      />
      {saving && (
        <SaveMenu
          onClose={closeMenu}
          onSave={() => {
            closeMenu();
            void save(saving);
          }}
        />
      )}
    </Dialog>
  );
}

function SaveMenu({ onSave, onClose }: { onSave(): void; onClose(): void }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <Pressable accessible={false} onPress={onClose} style={styles.shade}>
      <View style={[styles.menu, { paddingBottom: bottom }]}>
        <PressArea onPress={onSave} style={styles.entry}>
          <Label style={styles.text}>保存到本地相册</Label>
        </PressArea>
        <PressArea onPress={onClose} style={[styles.entry, styles.last]}>
          <Label style={styles.text}>取消</Label>
        </PressArea>
      </View>
    </Pressable>
  );
}

interface ZoomPictureProps {
  address: string;
  name: string;
  onPress(): void;
  onLongPress?: () => void;
  onZoom(isZoomed: boolean): void;
}

function ZoomPicture({ address, name, onPress, onLongPress, onZoom }: ZoomPictureProps) {
  const { width, height } = useWindowDimensions();
  const pixels = usePictureSize(address);
  const [{ handlers, transform, measure }] = useState(() => createPinch(onZoom));
  useEffect(() => measure({ width, height }, pixels), [measure, width, height, pixels]);
  return (
    <View {...handlers} style={{ width, height }}>
      <PressArea
        accessibilityLabel={name}
        accessibilityRole="imagebutton"
        activeOpacity={1}
        onLongPress={onLongPress}
        onPress={onPress}
        style={styles.all}
      >
        {!!address && (
          <Animated.Image resizeMode="contain" source={{ uri: address }} style={[styles.all, { transform }]} />
        )}
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({
  all: { flex: 1 },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: colors.dim, justifyContent: 'flex-end' },
  menu: { backgroundColor: colors.card },
  entry: { height: 50, alignItems: 'center', justifyContent: 'center' },
  last: { borderTopWidth: 1, borderTopColor: colors.line },
  text: { fontSize: font(16), color: colors.text },
});
