import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Sheet } from '../../../components/dialogs/Sheet';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { screenH } from '../../../core/screen';
import type { Address } from '../../../services/records';
import { RegionPages } from './RegionPages';
import type { Region } from './regions/tables';
import { useRegions } from './regions/useRegions';

interface RegionPickerProps {
  visible: boolean;
  onClose: () => void;
  /** Gets what is chosen by now, each time that changes; what is still to be chosen is empty. */
  onChange: (names: Pick<Address, 'provincename' | 'cityname' | 'region'>) => void;
}

/** Province, city and county, one after the other. What was chosen stays while the form is open. */
export function RegionPicker({ visible, onClose, onChange }: RegionPickerProps) {
  const regions = useRegions();
  const [chosen, setChosen] = useState<readonly (Region | undefined)[]>([]);
  /** Its counties stay until another city is chosen, also when the province changes. */
  const [city, setCity] = useState<Region>();

  function choose(region: Region, level: number) {
    const [province, cityNow, county] = [0, 1, 2].map((each) =>
      each < level ? chosen[each] : each === level ? region : undefined,
    );
    setChosen([province, cityNow, county].slice(0, level + 1));
    if (cityNow) setCity(cityNow);
    onChange({ provincename: province?.name ?? '', cityname: cityNow?.name ?? '', region: county?.name ?? '' });
    if (county) onClose();
  }
  return (
    <Sheet onBack={onClose} onOutside={onClose} style={styles.sheet} visible={visible}>
      <WhenLoaded loaded={regions}>
        {({ provinces, cities, areas, within }) => (
          <RegionPages
            chosen={chosen}
            levels={[provinces, chosen[0] ? within(chosen[0], cities) : cities, city ? within(city, areas) : areas]}
            onChoose={choose}
          />
        )}
      </WhenLoaded>
    </Sheet>
  );
}

const styles = StyleSheet.create({ sheet: { height: 0.6 * screenH } });
