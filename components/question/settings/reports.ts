import { updateFeedBack } from '../../../services/practice';
import type { Question } from '../rules';
import { parts } from '../rules/values';

/** What can be wrong with a question. */
export const errorKinds = [
  { id: '1', name: '错别字' },
  { id: '3', name: '答案错误' },
  { id: '4', name: '解析不清晰' },
  { id: '5', name: '非当期考点' },
] as const;

/** The kinds that the teachers have looked into and found to be right. */
export const confirmedKinds = ({ resolved_feed }: Question) => parts(resolved_feed);

/** Some questions take no reports, and none is left to report once every kind was looked into. */
export const canBeReported = (question: Question) =>
  question.resolved_feed !== undefined && confirmedKinds(question).length < errorKinds.length;

/** What a student is about to report. */
export interface Draft {
  /** One of `errorKinds`. */
  errorKind: string;
  text: string;
}

export const sendReport = ({ qid, feedback }: Question, { errorKind, text }: Draft) =>
  updateFeedBack({ qid, feedback: feedback as string, user_feedback: errorKind, feed_info: text });
