import { getState } from '../../../core/store';
import { currentSubject } from '../../../models/app/currentSubject';
import { comingRights } from '../../../models/app/major';
import { waitsFor } from '../../waitsFor';
import type { FeatureRights } from './featureRights';

/** Decides anew with the rights that are on their way, such as after signing in, if the user waits for them here. */
export const waitsForRights = (decide: (rights: FeatureRights) => void) =>
  waitsFor(comingRights(getState().app.currentMajor.majorId), () =>
    decide(currentSubject(getState().app)?.testlib_permission ?? []),
  );
