import { showToast } from '../../../core/messages';
import { getState } from '../../../core/store';
import { currentSubject } from '../../../models/app/currentSubject';
import { comingRights } from '../../../models/app/major';
import { lacksRights } from '../../../models/app/rights';
import { takeRights } from '../../../models/app/takeRights';
import { waitsFor } from '../../waitsFor';
import type { FeatureRights } from './featureRights';

function rightsOnTheirWay() {
  const { app } = getState();
  return comingRights(app.currentMajor.majorId) ?? (lacksRights(app) ? takeRights() : undefined);
}

/**
 * Decides anew with the rights that are on their way, such as after signing in, if the user waits for them here. Where
 * they could not be had so far, they are asked for.
 */
export const waitsForRights = (decide: (rights: FeatureRights) => void) =>
  waitsFor<unknown>(rightsOnTheirWay(), () => {
    const { app } = getState();
    if (lacksRights(app)) showToast({ msg: '您的使用权限加载失败，请稍候重试!' });
    else decide(currentSubject(app)?.testlib_permission ?? []);
  });
