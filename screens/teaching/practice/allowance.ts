import type { Allowance } from '../../../services/teaching';

/** How many lectures the student has had commented on, and how many he still may. */
export function chances({ total_count, use_count }: Allowance) {
  const [total, used] = [Number(total_count) || 0, Number(use_count) || 0];
  return { total, used, left: total - used };
}
