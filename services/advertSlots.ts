import { readAs, type Shape } from '../core/requests/shape';
import { succeeded } from '../core/requests/succeeded';
import type { Reply } from '../core/requests/types';
import { GetAdvertisement } from './adverts';
import type { Count, Id } from './records';

/** When papers are updated. */
export interface UpdateTips {
  /** One line above the papers. */
  notice?: string;
  list: string[];
}

/** A page of the league that can be shared. */
interface LeaguePage {
  subid: Id;
  title: string;
  desc: string;
  imgIcon: string;
  url: string;
}

export interface TextbookBanner {
  img: string;
  /** 1 a consultation, 2 a web page, 3 goods. */
  type: Id;
  value: string;
  newValue?: Id | null;
}

/** What the advert slots hold that pages ask for, by their ids. */
export interface AdvertSlots {
  124: { updateTips: UpdateTips[] };
  /** By major and subject. */
  127: { Info: { majorid: Id; subInfo: LeaguePage[] }[] };
  /** By major. */
  134: { data?: Record<string, TextbookBanner> };
  /** The grades are parts of the full result, falling; of pictures there is one more, the best first. */
  156: { scoreGradeList: Count[]; analysisImg: string[] };
}

const shapes: { [Slot in keyof AdvertSlots]: Shape<AdvertSlots[Slot]> } = {
  124: { updateTips: [{ list: [] }] },
  127: { Info: [{ subInfo: [{}] }] },
  134: { data: { '*': { img: 'needed' } } },
  156: { scoreGradeList: [], analysisImg: [''] },
};

/** A slot is a record that the school writes by hand, as JSON text: nothing where that can't be read. */
export async function getAdvertSlot<Slot extends keyof AdvertSlots>(id: Slot): Promise<Reply<AdvertSlots[Slot]>> {
  const reply = await GetAdvertisement({ id });
  if (!succeeded(reply)) return reply as Reply<never>;
  try {
    const held = JSON.parse(reply.data?.fomat_text || 'null');
    return { ...reply, data: readAs(shapes[id], held) as AdvertSlots[Slot] | undefined };
  } catch (error) {
    console.log(error);
    return { ...reply, data: undefined };
  }
}
