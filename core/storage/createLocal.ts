import type { secureStorage } from '../../platform/secureStorage';
import type { storage } from '../../platform/storage';
import { parse } from '../parse';
import { readAs } from '../requests/shape';
import { createEntries, createEntry, type Entry, isCurrent } from './entries';
import { createQueues } from './queue';

interface Member extends Entry {
  key: string;
  id: string;
}

/** Where the entries that carry an id are kept, all together; the oldest make room for new ones. */
const membersKey = 'entriesWithIds';
const capacity = 1000;

/** Keys whose missing entries are answered by the caller's fallback. */
const withFallback = ['user', 'freeList', 'other'];

export function createLocal(store: typeof storage, vault: typeof secureStorage) {
  const entries = createEntries(store, vault);
  const inOrder = createQueues();
  const read = (key: string) => inOrder(key, () => entries.read(key));
  const textOf = (entry: Entry | null) => (entry && isCurrent(entry) ? entry.text : null);

  const members = async () => readAs([{}], parse((await entries.read(membersKey))?.text)) as Member[];
  const changeMembers = (change: (list: Member[]) => Member[]) =>
    inOrder(membersKey, async () => entries.write(membersKey, createEntry(change(await members()).slice(-capacity))));
  const membersOf = (key: string) =>
    inOrder(membersKey, async () => (await members()).filter((member) => member.key === key && isCurrent(member)));
  const others = (key: string, id: string) => (member: Member) => member.key !== key || member.id !== id;

  return {
    /** Keeps a value as JSON text, for `lifetime` ms or, without one, for good. */
    set(key: string, value: unknown, lifetime?: number | null, id?: string): Promise<void> {
      const entry = createEntry(value, lifetime);
      if (id === undefined) return inOrder(key, () => entries.write(key, entry));
      return changeMembers((list) => [...list.filter(others(key, id)), { ...entry, key, id }]);
    },

    /** The value's JSON text, or null where there is none. Rejects where the phone can't be read. */
    load: async (key: string) => textOf(await read(key)),

    /** Puts in the place of a value what is made of it. Rejects, and leaves it, where the phone can't be read. */
    change: (key: string, make: (text: string | null) => unknown, lifetime?: number) =>
      inOrder(key, async () => entries.write(key, createEntry(make(textOf(await entries.read(key))), lifetime))),

    /** The same, but null also where the phone can't be read. With an id, a missing entry rejects. */
    async get(key: string, id?: string | null, fallback: string | null = null): Promise<string | null> {
      const entry =
        id === undefined || id === null
          ? await read(key).catch(() => null)
          : (await membersOf(key)).find((member) => member.id === id);
      if (entry && isCurrent(entry)) return entry.text;
      if (withFallback.includes(key)) return fallback;
      if (id) throw new Error(`Nothing is stored under ${key} and ${id}`);
      return null;
    },

    remove(key: string, id?: string): Promise<void> {
      if (id === undefined) return inOrder(key, () => entries.remove(key));
      return changeMembers((list) => list.filter(others(key, id)));
    },

    clearMaps: () => changeMembers(() => []),
    clearMapForKey: (key: string) => changeMembers((list) => list.filter((member) => member.key !== key)),
    getAllDataForKey: async (key: string) => (await membersOf(key)).map(({ text }) => text),
    getIdsForKey: async (key: string) => (await membersOf(key)).map(({ id }) => id),
  };
}
