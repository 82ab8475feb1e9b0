import type { Count } from '../../../services/records';
import { colors } from '../../theme';
import { type ChartOption, sayResults, withLabels } from '../charts/options';

const grid = '#F3F3F3';
const text = { color: colors.text, fontSize: 12 };
const hairline = (color: string) => ({ show: true, lineStyle: { color, width: 1 } });

/** The results of the tests taken so far, from left to right; the value axis begins at 1. */
export function resultLine(results: readonly Count[] = []): ChartOption {
  const values = results.length > 0 ? results.map(Number) : [0];
  return {
    said: sayResults(results),
    grid: { top: 20, left: 4, right: 16, bottom: 4, ...withLabels },
    xAxis: {
      type: 'category',
      boundaryGap: false,
      data: values.map((_, place) => String(place)),
      axisTick: { show: false },
      axisLine: hairline(colors.page),
      // At most nine labels have room.
      axisLabel: { ...text, interval: Math.ceil(values.length / 9) - 1 },
      splitLine: hairline(grid),
    },
    yAxis: {
      type: 'value',
      min: 1,
      minInterval: 1,
      max: Math.max(...values) > 1 ? undefined : 2,
      axisLine: hairline(grid),
      axisLabel: text,
      splitLine: hairline(grid),
    },
    series: {
      type: 'line',
      smooth: 0.3,
      symbol: 'circle',
      symbolSize: 0,
      lineStyle: { color: colors.brand, width: 1 },
      label: { show: true, color: colors.textSoft, fontSize: 12 },
      // The first value would lie over the axis labels.
      data: values.map((value, place) =>
        place === 0 && values.length > 1 ? { value, label: { align: 'left' } } : value,
      ),
    },
  };
}
