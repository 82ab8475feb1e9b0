import { StyleSheet, View } from 'react-native';
import { GradientButton } from '../../../components/buttons';
import { Label } from '../../../components/Label';
import { StepSlider } from '../../../components/StepSlider';
import { colors, font, size } from '../../../components/theme';
import type { WeakPoint } from '../../../services/lessonTests';
import { stripColors } from './PointHead';
import { isMastered } from './weakPoints';

interface CountCardProps {
  point: WeakPoint;
  count: number;
  available: number;
  onChange: (count: number) => void;
  onStart: () => void;
}

/** How many questions a test about the point has, and its start. */
export const CountCard = ({ point, count, available, onChange, onStart }: CountCardProps) => (
  <View style={styles.card}>
    <Label style={styles.title}>选择题量</Label>
    <View style={styles.row}>
      <View style={styles.slider}>
        <StepSlider
          color={isMastered(point) ? colors.brand : colors.alert}
          label="选择题量"
          last={available}
          onChange={onChange}
          text={`${count}题`}
          value={count}
        />
      </View>
      <Label style={styles.all}>
        <Label style={{ color: isMastered(point) ? colors.brand : colors.underWay }}>{count}</Label>/{available}题
      </Label>
    </View>
    <GradientButton
      btnColors={stripColors(point)}
      btnText="考点检测"
      customBtnStyle={styles.button}
      customTextStyle={styles.buttonText}
      onClickBtn={onStart}
    />
  </View>
);

const styles = StyleSheet.create({
  card: { padding: size(15), gap: size(12), borderRadius: 8, backgroundColor: colors.card },
  title: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
  row: { flexDirection: 'row', alignItems: 'center', gap: size(12) },
  slider: { flex: 1 },
  all: { fontSize: font(14), color: colors.textFaint },
  button: { width: size(200), height: size(40), borderRadius: size(20), alignSelf: 'center' },
  buttonText: { fontSize: font(15) },
});
