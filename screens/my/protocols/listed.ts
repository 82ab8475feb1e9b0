import { type Agreement, type CourseNote, isAgreement } from '../../../components/agreements/records';
import { colors } from '../../../components/theme';
import { filterDataisNull } from '../../../core/checks';
import type { ToSign } from '../../../services/agreements';

interface Listed {
  title?: string;
  line?: { text: string; color: string };
  /** Since when it can be signed: the time left is told. */
  since?: string;
  toSign?: boolean;
}

const signed = { text: '已签订', color: colors.brand };
const lapsed = { text: '已失效', color: colors.textFaint };
const agreed = { text: '已阅读并同意', color: colors.brand };

/** The newer form of an agreement has no countdown, nor has one whose form isn't known. */
const countsDown = ({ is_new }: ToSign) => filterDataisNull(is_new) && is_new !== 0 && Number(is_new) !== 1;

/** How the list shows an agreement or a notice. */
export function listed(record: Agreement | CourseNote): Listed {
  if (!isAgreement(record)) return { title: (record as CourseNote).note_title, line: agreed };
  const { protocol_title: title, sign_status, create_time } = record;
  if (sign_status === null || sign_status === '') return { title, toSign: true };
  const state = Number(sign_status);
  if (state === 0) return { title, toSign: true, since: countsDown(record) ? create_time : undefined };
  return { title, line: state === 1 ? signed : state === 2 ? lapsed : undefined };
}
