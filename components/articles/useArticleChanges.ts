import { useEffect, useEffectEvent } from 'react';
import { newestChange } from '../../models/app/articleMarks';
import type { Article } from '../../services/articles';

/** Hands over each change that readers make to articles, for a page that holds some of its own. */
export function useArticleChanges(apply: (change: (article: Article) => Article) => void) {
  const hear = useEffectEvent(apply);
  useEffect(() => newestChange.subscribe(() => hear(newestChange.get())), []);
}
