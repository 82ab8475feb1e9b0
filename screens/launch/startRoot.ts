import { restoreRooms } from '../../components/loading/rooms';
import { showToast } from '../../core/messages';
import { answerWithin } from '../../core/requests/answerWithin';
import { readAs } from '../../core/requests/shape';
import { appConfig } from '../../core/settings';
import { dispatch } from '../../core/store';
import { analytics } from '../../platform/analytics';
import { os } from '../../platform/os';
import { loadSharedScript } from '../../platform/sharedScript';
import { statusBarHeight } from '../../platform/statusBar';
import { updates } from '../../platform/updates';
import type { Teacher } from '../../services/records';

/** The teachers' names by id. A plain request: this server asks for no sign-in and answers without the envelope. */
async function loadTeachers() {
  try {
    const { data } = await answerWithin(60_000, async (signal) => {
      const reply = await fetch(`${appConfig.testUrl}/?service=Teacher.GetTeachers`, { signal });
      return reply.json();
    });
    dispatch({ type: 'app/updateState', payload: { teachers: readAs([{}], data) as Teacher[] } });
  } catch {
    showToast({ msg: '网络连接失败,请检查网络' });
  }
}

/** The analytics service's id for this device, which every sign-in sends. */
export function keepAnonymousId() {
  analytics
    .anonymousId()
    .then((anonymousId) => dispatch({ type: 'app/updateState', payload: { anonymousId: anonymousId || '' } }))
    .catch((error) => console.log(error));
}

async function keepBarHeight() {
  dispatch({ type: 'app/updateState', payload: { barHeight: await statusBarHeight() } });
}

/** Reads the home tab's script while the school is asked who has come. */
async function readHomeScript() {
  try {
    await loadSharedScript();
    await import('../home/XueIndex');
  } catch (error) {
    console.log(error);
  }
}

/** What the client does once, when it is first shown. */
export function startRoot() {
  updates.ready();
  void loadTeachers();
  void restoreRooms();
  if (os === 'ios') void keepBarHeight();
  // Not before the launch picture stands.
  requestAnimationFrame(() => setTimeout(readHomeScript, 0));
}
