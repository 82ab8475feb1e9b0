import { StyleSheet, View } from 'react-native';
import { MarkedTab } from '../../../components/MarkedTab';
import { colors, size } from '../../../components/theme';

const panes = ['课程', '评价'] as const;
export type PaneName = (typeof panes)[number];

interface Props {
  chosen: PaneName;
  /** How many there are. */
  evaluations?: number;
  onChoose: (pane: PaneName) => void;
}

export const ListTabs = ({ chosen, evaluations, onChoose }: Props) => (
  <View style={styles.tabs}>
    {panes.map((name) => (
      <MarkedTab
        chosenStyle={styles.chosen}
        isChosen={name === chosen}
        key={name}
        markStyle={styles.mark}
        name={name === '评价' && evaluations ? `${name} ${evaluations}` : name}
        onPress={() => onChoose(name)}
        style={styles.tab}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', justifyContent: 'space-evenly', backgroundColor: colors.card },
  tab: { minWidth: size(96) },
  chosen: { fontWeight: 'bold', color: colors.text },
  mark: { height: size(2) },
});
