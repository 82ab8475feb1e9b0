export type Direction = 'forward' | 'back';

/**
 * What a drag over the question asks for, by how far it went in all. One that goes far up or down only scrolls; going
 * back takes less than going on.
 */
export function swipeOf(dx: number, dy: number): Direction | undefined {
  if (Math.abs(dy) >= 70) return;
  if (dx <= -70) return 'forward';
  if (dx >= 50) return 'back';
}

interface Chosen {
  /** The settings: the next question comes by itself, the analysis shows by itself. */
  next: boolean;
  analysis: boolean;
  /** The question's analysis is open already. */
  isOpen: boolean;
  isRight: boolean;
}

/** What follows by itself when an option was chosen: a wrong answer stays, so that its analysis can be read. */
export const afterChoice = ({ next, analysis, isOpen, isRight }: Chosen) => ({
  opens: analysis && !isOpen,
  moves: next && (!analysis || isOpen || isRight),
});
