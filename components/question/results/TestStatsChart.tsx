import { StyleSheet, View } from 'react-native';
import type { Count } from '../../../services/records';
import { Label } from '../../Label';
import { colors, font, size } from '../../theme';
import { Chart } from '../charts/Chart';
import { resultLine } from './resultLine';

interface Props {
  /** From left to right. */
  data?: readonly Count[];
  /** "zj" where the values are per cent. */
  testType?: string;
}

/** How the results of tests have changed. */
export const TestStatsChart = ({ data, testType }: Props) => (
  <View>
    <Label style={styles.title}>测试统计 ({testType === 'zj' ? '%' : '分'})</Label>
    <View style={styles.chart}>
      <Chart height={size(130)} option={resultLine(data)} width={size(340)} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  title: { marginLeft: size(15), marginTop: size(20), fontSize: font(16), fontWeight: 'bold', color: colors.text },
  chart: { marginLeft: size(15), marginTop: size(10), backgroundColor: colors.page },
});
