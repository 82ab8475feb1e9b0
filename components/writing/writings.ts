import { onceUncovered } from '../../core/messages/overlay';
import { explain } from '../prompts';

interface Kind {
  name: string;
  /** What to do where no answer came. Left out: sent again, it only takes the place of what is there. */
  unanswered?: string;
}

/** What students write to the school. */
export const writings = {
  question: { name: '提问', unanswered: '请先到“答疑”的“待解决”中查看，不要重复提问。' },
  followUp: { name: '追问', unanswered: '请先到答疑详情中查看，不要重复追问。' },
  comment: { name: '评论', unanswered: '请先查看评论列表，不要重复发布。' },
  blessing: { name: '祝福', unanswered: '审核通过后会显示在老师主页。' },
  appraisal: { name: '评价', unanswered: '审核通过后会显示在学员评价中。' },
  report: { name: '纠错', unanswered: '内容已为您保留，不必重新填写。' },
  agreement: { name: '协议', unanswered: '请先到“查看协议”中查看，不要重复提交。' },
  feedback: { name: '反馈', unanswered: '请先到“反馈记录”中查看，不要重复提交。' },
  note: { name: '笔记' },
} satisfies Record<string, Kind>;

export type Writing = keyof typeof writings;

const shown = 12;

/** How the student knows which one is meant. */
export function nameOf(kind: Writing, text = '') {
  const begin = text.length > shown ? `${text.slice(0, shown)}…` : text;
  return writings[kind].name + (begin && `“${begin}”`);
}

/** Sent again, it might be there twice. Gives whether there was anything to say. */
export function tellUnanswered(kind: Writing, text?: string) {
  const { unanswered }: Kind = writings[kind];
  if (!unanswered) return false;
  void onceUncovered(() => explain(`${nameOf(kind, text)}可能已经提交，${unanswered}`));
  return true;
}
