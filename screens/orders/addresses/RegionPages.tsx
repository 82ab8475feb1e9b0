import { useRef, useState } from 'react';
import { FlatList, ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { TabStrip } from '../../../components/TabStrip';
import { colors, font, size } from '../../../components/theme';
import { screenW } from '../../../core/screen';
import { outOfReach } from '../../../platform/outOfReach';
import type { Region } from './regions/tables';

interface RegionPagesProps {
  /** What there is to choose on each page. */
  levels: readonly (readonly Region[])[];
  chosen: readonly (Region | undefined)[];
  onChoose: (region: Region, level: number) => void;
}

/** A page for each level, below a tab for each that has been chosen and one for the next. */
export function RegionPages({ levels, chosen, onChoose }: RegionPagesProps) {
  const pager = useRef<ScrollViewInstance>(null);
  const [shown, setShown] = useState(0);
  const show = (page: number) => pager.current?.scrollTo({ x: page * screenW, animated: true });
  const tabs = [...chosen, undefined].map((region, id) => ({ id, name: region?.name ?? '请选择' }));
  function choose(region: Region, level: number) {
    onChoose(region, level);
    show(level + 1);
  }
  return (
    <>
      <TabStrip
        chosenId={shown}
        entries={tabs}
        style={styles.tabs}
        tab={({ id, name }) => ({ name, chosenStyle: styles.chosen, onPress: () => show(id) })}
      />
      <ScrollView
        horizontal
        // A page may end a hair's breadth before its place.
        onScroll={({ nativeEvent }) => setShown(Math.floor(nativeEvent.contentOffset.x / screenW + 0.01))}
        pagingEnabled
        ref={pager}
        scrollEnabled={chosen.length > 0}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
      >
        {levels.map((regions, level) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a page is its level.
          <View {...outOfReach(level !== shown)} key={level} style={styles.page}>
            <FlatList
              data={regions}
              getItemLayout={(_, index) => ({ length: rowHeight, offset: index * rowHeight, index })}
              // biome-ignore lint/suspicious/noArrayIndexKey: another list begins at its top.
              key={`${level} ${regions[0]?.code}`}
              keyExtractor={({ code }) => code}
              renderItem={({ item }) => (
                <PressArea onPress={() => choose(item, level)} style={styles.row}>
                  <Label numberOfLines={1} style={styles.name}>
                    {item.name}
                  </Label>
                  <IconFont color={colors.textFaintest} name="san-jinru" size={12} />
                </PressArea>
              )}
            />
          </View>
        ))}
      </ScrollView>
    </>
  );
}

const rowHeight = Math.max(40, size(44));

const styles = StyleSheet.create({
  tabs: { flexGrow: 0, flexShrink: 0, borderBottomWidth: 1, borderBottomColor: colors.line },
  chosen: { color: colors.text, fontWeight: 'bold' },
  // No higher than the pager: the list within it scrolls.
  page: { width: screenW, flexShrink: 1 },
  row: { height: rowHeight, paddingHorizontal: size(12), flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1, fontSize: font(14), color: colors.text },
});
