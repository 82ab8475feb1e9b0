import { useEffect, useState } from 'react';
import { Image, Pressable, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Dialog } from '../../../../components/dialogs/Dialog';
import { size } from '../../../../components/theme';
import { usePictureSize } from '../../../../components/usePictureSize';
import { picture } from '../../../../core/settings';
import { local, readValue } from '../../../../core/storage';
import { sameId } from '../../../../models/ids';
import type { Id } from '../../../../services/records';

/** Holds the user who saw it last. */
const key = 'subscribeTipsStateLocal';
const tips = picture('/rn/app/course/subscribeTips.png');
/** How high the status bar is on the phone for which the picture is drawn. */
const drawnBar = 44;

/** Points at the subscription, once for each user. */
export function SubscriptionTips({ userId }: { userId: Id }) {
  const [isDue, setDue] = useState(false);
  useEffect(() => {
    void readValue<Id>(key).then((seenBy) => setDue(!sameId(seenBy, userId)));
  }, [userId]);
  const pixels = usePictureSize(tips);
  const { top } = useSafeAreaInsets();
  const close = () => {
    setDue(false);
    local.set(key, userId).catch(console.log);
  };
  return (
    <Dialog dim={0} onBack={close} opensItself place="fill" visible={isDue && !!pixels}>
      <Pressable
        accessibilityLabel="我知道了"
        accessibilityRole="button"
        onPress={close}
        // Below a lower status bar, what it points at is higher up too.
        style={[styles.window, { marginTop: Math.min(0, top - size(drawnBar)) }]}
        tabIndex={-1}
      >
        {/* What it points at is at the top: a lower screen cuts it off below. */}
        {pixels && (
          <Image source={{ uri: tips }} style={[styles.picture, { aspectRatio: pixels.width / pixels.height }]} />
        )}
      </Pressable>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, overflow: 'hidden' },
  picture: { width: '100%', minHeight: '100%' },
});
