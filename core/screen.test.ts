type Window = [width: number, height: number, pixelRatio: number, fontScale: number];

/** The scaling of a client that starts on such a phone. */
function startOn([width, height, pixelRatio, fontScale]: Window, os = 'android') {
  jest.resetModules();
  jest.doMock('../platform/window', () => ({ startWindow: { width, height, pixelRatio, fontScale } }));
  jest.doMock('../platform/os', () => ({ os }));
  return require('./screen') as typeof import('./screen');
}

test.each<[string, Window, number, number]>([
  ['the design itself', [375, 667, 2, 1], 100, 16.5],
  ['a narrower phone', [360, 640, 3, 1], 96, 16],
  ['a phone with large texts', [375, 667, 2, 1.3], 100, 12.5],
  ['a phone held sideways', [667, 375, 2, 1], 100, 16.5],
])('on %s', (_, window, length, fontSize) => {
  const { widthUtils, heightUtils, fontUtils } = startOn(window);
  expect([widthUtils(100), heightUtils(100), fontUtils(16)]).toEqual([length, length, fontSize]);
});

test.each<[string, Window, boolean]>([
  ['ios', [375, 812, 3, 1], true],
  ['ios', [812, 375, 3, 1], true],
  ['ios', [414, 896, 3, 1], false],
  ['android', [375, 812, 3, 1], false],
])('%s with a window of %j has the taller status bar: %p', (os, window, hasIt) => {
  expect(startOn(window, os).isIphoneX()).toBe(hasIt);
});
