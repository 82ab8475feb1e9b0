import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { pictured } from '../../named';
import { type ChosenColumn, DrawnChart } from './DrawnChart';
import type { Drawing } from './draw';
import type { ChartOption } from './options';

interface Props extends ChosenColumn {
  option: ChartOption;
  width: number;
  height: number;
}

/** Draws a chart, and again for each other record. Who can't see it hears its figures. */
export function Chart({ option, width, height, ...chosen }: Props) {
  const [drawing, setDrawing] = useState<Drawing | null>(null);

  useEffect(() => {
    let wanted = true;
    // The drawing library is large: it is loaded with the first chart.
    import('./draw')
      .then(({ drawChart }) => {
        if (wanted) setDrawing(drawChart(option, width, height));
      })
      .catch((error: unknown) => console.warn('图表绘制失败', error));
    return () => {
      wanted = false;
    };
  }, [option, width, height]);

  const said = option.said.join('，');
  return (
    <View {...(said ? pictured(said) : { 'aria-hidden': true })} style={{ width, height }}>
      {drawing && <DrawnChart {...chosen} drawing={drawing} />}
    </View>
  );
}
