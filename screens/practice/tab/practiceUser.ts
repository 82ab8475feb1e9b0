import { findRight, isHeld } from '../../../components/question/home/featureRights';
import { succeeded } from '../../../core/requests/succeeded';
import { dispatch, getState } from '../../../core/store';
import type { State } from '../../../core/store/types';
import { currentMajorRecord, currentSubject } from '../../../models/app/currentSubject';
import type { Id } from '../../../models/app/records';
import { isGranted } from '../../../models/app/rights';
import { sameId } from '../../../models/ids';

/** The major whose students practise trial lectures. */
export const isInterviewMajor = (majorId: Id | null) => sameId(majorId, 19);

/** Who may practise lectures, but is not the user whom their server has named. */
function isMissing({ app, comment }: State) {
  const subject = currentSubject(app);
  if (!subject || !isHeld(findRight(subject.testlib_permission ?? [], 'sequentialExercise'))) return false;
  const course = currentMajorRecord(app)?.courses?.find(({ id }) => sameId(id, subject.id));
  if (!isGranted(course?.active) && !isGranted(subject.active)) return false;
  const { user } = comment;
  return !user || (!!user.u_id && !sameId(user.u_id, app.user.id));
}

let lastMajor: Id | null;
/** The user and subject that were registered last: the server may answer without naming a user. */
let registered: string | undefined;

/** Registers the user with the server of the trial lectures: when the major is entered, and while it is missing. */
export async function registerPracticeUser() {
  const state = getState();
  const { user, currentMajor } = state.app;
  const isEntered = lastMajor && !sameId(lastMajor, currentMajor.majorId);
  lastMajor = currentMajor.majorId;
  if (!isInterviewMajor(currentMajor.majorId)) return;
  const wanted = `${user.id} ${currentMajor.subjectId}`;
  if (registered === wanted || !(isEntered || isMissing(state))) return;
  registered = wanted;
  const reply = await dispatch({ type: 'comment/syncUser' }).catch(() => undefined);
  if (!succeeded(reply) && registered === wanted) registered = undefined;
}
