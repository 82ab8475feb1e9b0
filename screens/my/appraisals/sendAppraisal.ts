import { reasonOf, showToast, withReason } from '../../../core/messages';
import { succeeded } from '../../../core/requests';
import type { Reply } from '../../../core/requests/types';
import { getState } from '../../../core/store';
import { sameId } from '../../../models/ids';
import { postAddCourseAppraise } from '../../../services/courses';
import { postAddGoodSapPraise } from '../../../services/goods';
import type { AppraisalParams } from './params';

const failed = '发布失败，请检查网络';

interface Appraisal {
  /** 1 to 5 stars. */
  score: number;
  content: string;
  /** The addresses of its pictures. */
  image_url: string;
}

/** Sends what a student thinks of a course or of goods. */
export async function sendAppraisal(about: AppraisalParams, written: Appraisal): Promise<Reply> {
  const { id } = getState().app.user;
  if (about.pageType === 'liveList') return postAddCourseAppraise({ course_id: about.courseIndexId, id, ...written });
  const reply = await postAddGoodSapPraise({ user_id: id, goods_id: about.goodsId, ...written });
  // Of goods, a refusal stands further inside.
  return succeeded(reply) && !sameId(reply.data?.code, 0) ? { ...reply, ret: 0, msg: reply.data?.msg } : reply;
}

export function tellRefusal(reply: Reply, error?: unknown) {
  const reason = reasonOf(reply, error);
  showToast({ msg: error === undefined ? reason || failed : withReason(`${failed}err---`, reason) });
}
