import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ConsentDialog } from '../../components/dialogs/ConsentDialog';
import { useFront } from '../../core/navigation';
import { agree, launch, startAgain } from '../../core/startUp';
import { onAppState } from '../../platform/appState';
import { leaveClient } from '../../platform/backButton';
import { LaunchPicture } from './LaunchPicture';

/** The launch picture, behind which the client starts and sends the user on. */
export function HomeView() {
  const [asksConsent, setAsksConsent] = useState<boolean>();
  const front = useFront();
  const { top, bottom } = useSafeAreaInsets();
  useEffect(() => void launch().then((asks) => asks && setAsksConsent(true)), []);

  // Whom the start has left here goes on at a tap or when the client comes back to the foreground.
  const goOn = useEffectEvent(() => {
    if (front) startAgain();
  });
  useEffect(() => onAppState((state) => state === 'active' && goOn()), []);

  const onAgree = () => {
    setAsksConsent(false);
    void agree();
  };
  return (
    <Pressable
      accessibilityLabel="Tarvel网校"
      onPress={startAgain}
      style={[styles.all, { paddingTop: top, paddingBottom: bottom }]}
    >
      <LaunchPicture />
      {asksConsent !== undefined && <ConsentDialog onAgree={onAgree} onRefuse={leaveClient} visible={asksConsent} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  all: { flex: 1, backgroundColor: '#E8FBF4', cursor: 'auto' },
});
