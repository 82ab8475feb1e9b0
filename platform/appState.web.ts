import { AppState } from 'react-native';
import { os } from './os';

export const currentAppState = () => AppState.currentState;

/** As an iPhone, the page passes through "inactive" on its way to the background. */
export function onAppState(handler: (state: string) => void) {
  const subscription = AppState.addEventListener('change', (state) => {
    if (os === 'ios' && state === 'background') handler('inactive');
    handler(state);
  });
  return () => subscription.remove();
}
