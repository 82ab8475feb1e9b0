import { StyleSheet, View } from 'react-native';
import { Label } from '../../components/Label';
import { PressArea } from '../../components/PressArea';
import { colors, font, size } from '../../components/theme';

interface DataSwitchProps<T> {
  isTab: readonly T[];
  /** The place of the current tab. */
  tabInx: number;
  tabSwitch: (tab: T, place: number) => void;
}

/** Large tabs with thin lines between them. */
export const DataSwitch = <T extends { name: string }>({ isTab, tabInx, tabSwitch }: DataSwitchProps<T>) => (
  <View style={styles.row}>
    {isTab.map((tab, place) => (
      <View key={tab.name} style={styles.tab}>
        {place > 0 && <View style={styles.divider} testID="divider" />}
        <PressArea
          accessibilityRole="tab"
          aria-selected={place === tabInx}
          onPress={() => tabSwitch(tab, place)}
          style={styles.area}
        >
          <Label style={[styles.name, place === tabInx && styles.current]}>{tab.name}</Label>
        </PressArea>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { height: size(60), flexDirection: 'row' },
  tab: { flexDirection: 'row', alignItems: 'center' },
  divider: { width: 1, height: size(16), backgroundColor: '#999999' },
  area: { height: '100%', justifyContent: 'center', paddingHorizontal: size(16) },
  name: { fontSize: font(16), color: colors.textFaintest },
  current: { fontSize: font(20), fontWeight: 'bold', color: colors.text },
});
