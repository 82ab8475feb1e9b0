import deployment from 'deployment';
import { localHost } from '../platform/localHost';

/** The settings of this deployment; `scripts/settings.mjs` checks them when the client is bundled. */
export type Settings = typeof import('../deployment/sample.json');

/**
 * On a phone, `localhost` is the phone itself, while the local school runs on the computer
 * that the bundle came from.
 */
function reachable(settings: Settings): Settings {
  if (!localHost) return settings;
  const text = JSON.stringify(settings);
  return JSON.parse(text.replaceAll('//localhost:', `//${localHost}:`));
}

export const appConfig: Readonly<Settings> = reachable(deployment);

/** Address of a picture or file on the school's picture server, by its path ("/rn/app/…"). */
export const picture = (path: string) => appConfig.pictureUrl + path;
