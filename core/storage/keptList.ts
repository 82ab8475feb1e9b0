import { delay } from '../delay';
import { local, readValue } from './local';

/** A list that stays on the phone. What is added before `restore` has read it stands behind what it held. */
export function createKeptList<T>(key: string) {
  let items: readonly T[] = [];
  let restored: Promise<void> | undefined;
  let isWriting = false;

  function restore() {
    restored ??= readValue<T[]>(key).then((stored) => {
      if (Array.isArray(stored)) items = [...stored, ...items];
    });
    return restored;
  }

  return {
    get: () => items,
    restore,
    /** Writes only once for all changes of a moment and behind them, so that no tap takes longer for it. */
    set(changed: readonly T[]) {
      items = changed;
      if (isWriting) return;
      isWriting = true;
      void Promise.all([restore(), delay(0)]).then(() => {
        isWriting = false;
        local.set(key, items).catch(console.log);
      });
    },
  };
}
