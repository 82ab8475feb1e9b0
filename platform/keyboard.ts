import { Keyboard, TextInput } from 'react-native';

export function onKeyboard({ shown, hidden }: { shown(height: number): void; hidden(): void }) {
  const subscriptions = [
    Keyboard.addListener('keyboardDidShow', (event) => shown(event.endCoordinates.height)),
    Keyboard.addListener('keyboardDidHide', hidden),
  ];
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
}

export const hideKeyboard = () => Keyboard.dismiss();

/** The field that has the keyboard. */
export const fieldInUse = () => TextInput.State.currentlyFocusedInput();
