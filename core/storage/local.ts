import { secureStorage } from '../../platform/secureStorage';
import { storage } from '../../platform/storage';
import { parse } from '../parse';
import { readAs, type Shape } from '../requests/shape';
import { createLocal } from './createLocal';

/** What the client keeps on the phone between runs. */
export const local = createLocal(storage, secureStorage);

/** A stored value itself; null where there is none that can be read. */
export const readValue = async <T>(key: string) => parse(await local.get(key)) as T | null;

/** The same, but rejects where the phone can't be read: for what must not seem to be missing then. */
export const loadValue = async <T>(key: string) => parse(await local.load(key)) as T | null;

type Kept<T> = T extends readonly unknown[] ? T : T | undefined;

/**
 * A stored list or record, which may be old or damaged: read by its shape as a reply is. What of it can't be read is left
 * out, and the rest stays.
 */
export const readKept = async <T extends object>(key: string, shape: Shape<T>) =>
  readAs(shape, await readValue(key)) as Kept<T>;

/** Keeps what is made of a stored list or record. Where the phone can't be read, nothing takes the place of what is there. */
export const changeKept = <T extends object>(
  key: string,
  shape: Shape<T>,
  change: (kept: Kept<T>) => T,
  lifetime?: number,
) => local.change(key, (text) => change(readAs(shape, parse(text)) as Kept<T>), lifetime);
