import { learningCentreAsCaller } from '../../../components/live/callers';
import { useLiveLaunch } from '../../../components/live/liveLaunch';
import { isInLiveCloud, livePart } from '../../../components/live/liveTime';
import { courseLive, playRecorded } from '../../../components/live/playRecorded';
import { rnSensorsAnalytics } from '../../../core/analytics';
import { showToast } from '../../../core/messages';
import { routerNavigateLogin } from '../../../core/pages';
import { getState } from '../../../core/store';
import { isSignedIn } from '../../../models/app/rights';
import { newAdjustSaveRecord } from '../../../services/courses';
import type { ViewRecord } from './records';

/** The school notes that the lesson was begun, whether or not there was something to play. Nobody waits for it. */
function saveViewingRecord({ id, lesson_name, shift_id, stage_id, subject_id, course_id }: ViewRecord) {
  const place = { shift_id, stage_id, subject_id, course_id, lesson_id: id, lesson_name };
  void newAdjustSaveRecord({ ...place, user_id: getState().app.user.id }).catch(console.log);
}

/** Goes on with the lesson that the student had last. */
export function useContinue() {
  const { enter } = useLiveLaunch();

  function play(record: ViewRecord) {
    if (!isSignedIn(getState().app)) return void routerNavigateLogin();
    const caller = learningCentreAsCaller(record);
    if (Number(record.ishuantuo) === 0) return playRecorded(record, caller);
    const part = livePart(record);
    if (!part) showToast({ msg: '当前直播暂未开始！' });
    else if (isInLiveCloud(record)) enter(courseLive(record, caller), part);
  }

  return (record: ViewRecord) => {
    rnSensorsAnalytics('ContinueLearning', {
      major_name: getState().app.currentMajor.majorName,
      course_name: record.course_name,
    });
    play(record);
    saveViewingRecord(record);
  };
}
