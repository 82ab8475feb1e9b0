import { type ReactNode, useState } from 'react';
import { createMoves, MovesContext } from './strayTap';

/** Around a button that comes over a page by itself: a tap just then was meant for what the button covers. */
export function ComesOver({ children }: { children: ReactNode }) {
  const [moves] = useState(() => createMoves(performance.now()));
  return <MovesContext value={moves}>{children}</MovesContext>;
}
