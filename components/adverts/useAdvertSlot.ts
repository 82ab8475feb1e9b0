import { readAs, type Shape } from '../../core/requests/shape';
import { GetAdvertisement } from '../../services/adverts';
import { useLoaded } from '../loading/useLoaded';

/** What an advert slot holds, a record as JSON text; nothing where it can't be read. */
export function readSlot<T>(slot: { fomat_text?: string } | undefined): T | undefined {
  try {
    return JSON.parse(slot?.fomat_text || 'null') ?? undefined;
  } catch (error) {
    console.log(error);
  }
}

export const useAdvertSlot = <T extends object>(id: number, shape: Shape<T>) =>
  readAs(shape, readSlot(useLoaded(() => GetAdvertisement({ id }), [id]).data)) as T | undefined;
