import { filterDataWithNull as filled } from '../../../core/checks';
import type { Id } from '../../../services/records';

export { filled };

/** Points as a number; what is no number counts nothing. */
export const points = (value: Id | null | undefined) => Number(value) || 0;

/** A result of arithmetic on points without the noise of binary fractions: 0.1 + 0.2 is 0.3. */
export const exact = (value: number) => Number(value.toPrecision(12));

/** The parts of a text joined by ","; none of an empty one. */
export const parts = (joined: Id | null | undefined) => (filled(joined) ? String(joined).split(',') : []);
