import { dispatch, getState } from '../core/store';
import { type Keys, useLoaded } from './loading/useLoaded';

/** Only a record of counts is an answer; it may hold nothing but zeros. */
const loadUnread = async () => ({ ret: (await dispatch({ type: 'app/getUnreadNum' })) === 0 ? 0 : 200 });

async function loadTestTypes() {
  const { AllTestTypeData, AllTestErrorTag } = getState().app;
  const isHere = AllTestTypeData.length > 0 && AllTestErrorTag.length > 0;
  return isHere ? { ret: 200 } : dispatch({ type: 'app/getAllTestTypeData' });
}

/**
 * Loads what a tab's header shows, for these keys, and once what many pages behind the tabs need, and returns both. With
 * `onReturn`, what is unread is counted anew whenever the tab is in front again.
 */
export function useTabBasics(keys: Keys, onReturn = false) {
  return [useLoaded(loadUnread, keys, { onReturn }), useLoaded(loadTestTypes)];
}
