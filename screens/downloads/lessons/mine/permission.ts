import { succeeded } from '../../../../core/requests/succeeded';
import type { Reply } from '../../../../core/requests/types';
import { local } from '../../../../core/storage';
import { getState } from '../../../../core/store';
import { isGranted } from '../../../../models/app/rights';
import type { LessonRecord } from '../../../../models/downloads/records';
import { sameId } from '../../../../models/ids';
import { network } from '../../../../platform/network';
import { getCheckDownloadPermission } from '../../../../services/lessons';
import type { Flag } from '../../../../services/records';

interface Answer {
  permission?: Flag;
}

/** Holds the school's last answers. */
const key = 'downloadPermission';
const isOffline = async () => (await network.kind()) === 'none';

/** Whether the student may still open a group's files. Without a network, the school's last answer holds. */
export async function askPermission(group: readonly [LessonRecord, ...LessonRecord[]]): Promise<Reply<Answer>> {
  const { id: userId = '' } = getState().app.user;
  const { major_id: majorId, subject_id: subjectId, courseIndexId: courseId } = group[0];
  const asked = [userId, majorId, subjectId, courseId].join('-');

  async function lastAnswer(): Promise<Reply<Answer>> {
    const known = await local.get(key, asked).catch(() => null);
    // Who could download a file had the right to it.
    const permission = known ? JSON.parse(known) : group.some(({ uid }) => sameId(uid, userId));
    return { ret: 200, data: { permission } };
  }

  if (await isOffline()) return lastAnswer();
  try {
    const reply = await getCheckDownloadPermission({ userId, majorId, subjectId, courseId });
    // An empty one is no answer: the token is being renewed.
    if (!succeeded(reply)) return reply?.ret === undefined ? reply : { ret: reply.ret };
    local.set(key, isGranted(reply.data?.permission), null, asked).catch(console.log);
    return reply;
  } catch (error) {
    if (await isOffline()) return lastAnswer();
    throw error;
  }
}
