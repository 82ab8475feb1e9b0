import { observable } from '../../core/observable';
import { succeeded } from '../../core/requests/succeeded';
import type { Reply } from '../../core/requests/types';
import { getState } from '../../core/store';
import type { OnFailure } from './useLoaded';
import type { Failed } from './useRetry';

type Id = string | number;

/** What a list that comes page by page has of its own. */
export interface PageRules<D, T> {
  /** The entries of one page; without any the page counts as failed. */
  entries(data: D | undefined): readonly T[] | null | undefined;
  id(entry: T): Id;
  /** Whether no page follows. Left out, that is a page without entries, or with fewer than the first. */
  isLast?(data: D | undefined, page: number): boolean;
  onFailure?: OnFailure<D>;
}

export interface HeldPages<D, T> {
  entries: readonly T[];
  state: 'loading' | 'loaded' | 'failed';
  /** The last page that is here; 0 before the first. */
  page: number;
  isEnd: boolean;
  /** What came with the newest page. */
  data?: D;
  failed?: Failed;
}

/** A list that grows page by page. Only one request is on its way; each entry is held once. */
export function createPages<D, T>(
  ask: (page: number) => Promise<Reply<D>>,
  { entries, id, isLast, onFailure }: PageRules<D, T>,
) {
  const held = observable<HeldPages<D, T>>({ entries: [], state: 'loading', page: 0, isEnd: false });
  const put = (fields: Partial<HeldPages<D, T>>) => held.set({ ...held.get(), ...fields });
  const sameEntry = (wanted: Id) => (entry: T) => String(id(entry)) === String(wanted);
  let isLoading = false;
  let pageSize = 0;
  /** Since an entry went, those behind it have moved up, the first of them onto the last page that is here. */
  let hasGap = false;
  /** What is wanted anew, once that which is on its way has come: it may be older. */
  let next: (() => Promise<void>) | undefined;
  /** What has failed, to be done again. */
  let again = () => load(1);

  async function askFor(page: number): Promise<Pick<HeldPages<D, T>, 'entries' | 'data' | 'isEnd'> | undefined> {
    const { access_token: token } = getState().app;
    const fail = (reply: Reply<D>, error?: unknown) => {
      put({ state: 'failed', failed: { token } });
      onFailure?.(reply, error);
    };
    try {
      const reply = await ask(page);
      const found = succeeded(reply) && entries(reply.data);
      if (!found) return void fail(reply);
      if (page === 1) pageSize = found.length;
      const isEnd = isLast ? isLast(reply?.data, page) : found.length === 0 || found.length < pageSize;
      return { entries: found, data: reply?.data, isEnd };
    } catch (error) {
      console.log(error);
      fail(undefined, error);
    }
  }

  const withFresh = (before: readonly T[], found: readonly T[]) => {
    const known = new Set(before.map((entry) => String(id(entry))));
    return [...before, ...found.filter((entry) => !known.has(String(id(entry))))];
  };

  async function work(job: () => Promise<void>, redo: () => Promise<void>) {
    if (isLoading) return;
    isLoading = true;
    again = redo;
    put({ state: 'loading', failed: undefined });
    await job();
    isLoading = false;
    if (next) return next();
    if (held.get().state === 'loading') put({ state: 'loaded' });
    // All that was here may have gone while more is there.
    const { entries: left, isEnd, state, page } = held.get();
    if (left.length === 0 && page > 0 && !isEnd && state === 'loaded') await more();
  }

  /** Adds pages from `first` on, up to `last`. */
  async function load(first: number, last = first) {
    const add = async () => {
      for (let page = first; page <= last; page += 1) {
        const found = await askFor(page);
        if (!found) return;
        put({ ...found, entries: withFresh(held.get().entries, found.entries), page });
      }
    };
    await work(add, () => load(first, last));
  }

  async function more() {
    const { page, isEnd } = held.get();
    if (isEnd || isLoading) return;
    const first = hasGap ? Math.max(page, 1) : page + 1;
    hasGap = false;
    await load(first, page + 1);
  }

  /** Asks anew for all that is here, or for `most` pages of it; until everything has come, the old stays. */
  async function reload(most = Number.POSITIVE_INFINITY) {
    next = isLoading ? () => reload(most) : undefined;
    const renew = async (): Promise<void> => {
      const before = held.get().entries;
      let fresh: Partial<HeldPages<D, T>> & { entries: readonly T[] } = { entries: [] };
      for (let page = 1; page <= Math.min(most, Math.max(held.get().page, 1)) && !fresh.isEnd; page += 1) {
        const found = await askFor(page);
        if (!found) return;
        fresh = { ...found, entries: withFresh(fresh.entries, found.entries), page };
      }
      // What the user has changed meanwhile may be missing in what has come.
      if (held.get().entries !== before) return renew();
      hasGap = false;
      put(fresh);
    };
    await work(renew, () => reload(most));
  }

  /** Puts what `change` gives back in the place of each entry. */
  const changeAll = (change: (entry: T) => T) => put({ entries: held.get().entries.map(change) });

  return {
    held,
    more,
    reload,
    retry: () => again(),
    /** Fetches the first page, unless it is here. */
    open: () => (held.get().page === 0 ? load(1) : undefined),
    /** Takes out an entry that the school has deleted. */
    remove(wanted: Id) {
      const before = held.get();
      const left = before.entries.filter((entry) => !sameEntry(wanted)(entry));
      if (left.length === before.entries.length) return;
      hasGap = true;
      const page = Math.max(1, Math.min(before.page, Math.ceil(left.length / pageSize)));
      put({ entries: left, page });
      if (left.length === 0) void more();
    },
    change(wanted: Id, fields: Partial<T>) {
      const isWanted = sameEntry(wanted);
      changeAll((entry) => (isWanted(entry) ? { ...entry, ...fields } : entry));
    },
    changeAll,
  };
}

export type Pages<D, T> = ReturnType<typeof createPages<D, T>>;
