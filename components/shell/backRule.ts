import { type RouteName, tabNames } from '../../core/navigation';

/** Where Android's back button leaves the client, at a second press within two seconds. */
const lastStops: ReadonlySet<string> = new Set([...tabNames, 'UserLogin', 'HomeView']);

export type BackOutcome = 'leave' | 'ask' | 'back';

export function backRule(routeName: RouteName | null, firstPress: number | null, now: number): BackOutcome {
  if (routeName && !lastStops.has(routeName)) return 'back';
  return firstPress !== null && firstPress + 2000 >= now ? 'leave' : 'ask';
}
