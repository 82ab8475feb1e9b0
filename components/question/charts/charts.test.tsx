/*
 * Checks the charts without a screen: the figures worked out for them, the texts in the SVG, what
 * a screen reader says and what a touch brings up. The options are drawn by the real echarts in
 * its whole build, and only its module entry points are mocked. Most checks pass an option to
 * drawChart and read the texts back, while the last two render components.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { splitLearnTime } from '../../../core/dates';
import { Chart } from './Chart';
import { capabilityLabels, capabilityRadar, capabilityValues } from './capability';
import { DrawnChart } from './DrawnChart';
import { drawChart } from './draw';
import { type ChartOption, errorBars, levelBars, studyLines, studyRadar, syncTestLine, tagRing } from './options';

// Only bundlers read the library module by module; its whole build is the same code with everything in use.
jest.mock('echarts/core', () => ({ ...jest.requireActual('echarts/dist/echarts'), use: () => {} }));
// The jest.mock calls are lifted above the imports by Jest's Babel plugin, so draw.ts gets the
// mocks although they are written below its import.
jest.mock('echarts/charts', () => ({}));
jest.mock('echarts/components', () => ({}));
// SVGRenderer is undefined this way, which does not matter because the mocked use ignores what it
// is given.
jest.mock('echarts/renderers', () => ({}));

/**
 * Collects what stands directly after each opening text element, up to the next tag, in the order
 * of the SVG.
 */
const texts = (svg: string) => [...svg.matchAll(/<text[^>]*>([^<]*)/g)].map(([, text]) => text);

test('learn time is told in hours and minutes and drawn in minutes', () => {
  // 3660 seconds are one hour and one minute, or 61 minutes. The rate comes as a string and must
  // turn into the number 71 at index 5, after the learn time and four counts.
  const record = { total_learn_time: 3660, right_rate: '71' };
  expect(capabilityLabels(record)[0]).toEqual({ name: '累计学习时长', description: '01小时01分' });
  expect(capabilityValues(record)).toEqual([61, 0, 0, 0, 0, 71, 0]);
  expect(capabilityValues(undefined)).toEqual(Array(7).fill(0));
  // 360061 is 100 * 3600 + 60 + 1: the hours go past 24 and past two digits.
  expect(splitLearnTime('360061')).toEqual({ h: '100', m: '01', s: '01' });
  expect(splitLearnTime(null)).toEqual({ h: '00', m: '00', s: '00' });
});

test('every chart is drawn with its texts, long names cut, levels without mistakes left empty', () => {
  const draw = (option: Parameters<typeof drawChart>[0]) => texts(drawChart(option, 343, 300).svg);
  expect(draw(capabilityRadar({ right_rate: 71 }))).toEqual(expect.arrayContaining(['正确率', '71%']));
  const respects = ['做题量', '听课时长', '正确率'].map((name, value) => ({ name, value }));
  expect(draw(studyRadar(respects))).toEqual(expect.arrayContaining(['做题量', '听课时长']));
  expect(draw(syncTestLine([50, 61]))).toEqual(expect.arrayContaining(['1', '10', '61']));
  // The whole list is compared here, so a label on the value axis would fail the test. The name
  // has more than three characters and is cut after the third.
  expect(draw(errorBars([{ type_name: '多项选择题', q_count: '30' }]))).toEqual(['多项选...', '30']);
  expect(draw(tagRing([{ name: '粗心', value: 30 }]))).toEqual(expect.arrayContaining(['标签分布', '粗心', '30%']));
  const levels = [
    { level_name: '简单', rate: 0 },
    { level_name: '困难', rate: 1 },
  ];
  // A rate of 0 is passed to echarts as '-', its sign for no value, so 简单 keeps its name on the
  // axis but no 0% may appear.
  expect(draw(levelBars(levels))).toEqual(['简单', '困难', '1%']);
});

test('who cannot see a chart hears its figures', async () => {
  // Unmounts after each chart, so that getByRole finds just one picture. The label comes from the
  // option and is there on the first render, before the drawing has loaded.
  const hear = async (option: ChartOption) => {
    const { unmount } = await render(<Chart height={200} option={option} width={300} />);
    const said = screen.getByRole('img').props.accessibilityLabel;
    await unmount();
    return said;
  };
  expect(await hear(syncTestLine([50, 61]))).toBe('第1次：50，第2次：61');
  expect(await hear(errorBars([{ type_name: '多项选择题', q_count: '30' }]))).toBe('多项选择题30道');
  // The student's figures have to come before those of the school, each list under its own
  // heading.
  expect(await hear(capabilityRadar({ right_rate: 71 }, { right_rate: 60 }))).toMatch(
    /^个人能力，.*正确率71%.*，网校平均值，.*正确率60%/,
  );
});

test('a touch shows the values of the nearest day', async () => {
  // Without a gap at the ends, three days in a width of 300 stand at about 0, 150 and 300. So 140
  // belongs to the second day and 290 to the third.
  const drawing = drawChart(studyLines(['03.01', '03.02', '03.03'], [10, 20, 30], [1, 2, 3]), 300, 150);
  await render(<DrawnChart drawing={drawing} />);
  const touch = (locationX: number) =>
    fireEvent(screen.getByTestId('chart'), 'responderGrant', { nativeEvent: { locationX } });

  expect(screen.queryByText(/分$/)).toBeNull();
  await touch(140);
  screen.getByText('20分');
  screen.getByText('2分');
  // The new touch has to replace the values of the day before, not add to them.
  await touch(290);
  screen.getByText('30分');
  expect(screen.queryByText('20分')).toBeNull();
});
