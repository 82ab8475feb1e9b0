import { delay } from '../delay';
import { readAs } from '../requests/shape';
import { loadValue, local } from './local';

/** How long, in ms, before the phone is asked once more to keep what it had no room for. */
const rest = 10_000;

/**
 * A list of records that stays on the phone. What is added before `restore` has read it stands behind what it held, less
 * what is no longer whole.
 */
export function createKeptList<T extends object>(key: string, isWhole: (item: T) => boolean) {
  let items: readonly T[] = [];
  let restored: Promise<boolean> | undefined;
  let isWriting = false;
  let nextTry: ReturnType<typeof setTimeout> | undefined;

  async function read() {
    try {
      const stored = await loadValue(key);
      items = [...(readAs([{}], stored) as T[]).filter(isWhole), ...items];
      return true;
    } catch (error) {
      console.log(error);
      restored = undefined;
      return false;
    }
  }

  /** Gives whether what the phone holds is here. Where it couldn't be read, the next call tries again. */
  function restore() {
    restored ??= read();
    return restored;
  }

  /** Only once for all changes of a moment and behind them, so that no tap takes longer for it. */
  async function write() {
    if (isWriting) return;
    isWriting = true;
    const [isRead] = await Promise.all([restore(), delay(0)]);
    isWriting = false;
    try {
      // It would take the place of what is there.
      if (!isRead) throw new Error(`${key} can't be read`);
      await local.set(key, items);
    } catch (error) {
      console.log(error);
      // Else the next start would find an older list.
      clearTimeout(nextTry);
      nextTry = setTimeout(write, rest);
    }
  }

  return {
    get: () => items,
    restore,
    set(changed: readonly T[]) {
      items = changed;
      void write();
    },
  };
}
