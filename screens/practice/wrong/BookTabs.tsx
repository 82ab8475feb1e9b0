import { ScrollView, StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { MarkedTab } from '../../../components/MarkedTab';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import type { ErrorBookTab } from '../../../services/mistakes';
import { Chip } from './Chip';
import type { Book } from './useBook';

/** The book's tabs and, under them, the entries of the chosen one. */
export function BookTabs({ book: { tab, place, choose }, tabs }: { book: Book; tabs: ErrorBookTab[] }) {
  const entries = tab?.tag ?? [];
  return (
    <View style={styles.head}>
      <ScrollView contentContainerStyle={styles.tabs} horizontal showsHorizontalScrollIndicator={false}>
        {tabs.map(({ type_id, type_name }, index) => (
          <MarkedTab
            chosenStyle={styles.chosenName}
            isChosen={index === place.tab}
            key={type_id}
            name={type_name}
            onPress={() => choose(index)}
            style={styles.tab}
          />
        ))}
      </ScrollView>
      {tab?.type_name === '标签错题' ? (
        <View style={styles.chips}>
          {entries.map(({ id, tag_name }, index) => (
            <Chip
              isChosen={index === place.entry}
              key={id ?? index}
              onPress={() => choose(place.tab, index)}
              text={tag_name}
            />
          ))}
        </View>
      ) : (
        <ScrollView contentContainerStyle={styles.entries} horizontal showsHorizontalScrollIndicator={false}>
          {entries.map(({ sub_type_id, sub_type_name, count }, index) => (
            <PressArea
              aria-selected={index === place.entry}
              key={sub_type_id ?? index}
              onPress={() => choose(place.tab, index)}
              style={styles.entry}
            >
              <Label style={[styles.entryName, index === place.entry && styles.chosenEntry]}>
                {`${sub_type_name}(${count ?? 0})`}
              </Label>
            </PressArea>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { backgroundColor: colors.card },
  tabs: { minWidth: '100%', justifyContent: 'space-around' },
  tab: { paddingHorizontal: size(10) },
  chosenName: { fontWeight: 'bold', color: colors.text },
  entries: { paddingHorizontal: size(5) },
  entry: { height: 40, paddingHorizontal: size(10), justifyContent: 'center' },
  entryName: { fontSize: font(14), color: colors.textFaint },
  chosenEntry: { color: colors.brand },
  chips: { padding: size(15), paddingTop: size(8), flexDirection: 'row', flexWrap: 'wrap', gap: size(10) },
});
