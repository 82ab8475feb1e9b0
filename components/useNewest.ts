import { useState } from 'react';

/** The newest value that there was: it stays while there is none, for instance while a window fades away or a page loads anew. */
export function useNewest<T>(value: T) {
  const [newest, setNewest] = useState(value);
  if (value && value !== newest) setNewest(value);
  return newest;
}
