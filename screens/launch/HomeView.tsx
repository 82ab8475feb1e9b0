import { useEffect, useEffectEvent, useState } from 'react';
import { Image, Pressable, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ConsentDialog } from '../../components/dialogs/ConsentDialog';
import { useFront } from '../../core/navigation';
import { agree, launch, startAgain } from '../../core/startUp';
import { onAppState } from '../../platform/appState';
import { leaveClient } from '../../platform/backButton';

/** The launch picture, behind which the client starts and sends the user on. */
export function HomeView() {
  const [asksConsent, setAsksConsent] = useState(false);
  const front = useFront();
  const { top, bottom } = useSafeAreaInsets();
  useEffect(() => void launch().then(setAsksConsent), []);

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
      <Image
        resizeMode="stretch"
        source={require('../../app/assets/images/launch/placeholderLaunch.png')}
        style={styles.picture}
      />
      <ConsentDialog onAgree={onAgree} onRefuse={leaveClient} visible={asksConsent} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  all: { flex: 1, backgroundColor: '#E8FBF4', cursor: 'auto' },
  picture: { width: '100%', height: '100%' },
});
