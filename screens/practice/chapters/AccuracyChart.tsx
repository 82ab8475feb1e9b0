import { ScrollView, StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { Chart } from '../../../components/question/charts/Chart';
import { colors, font, size } from '../../../components/theme';
import type { Count } from '../../../services/records';
import { accuracyBars } from './reportCharts';

const inSight = 5;

/** Five bars at a time; the others are a drag away. */
export const AccuracyChart = (props: { detail: { key: string; count: Count }[]; width: number }) => {
  const { detail, width } = props;
  if (detail.length === 0)
    return (
      <View style={styles.none}>
        <Label style={styles.text}>没有数据</Label>
      </View>
    );
  return (
    <View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} style={{ width }}>
        <Chart
          height={size(175)}
          option={accuracyBars(detail)}
          width={(width * Math.max(inSight, detail.length)) / inSight}
        />
      </ScrollView>
      <Label style={styles.text}>(正确率%)</Label>
    </View>
  );
};

const styles = StyleSheet.create({
  none: { height: size(200), justifyContent: 'center' },
  text: { height: size(25), fontSize: font(14), color: colors.textFaint, textAlign: 'center' },
});
