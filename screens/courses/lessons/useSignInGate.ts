import { useEffect, useEffectEvent, useState } from 'react';
import type { Loaded } from '../../../components/loading/useLoaded';
import { useOnReturn } from '../../../components/loading/useOnReturn';
import { useFront } from '../../../core/navigation';
import { routerNavigateLogin } from '../../../core/pages';
import { getState } from '../../../core/store';
import { isSignedIn } from '../../../models/app/rights';
import type { LessonActions } from './LessonActions';
import type { Lesson, StageLessons } from './records';

/** The lesson that a visitor wanted to play. */
interface Waiting {
  lesson: Lesson;
  /** The student is back from the sign-in, and the list is being loaded for them. */
  isDue?: true;
}

/**
 * Sends visitors to the sign-in. The lesson that they wanted to play goes to `onReady` with the list that they find on
 * their return; whoever returns without having signed in, or leaves before it is loaded, no longer wants it.
 */
export function useSignInGate(
  lessons: Loaded<StageLessons>,
  onReady: (lesson: Lesson, list: StageLessons) => void,
): LessonActions['ensureSignedIn'] {
  const [waiting, setWaiting] = useState<Waiting>();
  const isInFront = useFront();
  useOnReturn(true, () =>
    setWaiting(waiting && !waiting.isDue && isSignedIn(getState().app) ? { ...waiting, isDue: true } : undefined),
  );

  const list = lessons.state === 'loading' ? undefined : lessons.data;
  const start = useEffectEvent(() => {
    if (!waiting || !list) return;
    setWaiting(undefined);
    onReady(waiting.lesson, list);
  });
  const isReady = isInFront && !!waiting?.isDue && !!list;
  useEffect(() => {
    if (isReady) start();
  }, [isReady]);

  return (toPlay) => {
    if (isSignedIn(getState().app)) return true;
    setWaiting(toPlay && { lesson: toPlay });
    void routerNavigateLogin();
    return false;
  };
}
