/*
 * Pins both sides of each swipe limit, and what follows a choice under the two settings, through
 * two tables of cases.
 */
import { afterChoice, swipeOf } from './moves';

test.each([
  [-69, 0, undefined],
  [-70, 0, 'forward'],
  [49, 0, undefined],
  [50, 0, 'back'],
  [-200, 69, 'forward'],
  [-200, -70, undefined],
])('a drag by %p and %p is %p', (dx, dy, direction) => {
  expect(swipeOf(dx, dy)).toBe(direction);
});

// In the third case the wrong answer doesn't hold the student back: its analysis is open already,
// so nothing opens and the next question comes.
test.each([
  // next, analysis, isOpen, isRight, what follows
  [true, true, false, true, { opens: true, moves: true }],
  [true, true, false, false, { opens: true, moves: false }],
  [true, true, true, false, { opens: false, moves: true }],
  [false, true, false, true, { opens: true, moves: false }],
  [true, false, false, false, { opens: false, moves: true }],
  [false, false, false, true, { opens: false, moves: false }],
])('settings %p, %p; analysis open %p; right %p', (next, analysis, isOpen, isRight, outcome) => {
  expect(afterChoice({ next, analysis, isOpen, isRight })).toEqual(outcome);
});
