import { useSelector } from '../../core/store';
import { newUserRights, powerId } from '../../models/app/rights';

/**
 * The user's level, by which the school chooses adverts, coupons and announcements. It belongs to the keys of all that is
 * asked for by it: his rights may come after he has signed in.
 */
export const usePowerId = () => useSelector(({ app }) => powerId(newUserRights(app)));
