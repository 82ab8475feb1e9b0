import { AppState } from 'react-native';

/** "active", "background", and on an iPhone also "inactive" between the two. */
export const currentAppState = () => AppState.currentState;

export function onAppState(handler: (state: string) => void) {
  const subscription = AppState.addEventListener('change', handler);
  return () => subscription.remove();
}
