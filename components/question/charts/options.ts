import type { EChartsOption } from 'echarts';
import type { Count } from '../../../services/records';
import { colors } from '../../theme';

export interface TouchedValue {
  color: string;
  text: string;
}

/** What a chart shows; sizes in it are not scaled to the screen. */
export interface ChartOption extends EChartsOption {
  /** The figures that a screen reader says in place of the picture; none where the page says them beside it. */
  said: readonly string[];
  /** For each category the values that a touch on it shows. */
  touch?: TouchedValue[][];
}

/** The results of tests, from the first to the last. */
export const sayResults = (results: readonly Count[]) => results.map((result, place) => `第${place + 1}次：${result}`);

const green = colors.brand;

/** A chart's own labels stay inside its plot area. */
export const withLabels = { outerBoundsMode: 'same', outerBoundsContain: 'axisLabel' } as const;

/** The lesson and study times of some days, which their page says day by day. */
export function studyLines(days: string[], study: number[], listening: number[]): ChartOption {
  const axisLine = { show: true, lineStyle: { color: '#DDDDDD', width: 1, type: 'dashed' } } as const;
  const bare = { axisLine, axisTick: { show: false }, axisLabel: { show: false } };
  const lines = [
    { color: '#4285F4', data: study },
    { color: green, data: listening },
  ];
  return {
    said: [],
    grid: { left: '0%', right: '0%', top: '0%', bottom: '2%', ...withLabels },
    xAxis: { type: 'category', boundaryGap: false, data: days, ...bare },
    yAxis: { type: 'value', ...bare },
    series: lines.map(({ color, data }) => ({
      type: 'line',
      smooth: true,
      symbol: 'none',
      itemStyle: { color },
      lineStyle: { color },
      data,
    })),
    touch: days.map((_, day) => lines.map(({ color, data }) => ({ color, text: `${data[day] ?? 0}分` }))),
  };
}

/** How the student does in several respects. */
export function studyRadar(respects: readonly { name: string; value: number; unit?: string }[]): ChartOption {
  const line = { lineStyle: { color: '#DDDDDD' } };
  return {
    said: respects.map(({ name, value, unit = '' }) => `${name}${Math.round(value)}${unit}`),
    radar: {
      radius: '90%',
      center: ['52%', '57%'],
      axisNameGap: 7,
      axisName: { color: '#333333', fontSize: 10 },
      splitArea: { areaStyle: { color: ['#FFFFFF'] } },
      splitLine: line,
      axisLine: line,
      indicator: respects.map(({ name }) => ({ name })),
    },
    series: {
      type: 'radar',
      name: '学习情况',
      symbol: 'circle',
      symbolSize: 6,
      itemStyle: { color: '#FFFFFF', borderColor: green, borderWidth: 2 },
      data: [{ value: respects.map(({ value }) => value), lineStyle: { color: green, width: 2 } }],
    },
  };
}

/** The results of the last ten synchronised tests. */
export function syncTestLine(results: number[]): ChartOption {
  const axisLabel = { color: '#333333', fontSize: 12 };
  const axisLine = { show: true, lineStyle: { color: '#E4E4E4', width: 1 } };
  return {
    said: sayResults(results),
    grid: { top: '10%', left: '0%', right: '0%', bottom: '0%', ...withLabels },
    xAxis: {
      type: 'category',
      data: Array.from({ length: 10 }, (_, index) => String(index + 1)),
      axisTick: { show: false },
      axisLabel,
      axisLine,
    },
    yAxis: { type: 'value', splitLine: { lineStyle: { type: 'dashed', color: '#E4E4E4' } }, axisLabel, axisLine },
    series: {
      type: 'line',
      symbol: 'circle',
      itemStyle: { color: green },
      lineStyle: { color: green },
      label: { show: true, color: green },
      areaStyle: { color: downwards('#2CD68C', '#FFFFFF') },
      data: results,
    },
  };
}

const downwards = (top: string, bottom: string) => ({
  type: 'linear' as const,
  x: 0,
  y: 0,
  x2: 0,
  y2: 1,
  colorStops: [
    { offset: 0, color: top },
    { offset: 1, color: bottom },
  ],
});

