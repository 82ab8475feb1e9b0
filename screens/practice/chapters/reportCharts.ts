import { type ChartOption, valuedBars } from '../../../components/question/charts/options';
import { colors } from '../../../components/theme';
import type { KnowledgeShares } from '../../../services/practice';
import type { Count } from '../../../services/records';

/** The colours of the shares, and as they look under the light veil that lies over the ring. */
const shares = [
  { name: '未掌握', rate: 'not_master_rate', color: colors.underWay, veiled: '#F7BF98' },
  { name: '已掌握', rate: 'master_rate', color: colors.brand, veiled: '#80DFC7' },
  { name: '未学习', rate: 'not_does_rate', color: '#ECECEC', veiled: '#EEEEEE' },
] as const;

/** How much of the subject the student masters; what is not studied yet stands out of the ring. */
export function knowledgeRing(knowledge: KnowledgeShares): ChartOption {
  const values = shares.map(({ rate }) => Number(knowledge[rate]) || 0);
  const all = values.reduce((sum, value) => sum + value, 0) || 1;
  const said = shares.map(({ name }, place) => `${name}${Math.round((1000 * (values[place] ?? 0)) / all) / 10}%`);
  const total = `总量：${knowledge.toatal_knowledge_count ?? 0}`;
  const ring = {
    type: 'pie' as const,
    center: ['34%', '50%'],
    // Ten degrees stay open.
    startAngle: 45,
    endAngle: -305,
    silent: true,
  };
  return {
    said: [total, ...said],
    title: {
      text: total,
      left: '34%',
      top: 'middle',
      textAlign: 'center',
      textStyle: { color: colors.text, fontSize: 12, fontWeight: 'normal', fontFamily: 'HelveticaNeue-Medium' },
    },
    legend: {
      data: shares.map(({ name, color }) => ({ name, itemStyle: { color } })),
      orient: 'vertical',
      right: 5,
      top: 'middle',
      icon: 'rect',
      itemWidth: 18,
      itemHeight: 3,
      itemGap: 20,
      textStyle: { color: colors.text, fontSize: 14, padding: [0, 0, 0, 5] },
    },
    series: [
      {
        ...ring,
        radius: [39, 90],
        label: { show: false },
        data: values.map((value, place) => ({
          value,
          itemStyle: { color: place === 2 ? shares[2].color : 'transparent' },
        })),
      },
      {
        ...ring,
        radius: [39, 65],
        percentPrecision: 1,
        label: { position: 'inside', color: colors.brand, fontSize: 12, formatter: '{d}%' },
        data: shares.map(({ name, veiled }, place) => ({
          name,
          value: values[place],
          itemStyle: { color: veiled },
          label: { show: !!values[place] },
        })),
      },
    ],
  };
}

const highlighted = [3, 6];

/** The chapter tests by their accuracy. */
export function accuracyBars(detail: { key: string; count: Count }[]): ChartOption {
  const { data, ...bars } = valuedBars(detail.map(({ count }) => Number(count) || 0));
  return {
    said: detail.map(({ key, count }) => `${key}：${Number(count) || 0}次`),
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
      ...bars,
      barWidth: '70%',
      itemStyle: { color: colors.brand },
      data: data.map((bar, place) => (highlighted.includes(place) ? { ...bar, itemStyle: { color: '#00B386' } } : bar)),
    },
  };
}
