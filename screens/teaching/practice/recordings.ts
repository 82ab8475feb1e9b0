import { showToast } from '../../../core/messages';
import { succeeded } from '../../../core/requests';
import { appConfig } from '../../../core/settings';
import { wechat } from '../../../platform/wechat';
import type { Id } from '../../../services/records';
import { getTaskTemp } from '../../../services/teaching';
import type { SubmissionParams } from './params';
import { ways } from './ways';

type Question = Pick<SubmissionParams, 'type' | 'userid' | 'questionid'>;

/** Has the lecture recorded in WeChat. Gives the recording's number; says so where there is none. */
export async function recordLecture({ type, userid, questionid }: Question) {
  const page = 'original/interview-comment/interview-comment';
  const { extMsg } = await wechat.launchMiniProgram({
    userName: appConfig.recordingMiniProgram,
    type: 0,
    path: `${page}?userid=${userid}&kinds=${ways[type].kinds}&questionid=${questionid}`,
  });
  const recording = /^\d+$/.test(extMsg ?? '') ? Number(extMsg) : 1;
  if (recording > 1) return recording;
  showToast({ msg: recording === 0 ? '传输参数错误' : '用户没有录制' });
}

/** The school's tasks for the recordings made on a page. One that could not be had is asked for again the next time. */
export function recordingTasks({ type, userid, questionid }: Question) {
  const tasks = new Map<number, Promise<Id>>();

  async function ask(recordid: number) {
    const { kinds } = ways[type];
    const reply = await getTaskTemp({ question_id: questionid, user_id: userid, kinds, recordid });
    if (!succeeded(reply) || !reply.data?.id) throw new Error(reply?.msg);
    return reply.data.id;
  }

  return (recording: number) => {
    const task = tasks.get(recording) ?? ask(recording);
    tasks.set(recording, task);
    task.catch(() => tasks.delete(recording));
    return task;
  };
}
