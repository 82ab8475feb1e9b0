import { succeeded } from '../../core/requests';
import { dispatch } from '../../core/store';

/** Loads what was practised last once more; the school may have no record of it any longer. */
async function reloadRecord() {
  const reply = await dispatch({ type: 'tiku/getChapterTestRecordData' });
  if (succeeded(reply) && !reply.data) dispatch({ type: 'tiku/updateState', payload: { chapterTestRecord: null } });
}

/** For when answers were cleared: loads the chapters, and what was practised last, once more. */
export function reloadChapters() {
  void dispatch({ type: 'tiku/getChapterlist' });
  reloadRecord().catch(console.log);
}
