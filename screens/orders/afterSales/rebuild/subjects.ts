import { sameId } from '../../../../models/ids';
import type { OrderSubject } from '../../../../services/afterSales';

/** In this major all subjects are studied again. */
export const isLocked = ({ major_id }: OrderSubject) => sameId(major_id, 2);
