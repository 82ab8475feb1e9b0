import { showToast } from '../../core/messages';
import { navigate, reset, type TabName } from '../../core/navigation';
import { endsSignIn } from '../../core/requests';
import { appConfig } from '../../core/settings';
import { ensureToken } from '../../core/startUp/visitor';
import { local } from '../../core/storage';
import { getState } from '../../core/store';
import type { EffectsOf, EffectTools } from '../../core/store/types';
import { GetMajorAuth } from '../../services/majors';
import type { Id, Major } from '../../services/records';
import { sameId } from '../ids';
import { strictlySucceeded } from '../replies';
import { startRun } from '../runs';
import type { MajorChoice, TabKey } from './effectTypes';
import { keptMajor } from './keptMajor';

type Tools = EffectTools<'app'>;

const tabs: Record<TabKey, TabName> = { sy: 'XueIndex', kc: 'SVipIndex', tk: 'TiKuIndex', sc: 'ShoppingMall' };

const inItsPlace = (majors: Major[], major: Major) =>
  majors.some(({ id }) => sameId(id, major.id))
    ? majors.map((other) => (sameId(other.id, major.id) ? major : other))
    : [...majors, major];

const inFront = (majors: Major[], major: Major) => [major, ...majors.filter(({ id }) => !sameId(id, major.id))];

/** By major. */
const coming = new Map<string, Promise<unknown>>();

/** Resolves once a major's rights that are on their way are here. Until then those held may be of the user before. */
export const comingRights = (majorId: Id | null) => coming.get(String(majorId));

function fetchMajor(...asked: Parameters<typeof fetchAndFile>) {
  const major = String(asked[0]);
  const fetched = fetchAndFile(...asked);
  const settled = fetched
    .catch(() => {})
    .then(() => {
      if (coming.get(major) === settled) coming.delete(major);
    });
  coming.set(major, settled);
  return fetched;
}

/**
 * Fetches a major with the user's rights and files it. Where rights asked for later are filed already, those stay. Gives
 * nothing when refused, and null when the school has ended the sign-in, for which it's no use to ask again.
 */
async function fetchAndFile(majorId: Id, uid: Id | undefined, file: typeof inFront, { select, update }: Tools) {
  const { finish } = startRun(`rights in ${Number(majorId)}`);
  const rightsOf = uid ?? select((state) => state.app.user.id);
  const reply = await GetMajorAuth({ id: rightsOf, major_id: majorId });
  if (endsSignIn(reply)) return null;
  // The token had run out and couldn't be renewed: the school has said nothing about the major.
  if (reply && reply.ret === undefined) throw new Error('No answer came');
  if (!strictlySucceeded(reply) || !reply.data) return undefined;
  const majors = select((state) => state.app.majorWithSubjectMsg);
  if (!finish()) return majors.find(({ id }) => sameId(id, majorId));
  const major = { ...reply.data, rightsOf };
  update({ majorWithSubjectMsg: file(majors, major) });
  return major;
}

const takePracticeDefaults = ({ testlib_module_config }: Major, { put }: Tools) =>
  put({ type: 'tiku/upDateTestSetup', payload: { testlibModuleConfig: testlib_module_config } });

interface Opening {
  isRouterType?: TabKey | null;
  /** Bought subjects, of which the first is opened. */
  activeSubjects?: { id: Id }[];
}

/** Makes a major current and opens its tab. Without subjects it cannot be, and the user stays where they are. */
function openMajor(
  major: Major | null | undefined,
  { isRouterType, activeSubjects }: Opening,
  { put, select, update }: Tools,
) {
  const bought = major?.subjects.find(({ id }) => sameId(id, activeSubjects?.[0]?.id));
  const subject = bought ?? major?.subjects[0];
  if (!major || !subject) {
    showToast({ msg: '数据异常，请稍候重试！' });
    return false;
  }
  const isAnother = !sameId(
    major.id,
    select((state) => state.app.currentMajor.majorId),
  );
  if (isAnother) put({ type: 'tiku/updateState', payload: { learningHelperData: null } });
  update({
    ...(isAnother && { unReadNum: 0, tikuExtensionInfo: null }),
    currentMajor: {
      collectId: major.belong,
      collectName: major.belong_name,
      majorId: major.id,
      majorName: major.major_name,
      subjectId: subject.id,
      subjectName: subject.subject_name,
      freeCourse: subject.free_course ?? null,
    },
  });
  keptMajor.keep(major);
  put(isRouterType ? navigate(tabs[isRouterType]) : reset('HomeNavigator'));
  return true;
}

/** Every choice of a major: only the newest one is opened. */
export const startChoice = () => startRun('choice of a major');

/** Gives up a choice whose major has not been opened yet: the current major stays, also for the next start. */
export function dropChoice() {
  startChoice();
  const { majorId } = getState().app.currentMajor;
  if (majorId === null) void local.remove(appConfig.localMajor);
  else void local.set(appConfig.localMajor, { localMajorId: majorId });
}

export async function chooseMajor(
  { majorId, uid, isRouterType }: MajorChoice,
  tools: Tools,
  { isNewest } = startChoice(),
) {
  await ensureToken();
  // Without a token the user has been told why, or is asked to sign in again.
  if (!isNewest() || tools.select((state) => state.app.access_token) === null) return false;
  const major = await fetchMajor(majorId, uid, inItsPlace, tools);
  if (!isNewest()) return false;
  if (major) takePracticeDefaults(major, tools);
  return openMajor(major, { isRouterType }, tools);
}

/**
 * Opens a major as the phone has kept it. False where it hasn't, or when a newer choice took over. What the school says
 * to the same choice later leads nowhere.
 */
export async function openKeptMajor(majorId: Id, tools: Tools, { isNewest }: ReturnType<typeof startChoice>) {
  const major = await keptMajor.read(majorId);
  if (!major || !isNewest()) return false;
  startChoice();
  tools.update({
    majorWithSubjectMsg: inFront(
      tools.select((state) => state.app.majorWithSubjectMsg),
      major,
    ),
  });
  takePracticeDefaults(major, tools);
  return openMajor(major, {}, tools);
}

export const majorEffects = {
  getSubjectsByMajor: chooseMajor,

  async UpdateAuthByMarjor({ marjorId, ...opening }, tools) {
    const { isNewest } = startChoice();
    const major = await fetchMajor(marjorId, undefined, inFront, tools);
    if (major && isNewest()) openMajor(major, opening, tools);
  },

  async UpdateAuthByMarjorWithTiku({ marjorId, uid }, tools) {
    const major = await fetchMajor(marjorId, uid, inFront, tools);
    const isCurrent = sameId(
      tools.select((state) => state.app.currentMajor.majorId),
      marjorId,
    );
    if (major && isCurrent) {
      keptMajor.keep(major);
      takePracticeDefaults(major, tools);
    }
    return major !== undefined;
  },
} satisfies Partial<EffectsOf<'app'>>;
