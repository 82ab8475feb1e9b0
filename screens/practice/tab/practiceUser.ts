import { findRight, isHeld } from '../../../components/question/home/featureRights';
import { reasonOf } from '../../../core/messages';
import { succeeded } from '../../../core/requests/succeeded';
import type { Reply } from '../../../core/requests/types';
import { dispatch, getState } from '../../../core/store';
import type { State } from '../../../core/store/types';
import { currentMajorRecord, currentSubject } from '../../../models/app/currentSubject';
import { isGranted, isSignedIn } from '../../../models/app/rights';
import { sameId } from '../../../models/ids';
import type { Id } from '../../../services/records';

/** The major whose students practise trial lectures. */
export const isInterviewMajor = (majorId: Id | null) => sameId(majorId, 19);

/** The student as the server of the lectures knows them; not one who used the phone before. */
export function practiceUser({ app, comment: { user } }: State) {
  const isOther = !!user?.u_id && !sameId(user.u_id, app.user.id);
  return isOther ? null : user;
}

function mayPractise({ app }: State) {
  const subject = currentSubject(app);
  if (!subject || !isHeld(findRight(subject.testlib_permission, 'sequentialExercise'))) return false;
  const course = currentMajorRecord(app)?.courses.find(({ id }) => sameId(id, subject.id));
  return isGranted(course?.active) || isGranted(subject.active);
}

let lastMajor: Id | null;
/** The user and subject that were registered last: the server may answer without naming a user. */
let registered: string | undefined;
/** Why it has failed, or nothing; only while it is on its way. */
let coming: Promise<string> | undefined;

async function register(wanted: string) {
  let reply: Reply;
  let error: unknown;
  try {
    reply = await dispatch({ type: 'comment/syncUser' });
  } catch (failure) {
    error = failure;
  }
  const isDone = error === undefined && succeeded(reply);
  if (registered === wanted) {
    coming = undefined;
    if (!isDone) registered = undefined;
  }
  return isDone ? '' : reasonOf(reply, error);
}

/**
 * Registers the user with the server of the trial lectures, which knows them by one subject: when the major is entered,
 * and for each subject in which they may practise. Gives what is on its way.
 */
export function registerPracticeUser() {
  const state = getState();
  const { user, currentMajor } = state.app;
  const isEntered = lastMajor && !sameId(lastMajor, currentMajor.majorId);
  lastMajor = currentMajor.majorId;
  // The visitor left behind by a sign-in that has ended would take the student's place.
  if (!isInterviewMajor(currentMajor.majorId) || !isSignedIn(state.app)) return;
  const wanted = `${user.id} ${currentMajor.subjectId}`;
  if (registered !== wanted) {
    if (!isEntered && !mayPractise(state)) return;
    registered = wanted;
    coming = register(wanted);
  }
  return coming;
}
