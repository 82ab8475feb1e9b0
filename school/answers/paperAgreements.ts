import { type Answers, type Asked, Refusal } from '../asked.ts';
import { learningOf } from '../courses/learning.ts';
import { paperAgreements as agreements } from '../data/agreements.ts';

/** The student's own, each with its picture: 1 while it is still to be handed in. */
function ownAgreements(asked: Asked) {
  const { scans } = learningOf(asked, 'user_id');
  return agreements.flatMap(({ student, soft, picture }, place) => {
    const number = 5001 + place;
    if (student !== asked.account.user.id) return [];
    return { id: place + 1, soft_name: soft, series_number: number, protocol_url: scans.get(number) ?? picture };
  });
}

/** Agreements that are signed on paper and handed in as a picture. */
export const paperAgreements: Answers = {
  '/app/NewUser/getProtocol': ownAgreements,
  '/app/NewUser/uploadProtocol': (asked) => {
    const agreement = ownAgreements(asked).find(({ series_number }) => series_number === asked.number('series_number'));
    if (!agreement) throw new Refusal('没有这份协议');
    learningOf(asked).scans.set(agreement.series_number, asked.text('protocol_url'));
    return 1;
  },
};
