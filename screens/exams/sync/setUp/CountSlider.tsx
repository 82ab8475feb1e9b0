import { lazy, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import { Label } from '../../../../components/Label';
import { colors, font, size } from '../../../../components/theme';
import { counts } from './choices';

const StepSlider = lazy(() => import('./StepSlider'));

/** How many questions the test has. */
export const CountSlider = ({ count, onChange }: { count: number; onChange: (count: number) => void }) => (
  <View>
    <View style={styles.slider}>
      <Suspense>
        <StepSlider last={counts.length - 1} onChange={onChange} text={`${counts[count]}题`} value={count} />
      </Suspense>
    </View>
    <View style={styles.labels}>
      {counts.map((questions, place) => (
        <Label key={questions} style={[styles.label, place === count && styles.current]}>
          {questions}题
        </Label>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  /** As long as the slider is still loading, too. */
  slider: { height: size(40) },
  labels: { flexDirection: 'row', justifyContent: 'space-between' },
  label: { fontSize: font(14), color: colors.textFaint },
  current: { fontWeight: 'bold', color: colors.text },
});
