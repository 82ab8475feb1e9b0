import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, Text } from 'react-native';
import { LongPage, LongPageRow } from './LongPage';

const height = 200;

test('rows near what is looked at are drawn, also behind another page and on a phone that is turned, and those that may have a window open', async () => {
  const names = Array.from({ length: 100 }, (_, place) => `第${place}讲`);
  await render(
    <LongPage testID="page">
      {names.map((name) => (
        <LongPageRow key={name} testID={name}>
          <Text>{name}</Text>
        </LongPageRow>
      ))}
    </LongPage>,
  );
  const isDrawn = (place: number) => !!screen.queryByText(`第${place}讲`);
  for (const [place, name] of names.entries())
    await fireEvent(screen.getByTestId(name), 'layout', {
      nativeEvent: { layout: { x: 0, y: place * height, width: 343, height } },
    });
  expect([0, 1, 90].map(isDrawn)).toEqual([true, true, false]);

  await fireEvent(screen.getByTestId('第1讲'), 'startShouldSetResponderCapture');
  const scroll = (y: number, seen: { width: number; height: number }) =>
    fireEvent.scroll(screen.getByTestId('page'), {
      nativeEvent: { contentOffset: { x: 0, y }, layoutMeasurement: seen },
    });
  await scroll(90 * height, { width: 375, height: 667 });
  expect([0, 1, 90].map(isDrawn)).toEqual([false, true, true]);
  // Another page covers it while it rolls.
  await scroll(0, { width: 0, height: 0 });
  expect(isDrawn(90)).toBe(true);

  await act(async () => Dimensions.set({ window: { width: 915, height: 412, scale: 2, fontScale: 1 } }));
  expect(isDrawn(90)).toBe(true);
});
