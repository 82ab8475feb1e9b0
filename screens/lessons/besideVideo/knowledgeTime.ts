import type { Count } from '../../../services/records';

/** How long a knowledge point is spoken about; whole hours are not told. */
export function filterKnowledgeTime(duration: Count | null | undefined) {
  const all = Math.floor(Number(duration ?? 0));
  const minutes = Math.floor(all / 60) % 60;
  const seconds = all % 60;
  if (minutes && !seconds) return `${minutes}分钟`;
  if (!minutes && seconds) return `${seconds}秒`;
  return minutes ? `${minutes}分钟${seconds}秒` : '0分钟';
}
