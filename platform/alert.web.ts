import type { showAlert as phone } from './alert';

/** With two buttons, the browser's "cancel" is the first and "ok" the second. */
export const showAlert: typeof phone = (title, message, buttons) => {
  const text = `${title}\n${message}`;
  const [first, second] = buttons;
  if (!second) {
    globalThis.alert(text);
    first?.onPress?.();
  } else (globalThis.confirm(text) ? second : first)?.onPress?.();
};
