import { StyleSheet, View } from 'react-native';
import { Label } from '../../../../components/Label';
import { StepSlider } from '../../../../components/StepSlider';
import { colors, font } from '../../../../components/theme';
import { counts } from './choices';

/** How many questions the test has. */
export const CountSlider = ({ count, onChange }: { count: number; onChange: (count: number) => void }) => (
  <View>
    <StepSlider
      label="题目数量"
      last={counts.length - 1}
      onChange={onChange}
      text={`${counts[count]}题`}
      value={count}
    />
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
  labels: { flexDirection: 'row', justifyContent: 'space-between' },
  label: { fontSize: font(14), color: colors.textFaint },
  current: { fontWeight: 'bold', color: colors.text },
});
