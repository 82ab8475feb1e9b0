import { useEffect } from 'react';
import { getState } from '../../core/store';
import { isVisitor } from '../../models/app/rights';
import type { Keys } from '../loading/useLoaded';
import { handelExpirationTips } from './expiryReminder';

function remind(page: Parameters<typeof handelExpirationTips>[1]) {
  const { app } = getState();
  if (!isVisitor(app.user)) handelExpirationTips(app, page).catch(console.log);
}

/** Reminds, for these keys, of a course that is about to end. */
export function useExpiryReminder(page: Parameters<typeof remind>[0], keys: Keys) {
  const key = JSON.stringify(keys);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the course belongs to the keys.
  useEffect(() => remind(page), [page, key]);
}
