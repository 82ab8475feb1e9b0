import { dispatch } from '../../core/store';

/** Answers were cleared: loads the chapters and what was practised last once more. */
export function reloadChapters() {
  void dispatch({ type: 'tiku/getChapterlist' });
  void dispatch({ type: 'tiku/getChapterTestRecordData' });
}
