import { filterDataisNull } from '../../../../core/checks';
import type { Count } from '../../../../services/records';

interface RefundStep {
  /** The refund's status that it stands for. */
  id: number;
  name: string;
}

const begun: RefundStep[] = [
  { id: 0, name: '发起申请' },
  { id: 1, name: '审核中' },
];
const progress: RefundStep[] = [...begun, { id: 5, name: '打款' }, { id: 3, name: '完成' }];
const failProgress: RefundStep[] = [...begun, { id: 4, name: '审核拒绝' }];

/** A refund that has just been asked for has no status yet. */
export const refundStatus = (status: Count | null | undefined) => (filterDataisNull(status) ? Number(status) : 1);

/** The way of a refund, each step with how far it is. */
export function refundSteps(status: number) {
  const steps = status === 4 ? failProgress : progress;
  const current = steps.findIndex(({ id }) => id === status);
  return steps.map((step, place) => ({
    ...step,
    state: place === current ? ('current' as const) : place < current ? ('passed' as const) : ('coming' as const),
  }));
}
