import { StyleSheet, View } from 'react-native';
import { Carousel } from '../../components/Carousel';
import { Label } from '../../components/Label';
import { PressArea } from '../../components/PressArea';
import { RemotePicture } from '../../components/RemotePicture';
import { colors, font, size } from '../../components/theme';
import type { PictureAdvert } from '../../services/adverts';

interface ShortcutsProps {
  topSwiper: readonly PictureAdvert[];
  goToTopSwiper: (shortcut: PictureAdvert) => void;
}

const perPage = 5;

/** The shortcuts of the home tab, five on a page. */
export function XueShortcutsInlet({ topSwiper, goToTopSwiper }: ShortcutsProps) {
  const count = Math.ceil(topSwiper.length / perPage);
  if (count === 0) return null;
  return (
    <Carousel
      count={count}
      currentMarkStyle={styles.current}
      draw={(page) => {
        const shortcuts = topSwiper.slice(page * perPage, (page + 1) * perPage);
        return (
          <View style={[styles.page, shortcuts.length === perPage && styles.full]}>
            {shortcuts.map((shortcut) => (
              <PressArea key={shortcut.id} onPress={() => goToTopSwiper(shortcut)} style={styles.shortcut}>
                <RemotePicture source={{ uri: shortcut.img }} style={styles.icon} />
                <Label numberOfLines={1} style={styles.title}>
                  {shortcut.title}
                </Label>
              </PressArea>
            ))}
          </View>
        );
      }}
      markStyle={styles.mark}
      marksStyle={styles.marks}
      style={styles.box}
    />
  );
}

const styles = StyleSheet.create({
  box: { height: size(80) },
  page: { flexDirection: 'row', gap: size(25), paddingHorizontal: size(16) },
  full: { justifyContent: 'space-between', gap: 0 },
  shortcut: { width: size(44), alignItems: 'center', gap: size(4) },
  icon: { width: size(44), height: size(44) },
  // Wider than the icon: it takes up to half the gap on each side. In a browser a text of one line is otherwise no wider
  // than what it stands in.
  title: { width: size(68), maxWidth: size(68), fontSize: font(12), color: colors.text, textAlign: 'center' },
  marks: { marginTop: size(8), gap: 4 },
  mark: { width: size(15), height: 2, borderRadius: 1, backgroundColor: '#E8E8E8' },
  current: { backgroundColor: colors.brand },
});
