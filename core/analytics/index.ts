import { analytics, type EventProperties } from '../../platform/analytics';
import type { PageTitle } from '../navigation/types';

/** Without the analytics service, or when it fails, nothing happens. */
function quietly(call: () => void) {
  try {
    call();
  } catch (error) {
    console.log(error);
  }
}

/** Sends a named event. */
export const rnSensorsAnalytics = (event: string, properties: EventProperties) =>
  quietly(() => analytics.track(event, properties));

/** Counts a page that the user sees. */
export const trackPage = (title: PageTitle) => quietly(() => analytics.viewPage({ ...title }));

/** Counts a tap on a touch area that has a name. */
export const trackTap = (element: string) => quietly(() => analytics.tap({ $element_content: element }));

/** Lets the user's events be told from others'. */
export function bindAnalyticsUser(id?: number | string) {
  if (id) analytics.login(String(id));
}
