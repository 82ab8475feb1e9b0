import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { MarkedTab } from '../../../components/MarkedTab';
import { colors, size } from '../../../components/theme';

interface TwoTabsProps {
  names: readonly [string, string];
  first?: 0 | 1;
  children: readonly [ReactNode, ReactNode];
}

/** Two lists, of which one shows. */
export function TwoTabs({ names, first = 0, children }: TwoTabsProps) {
  const [chosen, setChosen] = useState<number>(first);
  return (
    <>
      <View style={styles.tabs}>
        {names.map((name, place) => (
          <MarkedTab
            chosenStyle={styles.chosen}
            isChosen={place === chosen}
            key={name}
            name={name}
            onPress={() => setChosen(place)}
            style={styles.tab}
          />
        ))}
      </View>
      <ScrollView contentContainerStyle={styles.content} key={chosen} showsVerticalScrollIndicator={false}>
        {children[chosen]}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', backgroundColor: colors.card },
  tab: { flex: 1 },
  chosen: { color: colors.text },
  content: { padding: size(15), gap: size(12) },
});
