/*
 * Lays the pictures side by side in a horizontal scroller as wide as the window and puts the
 * buttons over them. `step` decides which buttons are drawn, and `next` moves the scroller and
 * `step` together. The last page offers only the button that ends the guide; the earlier ones
 * offer the next page or skipping, and skipping calls the same `onEnd`.
 */
import { useRef, useState } from 'react';
import { Image, ScrollView, type ScrollViewInstance, StyleSheet, useWindowDimensions, View } from 'react-native';
import { picture } from '../../core/settings';
import { Label } from '../Label';
import { PictureButton } from '../PictureButton';
import { PressArea } from '../PressArea';
import { font } from '../theme';

const nextButton = picture('/rn/app/xueIndex/guide/nextBtn.png');

/** The guide's pictures, one a page; only the buttons turn the pages. */
export function GuideSteps({ pictures, onEnd }: { pictures: string[]; onEnd: () => void }) {
  const { width, height } = useWindowDimensions();
  // Counts from 1, so it equals `pictures.length` on the last page.
  const [step, setStep] = useState(1);
  const pages = useRef<ScrollViewInstance>(null);
  // The pictures are 375 by 647 and have their buttons in the lower part, so they must fit in whole.
  const unit = Math.min(width / 375, height / 647);
  // Measured in the picture's own units from its lower edge, so the button stays on its spot at
  // any scale. On a window of 375 by 667 `unit` is 1, and the button is 216 wide and 102 above
  // that edge. The height never falls below 40, which keeps it easy to press on small windows.
  const place = { bottom: 102 * unit, width: 216 * unit, height: Math.max(40, 40 * unit) };
  const next = () => {
    // Offsets count from 0 and `step` from 1, so the current step is the index of the next page:
    // from step 1 a window 375 wide scrolls to 375.
    pages.current?.scrollTo({ x: step * width, animated: true });
    setStep(step + 1);
  };
  // Swiping is off because it would move the page without `step`. The button layer starts at the
  // picture's lower edge, half the spare height up: 10 for a height of 667 at a `unit` of 1.
  return (
    <View style={styles.window}>
      <ScrollView horizontal ref={pages} scrollEnabled={false} showsHorizontalScrollIndicator={false}>
        {pictures.map((uri) => (
          <View key={uri} style={[styles.page, { width, height }]}>
            <Image resizeMode="stretch" source={{ uri }} style={{ width: 375 * unit, height: 647 * unit }} />
          </View>
        ))}
      </ScrollView>
      <View pointerEvents="box-none" style={[styles.buttons, { bottom: (height - 647 * unit) / 2 }]}>
        {step === pictures.length ? (
          <PressArea onPress={onEnd} style={[styles.next, place, styles.known]}>
            <Label style={styles.knownText}>我已知晓</Label>
          </PressArea>
        ) : (
          <>
            <PictureButton name="下一步" onPress={next} style={[styles.next, place]} uri={nextButton} />
            <PressArea onPress={onEnd} style={[styles.skip, { bottom: 44 * unit }]}>
              <Label style={styles.skipText}>跳过</Label>
            </PressArea>
          </>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: '#000000' },
  page: { alignItems: 'center', justifyContent: 'center' },
  buttons: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
  next: { position: 'absolute' },
  known: {
    borderWidth: 1,
    borderColor: '#FFFFFF',
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
  },
  knownText: { fontSize: font(14), color: '#FFFFFF' },
  skip: { position: 'absolute', minWidth: 80, minHeight: 40, alignItems: 'center', justifyContent: 'center' },
  skipText: { fontSize: font(16), color: 'rgba(255, 255, 255, 0.7)' },
});
