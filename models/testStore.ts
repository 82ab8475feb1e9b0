import { registerRoutes } from '../core/navigation';
import { readAs } from '../core/requests/shape';
import { dispatch, getState, registerModel } from '../core/store';
import { type Major, major } from '../services/records';
import { models } from '.';

for (const model of models) registerModel(model);
registerRoutes(['Selectitem', 'weChatBind', 'weChatLogin']);

/** Gives every slice its first state again, but that somebody is signed in. */
export function startAnew(tokens: object = { access_token: 'access', refresh_token: 'refresh' }) {
  for (const { name, initialState } of models) {
    dispatch({ type: `${name}/updateState`, payload: initialState } as Parameters<typeof dispatch>[0]);
  }
  dispatch({ type: 'app/updateState', payload: tokens });
}

/** A major as a reply gives it: with all its lists. */
export const majorOf = (sent: object) => readAs(major, sent) as Major;

/** A reply that comes when the test says so. */
export function laterReply<T>() {
  let answer: (reply: T) => void = () => {};
  const reply = new Promise<T>((resolve) => {
    answer = resolve;
  });
  return { reply, answer };
}

/** When all that was started has gone as far as it can: mocked replies need no time, so they are through before a timer. */
export const settled = () => new Promise((resolve) => setTimeout(resolve));

export const route = () => {
  const { routes, index } = getState().router;
  const top = routes[index];
  return { name: top?.routeName, tab: top?.routes?.[top.index ?? 0]?.routeName, params: top?.params };
};
