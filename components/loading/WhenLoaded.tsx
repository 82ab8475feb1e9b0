import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { filterDataWithNull } from '../../core/checks';
import { isNobodyIn } from '../../core/startUp/visitor';
import { useSelector } from '../../core/store';
import { Loading } from '../defaultPages';
import { FailedPage } from './FailedPage';
import type { Loaded } from './useLoaded';

interface WhenLoadedProps<T> {
  loaded: Loaded<T>;
  /** The page's own empty page. */
  empty?: ReactNode;
  /** In place of the rule that an empty text and an empty list are empty, as nothing is. */
  isEmpty?(data: NonNullable<T>): boolean;
  /** A load that failed reads as empty; "refused": only where the school has answered. */
  failedIsEmpty?: boolean | 'refused';
  /** The page's own loading page. */
  loading?: ReactNode;
  children(data: NonNullable<T>): ReactNode;
}

const usual = <Loading />;

/** Draws what `useLoaded` brings, or what there is in its place. What was loaded stays while the page loads anew. */
export function WhenLoaded<T>({
  loaded: { state, data, reload, isRefused },
  empty = null,
  isEmpty,
  failedIsEmpty,
  loading = usual,
  children,
}: WhenLoadedProps<T>) {
  // In a place of its own: it would lie over a header beside it, and the page could not be left.
  if (data === undefined && state === 'loading') return loading && <View style={styles.place}>{loading}</View>;
  const readsAsEmpty = failedIsEmpty === 'refused' ? isRefused : failedIsEmpty;
  if (data === undefined && state === 'failed')
    return readsAsEmpty ? <EmptyPage onRetry={reload}>{empty}</EmptyPage> : <FailedPage onRetry={reload} />;
  const isNothing = data == null || (isEmpty ? isEmpty(data) : !filterDataWithNull(data));
  return isNothing ? empty : children(data);
}

/** Nothing is empty as long as nobody is signed in. */
function EmptyPage({ children, onRetry }: { children: ReactNode; onRetry: () => void }) {
  const isWaiting = useSelector(({ app }) => isNobodyIn(app));
  return isWaiting && children ? <FailedPage onRetry={onRetry} /> : children;
}

const styles = StyleSheet.create({ place: { flexGrow: 1, alignSelf: 'stretch' } });
