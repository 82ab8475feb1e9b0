/**
 * A mouse that is dragged marks texts, and presses a button when it is let go over the one where it began. No finger
 * does: this takes both back. Called when the drag ends, before the click comes.
 */
export function undoDrag() {
  globalThis.getSelection()?.removeAllRanges();
  const take = (event: Event) => event.stopPropagation();
  globalThis.addEventListener('click', take, true);
  setTimeout(() => globalThis.removeEventListener('click', take, true));
}

/** Leaves only moves up and down to the browser, which would else hold back the others. */
export const sideways = { touchAction: 'pan-y' };

/** Leaves no moves to the browser, nor texts to be marked by a mouse that is dragged, which would end the move. */
export const allWays = { touchAction: 'none', userSelect: 'none' };
