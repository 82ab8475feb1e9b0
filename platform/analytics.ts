import { requireOptionalNativeModule } from 'expo';

export type EventProperties = Record<string, string | number | boolean | undefined>;

export interface Analytics {
  start(address: string): void;
  /** Properties that travel with every event. */
  register(properties: EventProperties): void;
  login(userId: string): void;
  track(event: string, properties: EventProperties): void;
  /** The user sees another page: its `$title` and `$screen_name`. */
  viewPage(properties: EventProperties): void;
  /** A tap on the element named in `$element_content`. */
  tap(properties: EventProperties): void;
  /** The service's id for this device; empty without one. */
  anonymousId(): Promise<string>;
}

const native = requireOptionalNativeModule<Analytics>('TarvelAnalytics');

export const analytics: Analytics = {
  start: (address) => native?.start(address),
  register: (properties) => native?.register(properties),
  login: (userId) => native?.login(userId),
  track: (event, properties) => native?.track(event, properties),
  viewPage: (properties) => native?.viewPage(properties),
  tap: (properties) => native?.tap(properties),
  anonymousId: async () => (await native?.anonymousId()) ?? '',
};
