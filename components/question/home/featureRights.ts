import { sameId } from '../../../models/ids';
import type { TestlibPermission } from '../../../services/records';

/** The features of the question bank in the current subject, as the school offers them to the user. */
export type FeatureRights = readonly TestlibPermission[];

/** A feature's right by its number or its key; nothing where the subject doesn't offer the feature. */
export const findRight = (rights: FeatureRights, feature: number | string) =>
  rights.find(({ auth_code, auth_name }) =>
    typeof feature === 'number' ? sameId(auth_code, feature) : auth_name === feature,
  );

export const isHeld = (right: TestlibPermission | undefined) => sameId(right?.auth_status, 1);

/** What a feature's screen is told: whether it is open to the user, and which offer to make if not. */
export const asParams = (right: TestlibPermission | undefined) => ({
  isStatus: isHeld(right),
  pop_type: String(right?.pop_type ?? 0),
});
