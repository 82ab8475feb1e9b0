import { formatCurrentTime } from '../../../core/dates';
import { within } from '../../../core/delay';
import { navigate } from '../../../core/navigation';
import { succeeded } from '../../../core/requests/succeeded';
import { dispatch, getState } from '../../../core/store';
import { answerQueue } from '../../../models/answerQueue';
import {
  chapterReportPeriodReport,
  getChapterReportSaveStartTime,
  type PeriodSummary,
} from '../../../services/practice';

// A period of practice begins when the chapter list is opened and ends when it is left by its back arrow.

const whose = () => {
  const { user, currentMajor } = getState().app;
  return { user: user.id, subject: currentMajor.subjectId };
};

export const heldSummary = ({ tiku } = getState()) => tiku.chapterListReportPeriodReport as PeriodSummary | null;

/** Tells the school that a period begins, unless one is open. */
export async function beginPeriod() {
  if (getState().tiku.chapterListReportStartTime) return;
  const { user, subject } = whose();
  const start_time = formatCurrentTime();
  try {
    const reply = await getChapterReportSaveStartTime({ subject_id: subject, user_id: user, start_time });
    if (succeeded(reply)) dispatch({ type: 'tiku/updateState', payload: { chapterListReportStartTime: start_time } });
    else console.log('保存进入练习时间失败--msg--', reply?.msg);
  } catch (error) {
    console.log('保存进入练习时间失败--err--', error);
  }
}

/** How long slow answers may hold up a summary, in ms. */
const patience = 10_000;
/** How many answers the school had for each summary. */
const answersFor = new WeakMap<PeriodSummary, number>();

/**
 * The summary of the open period, where enough questions were answered in it to be worth one: the held one, if the
 * student has answered nothing since.
 */
export async function loadSummary(): Promise<PeriodSummary | undefined> {
  await within(patience, answerQueue.awaitAll());
  const held = heldSummary();
  const answers = answerQueue.count();
  if (held && answersFor.get(held) === answers) return held;
  const { user, subject } = whose();
  const reply = await chapterReportPeriodReport({ subjectId: subject, userId: user, endTime: formatCurrentTime() });
  const summary = succeeded(reply) ? reply.data : undefined;
  if (summary) answersFor.set(summary, answers);
  return Number(summary?.learn_data?.new_total_count) > 10 ? summary : undefined;
}

export const keepSummary = (summary: PeriodSummary) =>
  dispatch({ type: 'tiku/updateState', payload: { chapterListReportPeriodReport: summary } });

/** Brings the held summary up to date, unless its period has ended meanwhile. */
export async function renewSummary() {
  const summary = await loadSummary().catch(console.log);
  if (summary && heldSummary()) keepSummary(summary);
}

/** Ends the period and goes to the question bank; the next visit fetches the chapters anew. */
export function endPeriod() {
  dispatch({
    type: 'tiku/updateState',
    payload: {
      chapter: { chapterList: '0' },
      chapterListReportStartTime: null,
      chapterListReportPeriodReport: null,
    },
  });
  dispatch(navigate('TiKuIndex'));
}
