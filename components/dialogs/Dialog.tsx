import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { signInEnd } from '../../core/messages';
import { currentOverlay } from '../../core/messages/overlay';
import { useFront, useRoute } from '../../core/navigation';
import { useObservable } from '../../core/observable';
import { ToastLayer } from '../shell/ToastLayer';
import { MovesContext } from '../strayTap';
import { DialogWindow } from './DialogWindow';
import { Mask } from './Mask';
import { useWindowOrder } from './windowOrder';

export interface DialogProps {
  /** Shown when left out. */
  visible?: boolean;
  /** The page opens it, not the student: it waits while something stands above all screens. */
  opensItself?: boolean;
  /** Android's back button; without it the press does nothing. */
  onBack?: () => void;
  /** A tap beside the card; without it the tap does nothing. */
  onOutside?: () => void;
  animation?: 'none' | 'fade' | 'slide';
  /** How dark the screen behind gets, from 0 to 1. */
  dim?: number;
  /** `center` and `bottom` scroll a card that is too high; `fill` leaves the whole window to the children. */
  place?: 'center' | 'bottom' | 'fill';
  children?: ReactNode;
}

/** Whether something stands above all screens that is to be read first. */
export const useIsCovered = () => useObservable(currentOverlay, (overlay) => overlay !== null);

/**
 * The window under every dialog: over the whole screen, in every orientation. It never closes itself, but a page's window
 * shows only while that page is in front, and not before the student has read that his sign-in has ended.
 */
export function Dialog(props: DialogProps) {
  const isInFront = useFront();
  const isOfPage = useRoute().key !== '';
  const hasToWait = useObservable(signInEnd, (end) => !!end) && isOfPage;
  const isCovered = useIsCovered() && !!props.opensItself;
  const visible = (props.visible ?? true) && isInFront && !hasToWait && !isCovered;
  // Costs nothing until it is opened; then it stays, to fade away.
  const [wasOpened, setOpened] = useState(visible);
  if (visible && !wasOpened) setOpened(true);
  return wasOpened ? <OpenedDialog {...props} visible={visible} /> : null;
}

function OpenedDialog({
  visible = true,
  onBack,
  onOutside,
  animation = 'fade',
  dim = 0.5,
  place = 'center',
  children,
}: DialogProps) {
  const order = useWindowOrder(visible);
  const mask = onOutside && <Mask onPress={onOutside} />;
  return (
    <MovesContext value={undefined}>
      <DialogWindow animation={animation} onBack={onBack} visible={visible}>
        {/* While it goes away, it takes no more taps. */}
        <View
          pointerEvents={visible ? 'auto' : 'none'}
          style={[styles.window, { backgroundColor: `rgba(0, 0, 0, ${dim})` }]}
        >
          {place === 'fill' ? (
            <>
              {mask}
              {children}
            </>
          ) : (
            <ScrollView
              alwaysBounceVertical={false}
              contentContainerStyle={[styles.content, place === 'bottom' && styles.bottom]}
              keyboardShouldPersistTaps="handled"
              showsVerticalScrollIndicator={false}
            >
              {mask}
              {children}
            </ScrollView>
          )}
        </View>
        <ToastLayer order={order} />
      </DialogWindow>
    </MovesContext>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1 },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  bottom: { justifyContent: 'flex-end' },
});
