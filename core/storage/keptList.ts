import { delay } from '../delay';
import { readAs } from '../requests/shape';
import { local, readValue } from './local';

/**
 * A list of records that stays on the phone. What is added before `restore` has read it stands behind what it held, less
 * what is no longer whole.
 */
export function createKeptList<T extends object>(key: string, isWhole: (item: T) => boolean) {
  let items: readonly T[] = [];
  let restored: Promise<void> | undefined;
  let isWriting = false;

  function restore() {
    restored ??= readValue(key).then((stored) => {
      items = [...(readAs([{}], stored) as T[]).filter(isWhole), ...items];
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
