import type { LessonListParams } from '../params';
import type { MarketingCard } from '../records';

/** Where a marketing card leads. */
export function openCard(_card: MarketingCard, _listparams: LessonListParams) {}
