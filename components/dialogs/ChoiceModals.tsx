/*
 * Offers two small choice dialogs, a row of chips and a titled list, on one shared frame. The
 * caller owns the state: it sets the visibility and the active chips, and a tap is only reported,
 * so nothing here closes the dialog. The two report differently, one by the item's own number and
 * the other by its place in the list.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Label } from '../Label';
import { PressArea } from '../PressArea';
import { colors, font, size } from '../theme';
import { Dialog, type DialogProps } from './Dialog';
import { CardTitle, MessageCard } from './MessageCard';

/**
 * The two ways out are reported separately, so a caller that wants both to close the dialog has to
 * pass both.
 */
interface ChoiceProps {
  modalVisible?: boolean;
  /** A tap outside. */
  onDelModal?: DialogProps['onOutside'];
  /** Android's back button. */
  onRequestClose?: () => void;
  animationType?: DialogProps['animation'];
}

/**
 * Translates the props of the choices into those of `Dialog`. Each choice takes out what it needs
 * itself and spreads the rest into this, so a new prop in `ChoiceProps` must be handled here to
 * have an effect.
 */
const ChoiceDialog = ({
  modalVisible,
  onDelModal,
  onRequestClose,
  animationType = 'slide',
  children,
}: ChoiceProps & { children: React.ReactNode }) => (
  <Dialog animation={animationType} dim={0.7} onBack={onRequestClose} onOutside={onDelModal} visible={modalVisible}>
    <MessageCard>{children}</MessageCard>
  </Dialog>
);

export interface SmipleModalProps extends ChoiceProps {
  /**
   * `index` is also the React key and must be unique, but it need not follow the order: an item
   * with index 3 in first place reports 3. Several items may be active at once.
   */
  msgs: { index: number; name: string; active?: boolean }[];
  /** Gets the item's own `index`. */
  onItem?: (index: number) => void;
}

/** The choice of a school stage. */
export const SmipleModal = ({ msgs, onItem, ...rest }: SmipleModalProps) => (
  <ChoiceDialog {...rest}>
    <View style={styles.head}>
      <CardTitle text="选择学段" />
    </View>
    <View style={styles.chips}>
      {msgs.map(({ index, name, active }) => (
        <PressArea aria-selected={!!active} key={index} onPress={() => onItem?.(index)} style={styles.chipTouch}>
          <View style={[styles.chip, active && styles.activeChip]}>
            <Label style={[styles.chipText, active && styles.activeText]}>{name}</Label>
          </View>
        </PressArea>
      ))}
    </View>
  </ChoiceDialog>
);

export interface OperationModalProps extends ChoiceProps {
  /**
   * Its style goes to the title alone; the items carry their own.
   */
  title: { name: string; style?: StyleProp<TextStyle> };
  /**
   * Without it only the title shows. `id` serves just as the key: with ids 7 and 9, a tap on the
   * second item reports 1. An item's style comes after the common one and so overrides it.
   */
  msgs?: { id: string | number; name: string; style?: StyleProp<TextStyle> }[];
  /** Gets the item's place in `msgs`. */
  onItem?: (place: number) => void;
}

/** A titled list of things to do. */
export const OperationModal = ({ title, msgs = [], onItem, ...rest }: OperationModalProps) => (
  <ChoiceDialog {...rest}>
    <View style={styles.operations}>
      <View style={styles.head}>
        <CardTitle style={title.style} text={title.name} />
      </View>
      {msgs.map(({ id, name, style }, place) => (
        <PressArea key={id} onPress={() => onItem?.(place)} style={styles.operation}>
          <Label style={[styles.operationText, style]}>{name}</Label>
        </PressArea>
      ))}
    </View>
  </ChoiceDialog>
);

/**
 * The chip is drawn `size(26)` high inside a touch area of at least 40, which keeps it easy to hit
 * without making it look bigger. Its radius of 13 is half that height, for round ends.
 */
const styles = StyleSheet.create({
  head: { height: size(55), justifyContent: 'center' },
  chips: {
    flexDirection: 'row',
    justifyContent: 'space-around',
    borderTopWidth: 1,
    borderTopColor: '#F2F2F2',
    paddingTop: size(8),
    paddingBottom: size(13),
  },
  chipTouch: { minHeight: 40, justifyContent: 'center' },
  chip: {
    width: size(70),
    height: size(26),
    borderRadius: size(13),
    backgroundColor: '#EDEEF1',
    alignItems: 'center',
    justifyContent: 'center',
  },
  activeChip: { backgroundColor: colors.brandSoft },
  chipText: { fontSize: font(14), color: colors.text },
  activeText: { color: colors.brand },
  operations: { margin: 10 },
  operation: { minHeight: 40, justifyContent: 'center', paddingVertical: size(10) },
  operationText: { fontSize: font(14), color: colors.text },
});
