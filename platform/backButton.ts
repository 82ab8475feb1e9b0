import { BackHandler } from 'react-native';

/** Android's back button: the newest listener is asked first; true means that it has taken the press. */
export function onBackButton(handler: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}

export const leaveClient = () => BackHandler.exitApp();
