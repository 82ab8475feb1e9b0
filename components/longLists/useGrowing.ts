import { startTransition, useEffect, useState } from 'react';

/** More rows than any phone's screen has room for, and so many at a time that even an old phone draws them at once. */
const [screenful, step] = [12, 10];

/**
 * How many rows of a long list to draw, where they differ too much for a `FlatList`: a screenful comes first, and the
 * others little by little while the student looks at it. Another `key` begins anew.
 */
export function useGrowing(count: number, key: unknown) {
  const [grown, setGrown] = useState({ key, rows: screenful });
  const rows = grown.key === key ? grown.rows : screenful;
  useEffect(() => {
    if (rows >= count) return;
    const timer = setTimeout(() => startTransition(() => setGrown({ key, rows: rows + step })), 0);
    return () => clearTimeout(timer);
  }, [rows, count, key]);
  return rows;
}
