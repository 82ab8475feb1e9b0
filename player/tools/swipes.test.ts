import { stepped, swipeFrom } from './swipes';

const area = { width: 400, height: 200 };

test.each([
  ['up at the right: louder', { x: 390, y: 150 }, { x: 4, y: -120 }, { volume: 0.1 }],
  ['down at the left: darker', { x: 10, y: 50 }, { x: 0, y: 60 }, { brightness: -0.05 }],
  ['to the right, wherever it begins', { x: 10, y: 100 }, { x: 250, y: 9 }, { position: 0.05 }],
  ['to the left', { x: 200, y: 100 }, { x: -100, y: 0 }, { position: -0.02 }],
  ['up in the middle', { x: 200, y: 100 }, { x: 0, y: -80 }, {}],
  ['too short', { x: 390, y: 100 }, { x: 0, y: -10 }, {}],
  ['from the upper bar', { x: 390, y: 34 }, { x: 0, y: 80 }, {}],
  ['from the lower bar', { x: 200, y: 166 }, { x: 80, y: 0 }, {}],
])('%s', (_, start, way, effect) => {
  const swipe = Object.entries(swipeFrom(start, area, way)).filter(([, step]) => step !== undefined);
  expect(swipe).toEqual(Object.entries(effect).map(([kind, step]) => [kind, expect.closeTo(step, 3)]));
});

test('no step leads beyond the ends', () => {
  expect([stepped(0.95, 0.1, 1), stepped(0.05, -0.1, 1), stepped(170, 20.004, 180), stepped(0.3, 0.004, 1)]).toEqual([
    1, 0, 180, 0.3,
  ]);
});
