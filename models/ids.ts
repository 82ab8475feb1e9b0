import type { Id } from '../services/records';

type AnyId = Id | null | undefined;

const toNumber = (id: AnyId) => (id === null || id === '' ? Number.NaN : Number(id));

/** Whether two ids are the same, whichever of them came as text. Without an id nothing is. */
export const sameId = (one: AnyId, other: AnyId) => toNumber(one) === toNumber(other);
