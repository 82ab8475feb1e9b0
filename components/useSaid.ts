import { useEffect } from 'react';
import { currentToast } from '../core/messages/toast';
import { useFront } from '../core/navigation';
import { announce } from '../platform/announce';

/** What has been read out and still shows. */
const standing = new Set<string>();

/**
 * Reads out what a sign tells to who waits for it on the page in front, after so many ms. Of several signs that tell the
 * same, one speaks; and none beside a short message, which has told it.
 */
export function useSaid(text: string | undefined, after: number) {
  const isInFront = useFront();
  useEffect(() => {
    if (!text || !isInFront) return;
    let isSaid = false;
    const timer = setTimeout(() => {
      if (standing.has(text) || currentToast.get()) return;
      isSaid = true;
      standing.add(text);
      announce(text);
    }, after);
    return () => {
      clearTimeout(timer);
      if (isSaid) standing.delete(text);
    };
  }, [text, after, isInFront]);
}
