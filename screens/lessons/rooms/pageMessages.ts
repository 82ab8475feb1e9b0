import type { useTurning } from '../../../components/shell/turning';
import type { PageMessageEvent } from '../../../components/webPageProps';
import { parse } from '../../../core/parse';
import { lockLandscape, lockPortrait } from '../../../platform/orientation';
import type { Id } from '../../../services/records';

/** What a page asks of the client, as JSON text. */
export interface PageMessage {
  type?: string;
  /** "fullScree": 1 turns the phone on its side, anything else upright. */
  status?: Id;
  /** "activate": "activate" offers the coupon of a campaign, anything else takes it back. */
  action?: string;
  activityId?: Id;
}

/** What is done for a page, by the type of its message. */
export type Services = Record<string, (message: PageMessage) => void>;

/** Pages also post what is not meant for the client. */
const read = (data: string) => (parse(data) ?? {}) as PageMessage;

/** Hears a page's messages; those of which nothing is known do nothing. Every page may turn the phone. */
export function listenTo(turn: ReturnType<typeof useTurning>, services: Services = {}) {
  const fullScree = ({ status }: PageMessage) => turn(Number(status) === 1 ? lockLandscape : lockPortrait);
  const known = new Map(Object.entries({ fullScree, ...services }));
  return ({ nativeEvent }: PageMessageEvent) => {
    const message = read(nativeEvent.data);
    known.get(String(message.type))?.(message);
  };
}
