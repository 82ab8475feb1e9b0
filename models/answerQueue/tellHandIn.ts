import { modelShow, showToast } from '../../core/messages';
import { onceUncovered } from '../../core/messages/overlay';
import { type Reply, succeeded } from '../../core/requests';

/** What the phone knows of a test whose hand-in has ended. */
export interface AboutHandIn {
  /** What the student calls it. */
  name?: string;
  /** The page on which its report is found. */
  reportPage?: string;
  /** It went out before and got no answer: where the school refuses it now, it may have it already. */
  mayBeThere?: boolean;
}

export type HandInReply<R = Reply> = (NonNullable<R> & { handIn?: AboutHandIn }) | undefined;

/** What waits on the phone, wherever its report or a new start is asked for. */
export const keptMessage = '试卷已保存在手机上，联网并登录后会自动提交！';

/** An earlier report is no answer: the test may have been taken again. */
export const unsureMessage = ({ name, reportPage }: AboutHandIn) =>
  `${name ? `“${name}”的` : ''}试卷可能已经提交，请先到${reportPage ? `“${reportPage}”` : '测试记录'}中查看有没有这次的测试报告。`;

/** Tells the student what has become of a test, where no report shows it. Elsewhere than at the test, it is named. */
export function tellHandIn(reply: HandInReply, isAtTest = false) {
  const { handIn = {} } = reply ?? {};
  const name = handIn.name && !isAtTest ? `“${handIn.name}”` : '';
  if (succeeded(reply)) showToast({ msg: `${name}试卷已提交！` });
  else if (handIn.mayBeThere)
    void onceUncovered(() => modelShow({ content: unsureMessage(handIn), confirmText: '知道了' }));
  else showToast({ msg: `${name}试卷提交失败${reply?.msg ?? ''}` });
}
