import { secureStorage } from '../../platform/secureStorage';
import { storage } from '../../platform/storage';
import { createLocal } from './createLocal';

/** What the client keeps on the phone between runs. */
export const local = createLocal(storage, secureStorage);

/** A stored value itself; null where there is none that can be read. */
export async function readValue<T>(key: string): Promise<T | null> {
  try {
    return JSON.parse((await local.get(key)) ?? 'null');
  } catch {
    return null;
  }
}
