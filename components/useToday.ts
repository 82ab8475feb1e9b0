import { filterDateTime } from '../core/dates';
import { useNow } from './useNow';

/** The day, YYYY-MM-DD. Over midnight it goes on, also while the phone was put away: what belongs to a day has it among its keys. */
export const useToday = () => filterDateTime(new Date(useNow()), 0);
