import { useEffect, useState } from 'react';

/** In ms. A school that takes longer holds nothing back. */
const patience = 800;

/** False for a moment at most, while what `visit` needs is not here yet. */
export function usePatience(isHere: boolean, visit: string) {
  const [late, setLate] = useState<string>();
  useEffect(() => {
    const timer = setTimeout(() => setLate(visit), patience);
    return () => clearTimeout(timer);
  }, [visit]);
  return isHere || late === visit;
}
