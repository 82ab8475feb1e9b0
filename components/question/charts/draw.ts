// Each of these adds itself to echarts; its lists of all charts and parts would bring every one of them along.
import 'echarts/lib/chart/bar';
import 'echarts/lib/chart/line';
import 'echarts/lib/chart/pie';
import 'echarts/lib/chart/radar';
import 'echarts/lib/component/grid';
import 'echarts/lib/component/legend';
import 'echarts/lib/component/radar';
import 'echarts/lib/component/title';
import { init, use } from 'echarts/core';
import { LabelLayout } from 'echarts/features';
import { SVGRenderer } from 'echarts/renderers';
import type { ChartOption, TouchedValue } from './options';

use([SVGRenderer, LabelLayout]);

/** A category, how far from the left it stands, and what a touch on it shows. */
export interface Column {
  x: number;
  values: TouchedValue[];
}

export interface Drawing {
  svg: string;
  width: number;
  height: number;
  columns: Column[];
}

/** What a browser would do with a pointer, and the other name by which phones know how a text lies on its line. */
const forPhones = (svg: string) =>
  svg
    .replace(/<style[\s\S]*?<\/style>/g, '')
    .replace(/ (class|ecmeta_\w+|pointer-events)="[^"]*"/g, '')
    .replace(/ dominant-baseline="(\w+)"/g, ' dominant-baseline="$1" alignment-baseline="$1"');

export function drawChart({ touch = [], said, ...option }: ChartOption, width: number, height: number): Drawing {
  const chart = init(null, null, { renderer: 'svg', ssr: true, width, height });
  try {
    chart.setOption({ ...option, animation: false });
    const columns = touch.map((values, index) => ({
      x: Number(chart.convertToPixel({ xAxisIndex: 0 }, index)),
      values,
    }));
    return { svg: forPhones(chart.renderToSVGString()), width, height, columns };
  } finally {
    chart.dispose();
  }
}
