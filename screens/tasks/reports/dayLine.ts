import { type ChartOption, withLabels } from '../../../components/question/charts/options';
import { colors } from '../../../components/theme';
import type { Count } from '../../../services/records';

/** A figure day by day. The scale begins at 1: a day without anything lies below it. */
export const dayLine = (days: { task_date: string; value: Count }[]): ChartOption => ({
  said: days.map(({ task_date, value }) => `${task_date}：${Number(value) || 0}`),
  grid: { top: 20, bottom: 4, left: 12, right: 12, ...withLabels },
  xAxis: {
    type: 'category',
    boundaryGap: false,
    data: days.map(({ task_date }) => task_date),
    axisTick: { show: false },
    axisLine: { lineStyle: { color: '#999999', width: 1 } },
    axisLabel: { color: '#999999', fontSize: 12 },
    splitLine: { show: true, lineStyle: { color: '#F3F3F3' } },
  },
  yAxis: {
    type: 'value',
    min: 1,
    max: ({ max }) => Math.max(max, 2),
    axisLabel: { show: false },
    splitLine: { lineStyle: { type: [5, 5], color: colors.line, width: 1 } },
  },
  series: {
    type: 'line',
    smooth: 0.3,
    symbol: 'circle',
    showAllSymbol: true,
    itemStyle: { color: colors.brand },
    lineStyle: { color: colors.brand, width: 1 },
    label: { show: true, color: colors.textSoft, fontSize: 12 },
    labelLayout: { hideOverlap: true },
    data: days.map(({ value }) => Number(value) || 0),
  },
});
