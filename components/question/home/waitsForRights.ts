import { getActiveRouteName } from '../../../core/navigation';
import { getState } from '../../../core/store';
import { currentSubject } from '../../../models/app/currentSubject';
import { comingRights } from '../../../models/app/major';
import type { FeatureRights } from './featureRights';

const pageInFront = () => getActiveRouteName(getState().router);

/** Decides anew with the rights that are on their way, such as after signing in, if the user waits for them here. */
export function waitsForRights(decide: (rights: FeatureRights) => void) {
  const page = pageInFront();
  const coming = comingRights(getState().app.currentMajor.majorId);
  void coming?.then(() => pageInFront() === page && decide(currentSubject(getState().app)?.testlib_permission ?? []));
  return !!coming;
}
