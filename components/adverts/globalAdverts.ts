/*
 * Asks for the adverts of the current user and major, drops those already closed, and gives each
 * of the others a timer that hands it to the caller's `show`. Closed ids are kept in the store's
 * `isGlobalModal`, which `closeGlobalAdvert` extends and the next fetch reads. The caller has to
 * call the returned function when it leaves, or the timers go on.
 */
import { getTimeStamp } from '../../core/dates';
import { succeeded } from '../../core/requests/succeeded';
import { dispatch, getState } from '../../core/store';
import { clientId } from '../../models/app/clientId';
import { newUserRights, powerId } from '../../models/app/rights';
import { sameId } from '../../models/ids';
import { type GlobalAdvert, getGlobalAdv, saveGlobalAdvStatus } from '../../services/adverts';

/** A longer timer would fire at once. */
const longestTimer = 2 ** 31 - 1;

async function fetchAdverts() {
  const { app } = getState();
  const { currentMajor, user, loginTimeGlobal, isGlobalModal } = app;
  if (!loginTimeGlobal) return [];
  const reply = await getGlobalAdv({
    majorId: currentMajor.majorId,
    userId: user.id,
    clientId: String(clientId()),
    powerId: powerId(newUserRights(app)),
    userLoginTime: loginTimeGlobal,
  });
  // An unsuccessful reply, or one without data, counts as no adverts.
  const adverts = (succeeded(reply) && reply.data) || [];
  return adverts.filter(({ id }) => !isGlobalModal.some((closed) => sameId(closed, id)));
}

/** Shows each advert when its time has come; a later one takes the place of the one shown. Returns how to stop. */
export function followGlobalAdverts(show: (advert: GlobalAdvert) => void) {
  // Stopping has two cases: before the reply this flag keeps timers from being set, after it the
  // list lets them be cleared.
  let stopped = false;
  const timers: ReturnType<typeof setTimeout>[] = [];
  const schedule = (advert: GlobalAdvert) => {
    const wait = getTimeStamp(advert.show_time) - Date.now();
    // A time that is past or can't be read gives 1000 ms, as NaN > 0 is false too. One beyond the
    // limit gets no timer.
    if (wait <= longestTimer || Number.isNaN(wait)) timers.push(setTimeout(show, wait > 0 ? wait : 1000, advert));
  };
  fetchAdverts()
    .then((adverts) => !stopped && adverts.forEach(schedule))
    .catch((error) => console.log('获取广告数据失败', error));
  return () => {
    stopped = true;
    timers.forEach(clearTimeout);
  };
}

/** Keeps the advert away for the rest of the run. */
export const closeGlobalAdvert = ({ id }: GlobalAdvert) =>
  dispatch({ type: 'app/updateState', payload: { isGlobalModal: [id, ...getState().app.isGlobalModal] } });

export function reportView({ id, param }: GlobalAdvert) {
  // Only a second part equal to 2 is reported: 'a,2' is, while 'a,1', 'a' and no `param` at all
  // are not.
  if (Number(param?.split(',')[1]) !== 2) return;
  saveGlobalAdvStatus({ userId: getState().app.user.id, advId: id }).then(console.log, console.log);
}
