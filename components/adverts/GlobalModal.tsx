import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFront } from '../../core/navigation';
import { useSelector } from '../../core/store';
import type { GlobalAdvert } from '../../services/adverts';
import { ComesOver } from '../ComesOver';
import { CloseIcon } from '../dialogs/CloseIcon';
import { Label } from '../Label';
import { PressArea } from '../PressArea';
import { colors, font, size } from '../theme';
import { closeGlobalAdvert, followGlobalAdverts, reportView } from './globalAdverts';
import { usePowerId } from './usePowerId';

interface GlobalModalProps {
  /** "NewLive" puts the bar below what else floats over the page. */
  pageName: string;
  /** Carries out the advert's jump. */
  goPop: (advert: GlobalAdvert) => void;
  /** Told when the bar comes and goes, for a page with buttons where it lies. */
  onShown?: (isShown: boolean) => void;
}

const boxHeight = 40;
const closeHeight = 40;

/** How high above a page's foot its own buttons are clear of the bar. */
export const aboveGlobalModal = size(15) + boxHeight + closeHeight;

/** The bar near the bottom of a page with the school's announcement; it asks anew each time the page comes in front, and for each user. */
export function GlobalModal(props: GlobalModalProps) {
  const userId = useSelector(({ app }) => app.user.id);
  const power = usePowerId();
  return useFront() ? <AdvertBar {...props} key={`${userId} ${power}`} /> : null;
}

function AdvertBar({ pageName, goPop, onShown }: GlobalModalProps) {
  const [advert, setAdvert] = useState<GlobalAdvert>();
  useEffect(() => followGlobalAdverts(setAdvert), []);
  const isShown = !!advert;
  useEffect(() => {
    if (!isShown) return;
    onShown?.(true);
    return () => onShown?.(false);
  }, [isShown, onShown]);
  if (!advert) return null;
  const close = () => {
    closeGlobalAdvert(advert);
    setAdvert(undefined);
  };
  const view = () => {
    reportView(advert);
    goPop(advert);
    close();
  };
  return (
    <ComesOver>
      <View pointerEvents="box-none" style={[styles.place, { zIndex: pageName === 'NewLive' ? 99 : 9999 }]}>
        <CloseIcon color={colors.textFaint} name="shenqingtuikuan-01" onPress={close} size={18} style={styles.close} />
        <View style={styles.box}>
          <Label numberOfLines={1} style={styles.title}>
            {advert.title}
          </Label>
          <PressArea onPress={view} style={styles.button}>
            <Label style={styles.view}>查看</Label>
          </PressArea>
        </View>
      </View>
    </ComesOver>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: size(16), right: size(16), bottom: size(15) },
  box: {
    height: boxHeight,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 8,
    // Seen only on a page that is dark itself.
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.2)',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
    paddingLeft: size(16),
  },
  title: { flex: 1, fontSize: font(14), color: '#FFFFFF' },
  button: { minWidth: 56, height: boxHeight, alignItems: 'center', justifyContent: 'center' },
  view: { fontSize: font(14), color: colors.brand },
  close: {
    position: 'relative',
    alignSelf: 'flex-end',
    height: closeHeight,
    justifyContent: 'flex-end',
    paddingBottom: 4,
  },
});
