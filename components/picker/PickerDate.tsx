import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Sheet } from '../dialogs/Sheet';
import { Label } from '../Label';
import { loadedLater } from '../loading/loadedLater';
import { PressArea } from '../PressArea';
import { colors, font } from '../theme';
import { chosenValue, columnsOf, type Entry, placesOf } from './columns';

const Wheels = loadedLater(async () => (await import('./Wheels')).Wheels);

export interface PickerHandle {
  /** Opens the picker with these columns; one label a column is preselected. */
  _showDatePicker: (entries: readonly Entry[], selected: readonly string[]) => void;
  hide: () => void;
}

interface PickerDateProps {
  /** Gets, once, what opens the picker. */
  onRef?: (picker: PickerHandle) => void;
  confirmDate?: (...value: ReturnType<typeof chosenValue>) => void;
}

/** Wheels to choose a sex or a date with, in a sheet that the screen opens. */
export function PickerDate({ onRef, confirmDate }: PickerDateProps) {
  const [show, setShow] = useState(false);
  const [entries, setEntries] = useState<readonly Entry[]>([]);
  const [places, setPlaces] = useState<readonly number[]>([]);
  const columns = columnsOf(entries, places);
  /**
   * The wheels that the user has turned since the client last did, each with what is in its middle: confirming does
   * not wait for a wheel to stop. What passes while the client turns one is nobody's choice.
   */
  const turned = useRef(new Map<number, number | undefined>());
  const hide = () => setShow(false);

  const handOver = useEffectEvent(() =>
    onRef?.({
      _showDatePicker(offered, selected) {
        setEntries(offered);
        setPlaces(placesOf(offered, selected));
        turned.current.clear();
        setShow(true);
      },
      hide,
    }),
  );
  useEffect(() => handOver(), []);

  function choose(column: number, place: number) {
    const chosen = places.map((other, index) => (index === column ? place : other));
    columnsOf(entries, chosen).forEach((next, index) => {
      if (index > column && next.place !== columns[index]?.place) turned.current.delete(index);
    });
    setPlaces(chosen);
  }

  function confirm() {
    const chosen = places.map((place, column) => turned.current.get(column) ?? place);
    confirmDate?.(...chosenValue(columnsOf(entries, chosen)));
    hide();
  }
  return (
    <Sheet dim={0.6} onBack={hide} onOutside={hide} visible={show}>
      <View style={styles.bar}>
        <BarButton color="#888888" onPress={hide} text="取消" />
        <BarButton color={colors.brand} onPress={confirm} text="确认" />
      </View>
      <View style={styles.wheels}>
        <Wheels
          columns={columns}
          onPass={(column, place) => {
            if (turned.current.has(column)) turned.current.set(column, place);
          }}
          onStop={(column, place) => {
            if (turned.current.has(column)) choose(column, place);
          }}
          onTap={(column, place) => {
            turned.current.delete(column);
            choose(column, place);
          }}
          onTurn={(column) => {
            if (!turned.current.has(column)) turned.current.set(column, undefined);
          }}
        />
      </View>
    </Sheet>
  );
}

const BarButton = ({ text, color, onPress }: { text: string; color: string; onPress: () => void }) => (
  <PressArea onPress={onPress} style={styles.button}>
    <Label style={[styles.buttonText, { color }]}>{text}</Label>
  </PressArea>
);

const styles = StyleSheet.create({
  bar: { height: 44, flexDirection: 'row', justifyContent: 'space-between', backgroundColor: '#E8E8E8' },
  button: { paddingHorizontal: 16, justifyContent: 'center' },
  buttonText: { fontSize: font(16) },
  /** As long as the wheels are still loading, too. */
  wheels: { height: 200 },
});
