/*
 * Shows a student the agreements and notices and records the signing of them. The data gives their
 * starting state; what is signed or agreed to later is kept by learningOf and laid over that data
 * on each read. The lists and signProtocol take sign_status from agreementFor, so they share one
 * view of what is signed or has run out.
 */
import { type Answers, type Asked, Refusal } from '../asked.ts';
import { learningOf } from '../courses/learning.ts';
import { agreements, agreementText, notices } from '../data/agreements.ts';
import { timeText } from '../times.ts';

const day = 86_400_000;
/** An agreement that isn't signed by then is no longer valid. */
const daysToSign = 30;

const html = (lines: string[]) => lines.map((line) => `<p>${line}</p>`).join('');

const parties = {
  service_provider: '塔维教育科技有限公司',
  credit_code: '91000000MA0TARVEL0',
  service_address: '示范市学府路1号',
  gz_url: '/files/agreements/seal.png',
};

/**
 * A signature is looked for first and gives '1'; without one, an age above thirty days gives '2',
 * and otherwise the state from the data holds. So after 40 days a signed agreement is still '1'
 * and an unsigned one '2', while at exactly 30 days nothing has run out yet.
 */
function agreementFor(asked: Asked, agreement: (typeof agreements)[number]) {
  const { id, soft, days, isSigned, form = 1, state = '0', without } = agreement;
  const { user } = asked.account;
  // The age is counted back from now, so an agreement keeps the same age whenever it is asked for.
  const issued = Date.now() - days * day;
  const earlier = {
    user_name: '张明',
    IDCard: '110101198911230017',
    user_tel: user.user_phone,
    sign_name: '张明',
    sign_time: timeText(issued + 3_600_000),
  };
  // A signature made here wins over the one that the data implies.
  const signed = learningOf(asked).signed.get(id) ?? (isSigned ? earlier : undefined);
  // The order of the spreads matters: without comes last, so it can blank any field set above it,
  // those of parties included.
  return {
    id,
    type: 1,
    is_new: form,
    protocol_title: `${soft}服务协议`,
    protocol_content: html(agreementText),
    sign_status: signed ? '1' : days > daysToSign ? '2' : state,
    ...signed,
    create_time: timeText(issued),
    soft_name: soft,
    protocol_no: `TVL-${agreement.student}-${id}`,
    ...parties,
    ...(without && { [without]: '' }),
  };
}

const noticeFor = (asked: Asked, { id, title, text, form = 0, isAgreed }: (typeof notices)[number]) => ({
  id,
  type: 2,
  is_new: form,
  note_title: title,
  note_content: html(text),
  status: isAgreed || learningOf(asked).agreed.has(id) ? '1' : '0',
});

function ofStudent(asked: Asked) {
  const isOwn = ({ student }: { student: number }) => student === asked.account.user.id;
  return { agreements: agreements.filter(isOwn), notices: notices.filter(isOwn) };
}

/** What waits for the student in a major. An agreement that has run out waits too: its office must renew it. */
function waiting(asked: Asked) {
  const own = ofStudent(asked);
  const isOfMajor = ({ major }: { major: number }) => major === asked.number('major_id');
  return {
    notes: own.notices
      .filter(isOfMajor)
      .map((notice) => noticeFor(asked, notice))
      .filter(({ status }) => status !== '1'),
    protocols: own.agreements
      .filter(isOfMajor)
      .map((agreement) => agreementFor(asked, agreement))
      .filter(({ sign_status }) => sign_status !== '1'),
  };
}

export const agreementAnswers: Answers = {
  '/app/getSignProtocolsAndNotes': waiting,
  '/app/getUserProtocolsAndNotes': (asked) => {
    const own = ofStudent(asked);
    return [
      ...own.agreements.map((agreement) => agreementFor(asked, agreement)),
      ...own.notices.map((notice) => noticeFor(asked, notice)),
    ];
  },
  '/app/signProtocol': (asked) => {
    // The search covers only the student's own agreements, so the id of another student's is
    // refused like an unknown one.
    const agreement = ofStudent(asked).agreements.find(({ id }) => id === asked.number('id'));
    if (!agreement) throw new Refusal('没有这份协议');
    // The state can be null as well, since the default '0' replaces only undefined; such an
    // agreement can be signed too.
    if (!['0', null].includes(agreementFor(asked, agreement).sign_status)) throw new Refusal('协议已签订或已失效');
    const user_name = asked.text('user_name');
    // These names are the ones agreementFor spreads into its answer, so a renamed field would
    // vanish from there. An empty sign_name falls back to user_name.
    const record = {
      user_name,
      IDCard: asked.text('id_card'),
      user_tel: asked.optional('user_tel'),
      sign_name: asked.optional('sign_name') || user_name,
      sign_time: timeText(Date.now()),
    };
    learningOf(asked).signed.set(agreement.id, record);
    return 1;
  },
  '/app/agreeNote': (asked) => {
    const notice = ofStudent(asked).notices.find(({ id }) => id === asked.number('id'));
    if (!notice) throw new Refusal('没有这份须知');
    learningOf(asked).agreed.add(notice.id);
    return 1;
  },
};
