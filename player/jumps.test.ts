import { followJumps } from './jumps';

test('until an iPhone has arrived, the place that it tells does not count', () => {
  const told = { currentTime: 180 };
  const player = {
    get currentTime() {
      return told.currentTime;
    },
    set currentTime(_time) {},
  };
  const jumps = followJumps(player);
  jumps.to(40);
  expect([jumps.place(), jumps.hear(180), jumps.place(), jumps.hear(40.2)]).toEqual([40, false, 40, true]);
  told.currentTime = 41;
  expect([jumps.place(), jumps.hear(180)]).toEqual([41, true]);
  // A short one leaves nothing behind.
  jumps.to(41.2);
  expect(jumps.hear(41.3)).toBe(true);
});
