import { useState } from 'react';

/**
 * What a calendar was told last. How often the student has signed in is the same for every month, so it stays while another
 * one loads.
 */
export function useNewest<T>(data: T | undefined) {
  const [newest, setNewest] = useState(data);
  if (data && data !== newest) setNewest(data);
  return newest;
}
