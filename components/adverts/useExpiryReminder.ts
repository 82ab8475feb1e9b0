import { useEffect } from 'react';
import { getState, useSelector } from '../../core/store';
import { isVisitor, lacksRights } from '../../models/app/rights';
import { isWindowOpen, onceFree } from '../dialogs/windowOrder';
import type { Keys } from '../loading/useLoaded';
import { handelExpirationTips } from './expiryReminder';

function remind(page: Parameters<typeof handelExpirationTips>[1]) {
  const { app } = getState();
  if (!isVisitor(app.user)) handelExpirationTips(app, page).catch(console.log);
}

/** Reminds, for these keys, of a course that is about to end. */
export function useExpiryReminder(page: Parameters<typeof remind>[0], keys: Keys) {
  const key = JSON.stringify(keys);
  /** Until then the courses held are another user's. */
  const isAwaited = useSelector(({ app }) => lacksRights(app));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the course belongs to the keys.
  useEffect(() => {
    if (isAwaited) return;
    // What is open already is read first: a new version offered, a coupon.
    if (isWindowOpen()) return onceFree(() => remind(page));
    remind(page);
  }, [page, key, isAwaited]);
}
