import { useEffect, useEffectEvent, useState } from 'react';
import type { Loaded } from '../../../components/loading/useLoaded';
import { useOnReturn } from '../../../components/loading/useOnReturn';
import { useFront, useVisit } from '../../../core/navigation';
import { routerNavigateLogin } from '../../../core/pages';
import { getState } from '../../../core/store';
import { isSignedIn } from '../../../models/app/rights';
import type { Lesson, StageLessons } from '../../../services/lessons';
import type { LessonActions } from './LessonActions';

/** The lesson that a visitor wanted to play. */
interface Waiting {
  lesson: Lesson;
  /** Since the student is back from the sign-in: whether they are still here, while the list is loaded for them. */
  isAwaited?: () => boolean;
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
  const markVisit = useVisit();
  useOnReturn(true, () => {
    const isBackFromSignIn = waiting && !waiting.isAwaited && isSignedIn(getState().app);
    setWaiting(isBackFromSignIn ? { ...waiting, isAwaited: markVisit() } : undefined);
  });

  const list = lessons.data;
  const start = useEffectEvent(() => {
    setWaiting(undefined);
    if (waiting?.isAwaited?.() && list) onReady(waiting.lesson, list);
  });
  const isReady = isInFront && !!waiting?.isAwaited && !!list;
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
