import { analytics, type EventProperties } from '../../platform/analytics';

/** Sends a named event. Without the analytics service, or when it fails, nothing happens. */
export function rnSensorsAnalytics(event: string, properties: EventProperties) {
  try {
    analytics.track(event, properties);
  } catch (error) {
    console.log(error);
  }
}

/** Lets the user's events be told from others'. */
export function bindAnalyticsUser(id?: number | string) {
  if (id) analytics.login(String(id));
}
