import type { Id, Major, Subject } from '../../services/records';
import { sameId } from '../ids';
import type { AppState } from './state';

export const findMajor = (app: Pick<AppState, 'majorWithSubjectMsg'>, id: Id | null | undefined) =>
  app.majorWithSubjectMsg.find((major) => sameId(major.id, id));

/** The chosen major with the user's rights, once it has been fetched. */
export const currentMajorRecord = (app: Pick<AppState, 'majorWithSubjectMsg' | 'currentMajor'>): Major | undefined =>
  findMajor(app, app.currentMajor.majorId);

const withPlan = new WeakMap<Subject, Subject>();

/** The same record each time, so that views which read it are not drawn anew. */
function addPlan(subject: Subject, { has_learning_plan }: Major): Subject {
  const known = withPlan.get(subject);
  if (known?.has_learning_plan === has_learning_plan && known) return known;
  const joined = { ...subject, has_learning_plan };
  withPlan.set(subject, joined);
  return joined;
}

/** The chosen subject with the user's rights, and whether its major offers a learning plan. */
export function currentSubject(app: Pick<AppState, 'majorWithSubjectMsg' | 'currentMajor'>): Subject | undefined {
  const major = currentMajorRecord(app);
  const subject = major?.subjects.find(({ id }) => sameId(id, app.currentMajor.subjectId));
  return major && subject && addPlan(subject, major);
}
