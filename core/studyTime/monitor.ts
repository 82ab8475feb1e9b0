import { clockText, filterDateTime } from '../dates';
import { getActiveRoute } from '../navigation/activeRoute';
import type { NavigationState, Route } from '../navigation/types';
import { endsSignIn } from '../requests/layer';
import { succeeded } from '../requests/succeeded';
import type { Reply } from '../requests/types';
import { local, readValue } from '../storage';
import type { State } from '../store/types';
import { type StudyKind, studyKindOf } from './kinds';

export interface UsageTimeReport {
  user_id: number | string;
  subject_id: number | string;
  /** In seconds. */
  stay_time: number;
  report_date: string;
  /** 1 question bank, 2 lessons. */
  report_type: 1 | 2;
  /** The regular lesson that was studied. */
  lesson_id?: number | string;
}

interface SavedTime {
  time: number;
  date: string;
  routeType: StudyKind;
  timestamp: number;
}

const saveEvery = 5000;
const reportEvery = 300_000;

/** In place of a user's id. */
const guest = 'guest';

const today = () => filterDateTime(new Date(), 0);

interface Recording {
  kind: StudyKind;
  /** Where the seconds are kept in case the client ends meanwhile. */
  key: string;
  /** Whole seconds since the last report. */
  seconds: number;
  /** From when the next save counts, in ms; not by the phone's clock, which may be put right meanwhile. */
  since: number;
  timers: ReturnType<typeof setInterval>[];
}

/** Times study on the routes that count, keeps the seconds and reports them. */
export function createStudyMonitor(
  getState: () => State,
  report: (body: UsageTimeReport) => Promise<Reply>,
  firstAppState?: string | null,
) {
  let appState = firstAppState;
  /** Where the time is spent; its parameters hold the lesson that a report names. */
  let place: Route | undefined;
  let recording: Recording | null = null;
  /** What couldn't be sent for want of a sign-in waits for its student. */
  let waiting: UsageTimeReport[] = [];

  const student = () => {
    const { user, currentMajor } = getState().app ?? {};
    return { userId: user?.id || guest, subjectId: currentMajor?.subjectId || 'default' };
  };
  /** Until a visitor has come in his place, a student stays the user although his sign-in has ended. */
  const isStudentOut = () => getState().app?.refresh_token === null && student().userId !== guest;

  const forget = (key: string) => local.remove(key).catch((error) => console.log('清除本地存储数据出错:', error));

  function save() {
    if (!recording || appState === 'background') return;
    const now = performance.now();
    recording.seconds += Math.floor((now - recording.since) / 1000);
    recording.since = now;
    const saved: SavedTime = {
      time: recording.seconds,
      date: today(),
      routeType: recording.kind,
      timestamp: Date.now(),
    };
    local.set(recording.key, saved).catch((error) => console.log('保存学习时间出错:', error));
  }

  async function send(body: UsageTimeReport) {
    if (isStudentOut()) return void waiting.push(body);
    try {
      const reply = await report(body);
      if (body.user_id !== guest && (!reply?.ret || endsSignIn(reply))) waiting.push(body);
      console.log(succeeded(reply) ? '统计成功' : '统计失败', reply);
    } catch (error) {
      console.log('统计失败', error);
    }
  }

  function sendWaiting() {
    const { userId } = student();
    if (waiting.length === 0 || isStudentOut()) return;
    const isOwn = ({ user_id }: UsageTimeReport) => String(user_id) === String(userId);
    const own = waiting.filter(isOwn);
    waiting = waiting.filter((body) => !isOwn(body));
    for (const body of own) void send(body);
  }

  function reportNow(reason: string) {
    if (!recording) return;
    save();
    const { kind, key, seconds } = recording;
    const { userId, subjectId } = student();
    const { lessonId, courseType } = place?.params ?? {};
    console.log(place?.routeName, reason, kind, clockText(seconds), today());
    void send({
      user_id: userId,
      subject_id: subjectId,
      stay_time: seconds,
      report_date: today(),
      report_type: kind === 'tiku' ? 1 : 2,
      ...(kind === 'live' && lessonId && courseType === '常规课程' ? { lesson_id: lessonId as number | string } : {}),
    });
    void forget(key);
    recording.seconds = 0;
    recording.since = performance.now();
  }

  /** A record under the key was left by a run that ended while recording; its seconds are not reported. */
  async function dropStale(key: string) {
    const stale = await readValue<SavedTime>(key);
    if (!stale) return;
    console.log(
      `异常退出数据恢复 - 路由类型: ${stale.routeType}, 累计时间: ${clockText(stale.time)}, 记录日期: ${stale.date}`,
    );
    await forget(key);
  }

  function record(kind: StudyKind) {
    const { userId, subjectId } = student();
    const key = `routeTime${kind}${userId}${subjectId}`;
    void dropStale(key);
    if (recording) {
      recording.kind = kind;
      recording.key = key;
      return;
    }
    const timers = [setInterval(save, saveEvery), setInterval(() => reportNow('定时输出（5分钟）'), reportEvery)];
    recording = { kind, key, seconds: 0, since: performance.now(), timers };
  }

  function stop() {
    if (!recording) return;
    for (const timer of recording.timers) clearInterval(timer);
    void forget(recording.key);
    recording = null;
  }

  return {
    onNavigation(before: NavigationState, after: NavigationState) {
      sendWaiting();
      place = getActiveRoute(before);
      const entered = getActiveRoute(after);
      const leftKind = studyKindOf(place?.routeName);
      const kind = studyKindOf(entered?.routeName);
      if (leftKind && leftKind !== kind) reportNow(`离开路由类型: ${leftKind}`);
      place = entered;
      if (leftKind === kind) return;
      if (kind) record(kind);
      else stop();
    },

    onAppState(next: string) {
      if (appState === 'active' && next === 'background') {
        reportNow('应用切换到后台');
        stop();
      }
      // An iPhone passes through "inactive" on its way out and goes on recording: time away does not count.
      if (appState === 'background' && recording) recording.since = performance.now();
      const kind = studyKindOf(place?.routeName);
      if (appState === 'background' && next === 'active' && kind) record(kind);
      appState = next;
    },

    /** Ends the recording without a report. */
    destroy: stop,
  };
}
