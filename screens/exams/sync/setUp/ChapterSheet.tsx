import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { DefContents } from '../../../../components/defaultPages';
import { Sheet } from '../../../../components/dialogs/Sheet';
import { Label } from '../../../../components/Label';
import { Spinner } from '../../../../components/loading/Spinner';
import type { Loaded } from '../../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../../components/loading/WhenLoaded';
import { PressArea } from '../../../../components/PressArea';
import { colors, font, size } from '../../../../components/theme';
import { picture } from '../../../../core/settings';
import type { Id } from '../../../../services/records';
import { type Chapter, shortName } from './choices';

interface Props {
  visible: boolean;
  chapters: Loaded<Chapter[]>;
  picked: readonly Id[];
  onToggle: (id: Id) => void;
  onClose: () => void;
}

/** The chapters to pick from. What is picked holds at once, however the sheet is closed. */
export const ChapterSheet = ({ visible, chapters, picked, onToggle, onClose }: Props) => (
  <Sheet onBack={onClose} style={styles.sheet} visible={visible}>
    <View style={styles.head}>
      <HeadButton onPress={onClose} text="取消" />
      <Label style={styles.title}>选择章节</Label>
      <HeadButton isMain onPress={onClose} text="确认" />
    </View>
    <View style={styles.body}>
      <WhenLoaded empty={<DefContents msg="暂无数据" />} loaded={chapters} loading={<Spinner style={styles.body} />}>
        {(entries) => (
          <ScrollView contentContainerStyle={styles.tiles}>
            {entries.map(({ id, chapter_name }) => (
              <Tile
                isPicked={picked.includes(id)}
                key={id}
                name={shortName(chapter_name)}
                onPress={() => onToggle(id)}
              />
            ))}
          </ScrollView>
        )}
      </WhenLoaded>
    </View>
  </Sheet>
);

const HeadButton = ({ text, isMain, onPress }: { text: string; isMain?: boolean; onPress: () => void }) => (
  <PressArea onPress={onPress} style={styles.headButton}>
    <Label style={[styles.headText, isMain && styles.main]}>{text}</Label>
  </PressArea>
);

const Tile = ({ name, isPicked, onPress }: { name: string; isPicked: boolean; onPress: () => void }) => (
  <PressArea
    accessibilityRole="checkbox"
    aria-checked={isPicked}
    onPress={onPress}
    style={[styles.tile, isPicked && styles.pickedTile]}
  >
    <Label numberOfLines={2} style={[styles.name, isPicked && styles.main]}>
      {name}
    </Label>
    {isPicked && <Image source={{ uri: picture('/rn/app/tiku/syncTest/checked.png') }} style={styles.mark} />}
  </PressArea>
);

const styles = StyleSheet.create({
  sheet: { height: '50%' },
  head: { height: size(50), flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  headButton: { height: '100%', paddingHorizontal: size(16), justifyContent: 'center' },
  headText: { fontSize: font(14), color: colors.textFaint },
  title: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
  body: { flex: 1 },
  tiles: { padding: size(16), paddingTop: size(4), flexDirection: 'row', flexWrap: 'wrap', gap: size(12) },
  tile: {
    width: size(106),
    minHeight: Math.max(40, size(40)),
    padding: size(8),
    borderRadius: size(4),
    backgroundColor: '#F5F6FA',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  pickedTile: { backgroundColor: '#E4FBF5' },
  name: { fontSize: font(14), color: colors.text, textAlign: 'center' },
  main: { color: colors.brand },
  mark: { position: 'absolute', right: 0, bottom: 0, width: size(16), height: size(16) },
});
