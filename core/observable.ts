import { useSyncExternalStore } from 'react';

/** One value outside the store that views can follow. */
export interface Observable<T> {
  get(): T;
  set(value: T): void;
  subscribe(listener: () => void): () => void;
}

export function observable<T>(value: T): Observable<T> {
  const listeners = new Set<() => void>();
  return {
    get: () => value,
    set(next) {
      value = next;
      for (const listener of [...listeners]) listener();
    },
    subscribe(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}

/** The value, or the part of it that `pick` gives: the view is drawn again only when that is another one. */
export function useObservable<T>(source: Observable<T>): T;
export function useObservable<T, Part>(source: Observable<T>, pick: (value: T) => Part): Part;
export function useObservable<T>(source: Observable<T>, pick?: (value: T) => unknown) {
  const read = () => (pick ? pick(source.get()) : source.get());
  return useSyncExternalStore(source.subscribe, read, read);
}