/** Bars with their values in them; a bar that is too low for its value has it above. */
export function valuedBars(values: number[]) {
  const most = Math.max(...values);
  const label = { show: true, position: 'insideTop', color: '#FFFFFF', fontSize: 14 } as const;
  const above = { position: 'top', color: '#666666' } as const;
  return {
    type: 'bar',
    label,
    data: values.map((value) => ({ value, label: value > most / 6 ? {} : above })),
  } as const;
}

/** Wrong questions by type. */
export const errorBars = (types: { type_name: string; q_count: number | string }[]): ChartOption => ({
  said: types.map(({ type_name, q_count }) => `${type_name}${q_count}道`),
  // The names stand below the plot area.
  grid: { top: '10%', bottom: 28, left: '5%', right: '5%' },
  xAxis: {
    type: 'category',
    data: types.map(({ type_name }) => type_name),
    axisTick: { show: false },
    axisLine: { lineStyle: { color: '#999999' } },
    axisLabel: { color: '#666666', fontSize: 16, interval: 0, formatter: shortName },
  },
  yAxis: { type: 'value', axisLabel: { show: false } },
  series: {
    ...valuedBars(types.map(({ q_count }) => Number(q_count))),
    barWidth: '40%',
    itemStyle: { color: green, borderRadius: [4, 4, 0, 0] },
  },
});

export const shortName = (name: string) => (name.length > 3 ? `${name.slice(0, 3)}...` : name);

/** Wrong questions by difficulty, in per cent; a level without any has neither bar nor label. */
export function levelBars(levels: { level_name: string; rate: number | string }[]): ChartOption {
  const bar = { type: 'bar', barWidth: '40%' } as const;
  const rightCorners = [0, 4, 4, 0];
  return {
    said: levels.map(({ level_name, rate }) => `${level_name}${Number(rate) || 0}%`),
    grid: { top: '0%', left: '5%', right: '5%', bottom: '5%', ...withLabels },
    xAxis: { type: 'value', axisLabel: { show: false }, axisTick: { show: false }, splitLine: { show: false } },
    yAxis: {
      type: 'category',
      data: levels.map(({ level_name }) => level_name),
      axisTick: { show: false },
      axisLine: { lineStyle: { color: '#999999' } },
      axisLabel: { color: '#666666', fontSize: 16 },
    },
    series: [
      { ...bar, barGap: '-100%', itemStyle: { color: '#F2F3F7', borderRadius: rightCorners }, data: [100, 100, 100] },
      {
        ...bar,
        z: 10,
        barMinHeight: 30,
        showBackground: true,
        itemStyle: { color: green, borderRadius: rightCorners },
        label: { show: true, position: 'insideRight', color: '#FFFFFF', fontSize: 14, formatter: '{c}%' },
        data: levels.map(({ rate }) => Number(rate) || '-'),
      },
    ],
  };
}

/** The shares of the tags on wrong questions, in per cent. */
export const tagRing = (tags: { value: number | string; name: string }[]): ChartOption => ({
  said: ['标签分布', ...tags.map(({ value, name }) => `${name}${value}%`)],
  title: {
    text: '标签分布',
    textStyle: { color: '#999999', fontSize: 14 },
    left: '49%',
    top: '33%',
    textAlign: 'center',
  },
  color: [colors.brand, '#4C84FF', '#775BFF', '#FF6868', '#F99B57', '#9CDBAD', '#F6C944', '#FFEA6D', '#55CFFF'],
  legend: {
    orient: 'vertical',
    bottom: 0,
    left: 16,
    right: 16,
    height: 80,
    itemWidth: 16,
    itemHeight: 6,
    itemGap: 15,
    textStyle: { color: '#666666', fontSize: 14 },
  },
  series: {
    type: 'pie',
    center: ['50%', '35%'],
    radius: ['35%', '50%'],
    avoidLabelOverlap: false,
    label: { show: true, color: '#999999', fontSize: 14, formatter: '{c}%' },
    data: tags.map(({ value, name }) => ({ value: Number(value), name })),
  },
});
