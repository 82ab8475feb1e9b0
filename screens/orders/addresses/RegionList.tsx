import { ScrollView, StyleSheet, View } from 'react-native';
import { Dialog } from '../../../components/dialogs/Dialog';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { screenW } from '../../../core/screen';
import type { Region } from './regions/tables';

interface RegionListProps {
  regions: readonly Region[];
  chosen: Region | undefined;
  onChoose: (region: Region) => void;
  onClose: () => void;
}

/** A window with the regions of one level; the chosen one is green. */
export const RegionList = ({ regions, chosen, onChoose, onClose }: RegionListProps) => (
  <Dialog onBack={onClose} onOutside={onClose} place="fill">
    <View pointerEvents="box-none" style={styles.place}>
      <ScrollView style={styles.window}>
        {regions.map((region) => (
          <PressArea
            aria-selected={region.code === chosen?.code}
            key={region.code}
            onPress={() => onChoose(region)}
            style={styles.row}
          >
            <Label style={[styles.name, region.code === chosen?.code && styles.chosen]}>{region.name}</Label>
          </PressArea>
        ))}
      </ScrollView>
    </View>
  </Dialog>
);

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  window: {
    width: 0.9 * screenW,
    maxHeight: screenW,
    minHeight: screenW,
    borderRadius: size(8),
    backgroundColor: colors.card,
  },
  row: { minHeight: size(44), alignItems: 'center', justifyContent: 'center' },
  name: { fontSize: font(14), color: colors.text },
  chosen: { color: colors.brand },
});
