import { useEffect, useRef, useState } from 'react';
import { useFrontCheck } from '../../core/navigation';
import { useObservable } from '../../core/observable';
import type { Reply } from '../../core/requests/types';
import { createPages, type PageRules, type Pages } from './createPages';
import type { Keys, Loaded, OnFailure } from './useLoaded';
import { useRenewal } from './useRenewal';
import { useRetry } from './useRetry';

interface Rules<D, T> extends PageRules<D, T> {
  /** Loads what is here anew whenever the page comes to the front. */
  onReturn?: boolean;
}

/**
 * A list that the school gives page by page. What is asked for depends on the keys alone: a list that was here stays for
 * when they are as before, for instance when another tab was shown meanwhile.
 */
export function usePages<D, T>(ask: (page: number) => Promise<Reply<D>>, keys: Keys, rules: Rules<D, T>) {
  const key = JSON.stringify(keys);
  const [lists, setLists] = useState<Readonly<Record<string, Pages<D, T>>>>({});
  const isInFront = useFrontCheck();
  const onFailure: OnFailure<D> = (...failure) => {
    if (isInFront()) rules.onFailure?.(...failure);
  };
  const list = lists[key] ?? createPages(ask, { ...rules, onFailure });
  if (!lists[key]) setLists({ ...lists, [key]: list });
  const held = useObservable(list.held);
  const { more, retry, remove, change, changeAll } = list;

  /** The list that is here by the time something has changed: that may take long. */
  const shown = useRef({ key, list });
  useEffect(() => {
    shown.current = { key, list };
    void list.open();
  }, [key, list]);
  function reload(most?: number) {
    const now = shown.current;
    // The other lists may have changed as well.
    setLists({ [now.key]: now.list });
    void now.list.reload(most);
  }
  useRetry(held.failed, retry);
  useRenewal(!!rules.onReturn, () => reload());

  const isHere = held.entries.length > 0 || held.isEnd;
  /** For `<WhenLoaded>`. */
  const loaded: Loaded<readonly T[]> = {
    state: held.state,
    data: isHere ? held.entries : undefined,
    reload: retry,
  };
  return { ...held, loaded, more, retry, reload, remove, change, changeAll };
}
