import type { Page } from 'playwright-core';

interface Place {
  x: number;
  y: number;
}

/** Runs in the page: notes where each button, link and tab has stood. */
function watch() {
  const places: Record<string, Place[]> = {};
  /** Among what turns or passes by from side to side. */
  const isPassing = (element: Element | null): boolean =>
    !!element &&
    ((getComputedStyle(element).overflowX !== 'visible' && element.scrollWidth > element.clientWidth + 1) ||
      isPassing(element.parentElement));
  function look() {
    const found = new Map<string, Element[]>();
    for (const element of document.querySelectorAll('[role=button], [role=link], [role=tab]')) {
      const name = element.getAttribute('aria-label') || element.textContent;
      const isShown = element.getClientRects().length > 0 && !element.closest('[inert], [aria-hidden=true]');
      if (name && isShown) found.set(name, [...(found.get(name) ?? []), element]);
    }
    for (const [name, [element, namesake]] of found) {
      if (!element || namesake) continue;
      const { x, y } = element.getBoundingClientRect();
      const place = { x: isPassing(element) ? 0 : x, y };
      const last = places[name]?.at(-1);
      const hasMoved = !last || Math.hypot(last.x - place.x, last.y - place.y) > 2;
      if (hasMoved) places[name] = [...(places[name] ?? []), place];
    }
    requestAnimationFrame(look);
  }
  requestAnimationFrame(look);
  Object.assign(globalThis, { places });
}

/** Follows, from the next start on, where everything stands that can be tapped. */
export const watchPlaces = (page: Page) => page.addInitScript(watch);

/** What can be tapped and has moved since the start, and what has stood still. */
export async function readPlaces(page: Page) {
  const places = await page.evaluate(() => (globalThis as unknown as { places: Record<string, Place[]> }).places);
  const names = Object.keys(places);
  const isStill = (name: string) => places[name]?.length === 1;
  return { still: names.filter(isStill), moved: names.filter((name) => !isStill(name)) };
}
