import type { Answer, Answers } from '../asked.ts';
import { advertisements, pageAdverts } from '../data/adverts.ts';

export const advertsOfPage: Answer = (asked) => pageAdverts[asked.number('pk_id')] ?? {};

export const adverts: Answers = {
  '/?service=NApp.Advmsg.GetNewAdvShow': advertsOfPage,
  '/?service=App.Advertisement.GetAdvertisement': (asked) => ({
    fomat_text: JSON.stringify(advertisements[asked.number('id')] ?? {}),
  }),
  '/?service=NApp.Advmsg.unreadNewMsgNum': () => ({ allUnreadMsgCt: 2 }),
  '/?service=NApp.Advmsg.UpdateByUserid': () => 1,
};
