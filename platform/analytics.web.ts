import type { Analytics } from './analytics';
import { noted } from './noted.web';

let started = false;
const waiting: [string, object][] = [];

/** Nothing is sent before the service has been started, which waits for the user's consent. */
function send(call: string, details: object) {
  if (started) noted('analytics', call, details);
  else waiting.push([call, details]);
}

export const analytics: Analytics = {
  start(address) {
    started = true;
    noted('analytics', 'start', { address });
    for (const [call, details] of waiting.splice(0)) send(call, details);
  },
  register: (properties) => send('register', properties),
  login: (userId) => send('login', { userId }),
  track: (event, properties) => send('track', { event, ...properties }),
  viewPage: (properties) => send('viewPage', properties),
  tap: (properties) => send('tap', properties),
  anonymousId: async () => 'browser',
};
