import type { ChartOption } from '../../../components/question/charts/options';
import { colors } from '../../../components/theme';
import type { Count } from '../../../services/records';

export interface KnowledgeShares {
  not_master_rate: Count;
  master_rate: Count;
  not_does_rate: Count;
  toatal_knowledge_count: Count;
}

/** How much of the subject the student masters: of the three shares, what is not studied yet stands out. */
export function knowledgeRing(shares: KnowledgeShares): ChartOption {
  const slices = [
    { name: '未掌握', value: Number(shares.not_master_rate) || 0, itemStyle: { color: '#FF8833' } },
    { name: '已掌握', value: Number(shares.master_rate) || 0, itemStyle: { color: colors.brand } },
    { name: '未学习', value: Number(shares.not_does_rate) || 0, itemStyle: { color: '#ECECEC' }, selected: true },
  ];
  return {
    title: {
      text: `总量：${shares.toatal_knowledge_count}`,
      left: '34%',
      top: 'middle',
      textAlign: 'center',
      textStyle: { color: colors.text, fontSize: 12, fontWeight: 'normal', fontFamily: 'HelveticaNeue-Medium' },
    },
    legend: {
      orient: 'vertical',
      right: 5,
      top: 'middle',
      icon: 'rect',
      itemWidth: 18,
      itemHeight: 3,
      itemGap: 20,
      textStyle: { color: colors.text, fontSize: 14, padding: [0, 0, 0, 5] },
    },
    series: {
      type: 'pie',
      center: ['34%', '50%'],
      radius: ['42%', '70%'],
      // Ten degrees stay open.
      startAngle: 45,
      endAngle: -305,
      silent: true,
      selectedMode: 'single',
      selectedOffset: 12,
      label: { position: 'inside', color: colors.text, fontSize: 12, formatter: '{d}%' },
      data: slices,
    },
  };
}

const highlighted = [3, 6];

/** The chapter tests by their accuracy. */
export const accuracyBars = (detail: { key: string; count: Count }[]): ChartOption => ({
  grid: { top: 10, bottom: 24, left: 0, right: 0 },
  xAxis: {
    type: 'category',
    data: detail.map(({ key }) => key),
    axisTick: { show: false },
    axisLine: { lineStyle: { color: '#999999', width: 1 } },
    axisLabel: { color: colors.textSoft, fontSize: 12, interval: 0, margin: 5 },
  },
  yAxis: {
    type: 'value',
    minInterval: 1,
    axisLabel: { show: false },
    splitLine: { lineStyle: { color: colors.line, width: 1 } },
  },
  series: {
    type: 'bar',
    barWidth: '70%',
    itemStyle: { color: colors.brand },
    label: { show: true, position: 'insideTop', color: '#FFFFFF', fontSize: 14 },
    data: detail.map(({ count }, place) => ({
      value: Number(count) || 0,
      itemStyle: highlighted.includes(place) ? { color: '#00B386' } : undefined,
    })),
  },
});
