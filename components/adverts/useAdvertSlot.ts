import { type AdvertSlots, getAdvertSlot } from '../../services/advertSlots';
import { useLoaded } from '../loading/useLoaded';

/** What an advert slot holds. */
export const useAdvertSlot = <Slot extends keyof AdvertSlots>(id: Slot) =>
  useLoaded(() => getAdvertSlot(id), [id]).data;
