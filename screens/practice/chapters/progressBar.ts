import type { ChapterRecord } from '../../../models/tiku/state';

/** The segments of the bar with their widths in per cent: what is small stays visible, and may push the rest out. */
export function progressBar({ done_count, error_count, not_done_count, total_count }: ChapterRecord) {
  const [done = 0, wrong = 0, open = 0, total = 0] = [done_count, error_count, not_done_count, total_count].map(
    (count) => Number(count) || 0,
  );
  const share = (count: number) => (total > 0 ? Math.round((count / total) * 100) : 0);
  const right = done - wrong;
  return [
    { part: 'right', count: right, width: Math.max(10, share(right)) },
    { part: 'wrong', count: wrong, width: Math.max(10, share(wrong)) },
    { part: 'open', count: open, width: total > 0 ? Math.min(80, share(open)) : 80 },
  ] as const;
}
