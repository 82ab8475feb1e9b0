/*
 * Turns a student's capability record into labels, numbers and a radar chart that sets it beside
 * an average. One table of counts feeds labels and values alike, with the learn time put before it
 * in both, so the axes and their figures line up by position. A missing record or field counts as
 * zero throughout, so the chart can be drawn before there are any data.
 */
import { splitLearnTime } from '../../../core/dates';
import type { Capability } from '../../../services/atlas';
import type { ChartOption } from './options';

/**
 * The seconds left over are dropped: 3660 becomes 01小时01分, and so does 3719.
 */
function learnTime(seconds: Capability['total_learn_time']) {
  const { h, m } = splitLearnTime(seconds);
  return `${h}小时${m}分`;
}

/**
 * Label, field and unit. The order is that of the radar's axes, and who reads capabilityValues by
 * index depends on it too.
 */
const counts = [
  ['测试平均分', 'test_average_score', '分'],
  ['试题笔记', 'question_note_count', '个'],
  ['知识点笔记', 'knowledge_note_count', '个'],
  ['已学知识点', 'learned_knowledge_count', '个'],
  ['正确率', 'right_rate', '%'],
  ['做题数量', 'question_done_count', '道'],
] as const;

/**
 * Seven entries, the learn time first. A count that is missing, null or empty reads as 0 with its
 * unit, such as 0分.
 */
export const capabilityLabels = (record?: Capability) => [
  { name: '累计学习时长', description: learnTime(record?.total_learn_time) },
  ...counts.map(([name, field, unit]) => ({ name, description: `${record?.[field] || 0}${unit}` })),
];

/** The learn time in minutes, then the counts in the order of the labels. */
export const capabilityValues = (record?: Capability) => [
  (Number(record?.total_learn_time) || 0) / 60,
  ...counts.map(([, field]) => Number(record?.[field]) || 0),
];

/**
 * The owner's name comes first, then each label joined to its figure, such as 正确率71%.
 */
const sayCapability = (whose: string, record?: Capability) => [
  whose,
  ...capabilityLabels(record).map(({ name, description }) => name + description),
];

/** The student beside the average of the school. */
export function capabilityRadar(personal?: Capability, average?: Capability): ChartOption {
  // Shared by the rings and the spokes, so that the whole net has one colour and width.
  const line = { show: true, lineStyle: { color: '#EEF0F4', width: 1 } };
  const soft = 'rgba(0, 204, 153, 0.38)';
  // The student's figures stand in the axis names, while the average appears only as an area.
  // Without an average that area is still in the data, as seven zeros, but the spoken text leaves
  // it out. The indicators set no max, so echarts finds the scale from the values.
  return {
    said: [...sayCapability('个人能力', personal), ...(average ? sayCapability('网校平均值', average) : [])],
    radar: {
      center: ['50%', '52%'],
      radius: '59%',
      startAngle: 90,
      splitNumber: 5,
      shape: 'circle',
      splitArea: { areaStyle: { color: ['transparent'] } },
      splitLine: line,
      axisLine: { ...line, symbol: ['none', 'circle'], symbolSize: [7, 7] },
      axisName: {
        rich: {
          name: { color: '#333333', fontSize: 14, fontWeight: 'bold', lineHeight: 16 },
          description: { color: '#999999', fontSize: 14, lineHeight: 16, align: 'center' },
        },
      },
      indicator: capabilityLabels(personal).map(({ name, description }) => ({
        name: `{name|${name}}\n{description|${description}}`,
      })),
    },
    series: {
      type: 'radar',
      symbol: 'circle',
      symbolSize: 0,
      areaStyle: { color: soft },
      lineStyle: { color: soft, width: 1 },
      data: [
        {
          value: capabilityValues(personal),
          areaStyle: { color: 'rgba(0, 204, 153, 0.2)' },
          lineStyle: { color: 'rgba(0, 204, 153, 1)', width: 2 },
        },
        { value: capabilityValues(average) },
      ],
    },
  };
}
