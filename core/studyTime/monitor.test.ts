import { getActiveRoute } from '../navigation';
import { registerRoutes, routerReducer } from '../navigation/reducer';
import type { NavigationState, RouteName } from '../navigation/types';
import { local } from '../storage';
import type { State } from '../store/types';
import { createStudyMonitor } from './monitor';

registerRoutes(['TikuChapterall', 'ExamPaper', 'VideoPlayer', 'Livelist']);
jest.useFakeTimers();
const log = jest.spyOn(console, 'log').mockImplementation(() => {});

const student = { user: { id: 7 }, currentMajor: { subjectId: 30 } };

/** A monitor with a navigator in front of it, and the reports that it sends. */
function start(app: object = student) {
  const report = jest.fn(async () => ({ ret: 200 }));
  const monitor = createStudyMonitor(() => ({ app }) as State, report, 'active');
  let router: NavigationState = routerReducer(undefined, { type: '' });
  return {
    report,
    monitor,
    open(name: RouteName, params?: Record<string, unknown>) {
      const before = router;
      router = routerReducer(before, { type: 'Navigation/NAVIGATE', payload: { routeName: name, params } });
      expect(getActiveRoute(router)?.routeName).toBe(name);
      monitor.onNavigation(before, router);
    },
    states: (...states: string[]) => states.forEach(monitor.onAppState),
    reports: () => report.mock.calls.map(([body]: unknown[]) => body),
  };
}

const wait = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

let running: ReturnType<typeof start>;
afterEach(async () => {
  running.monitor.destroy();
  await wait(0);
});

test('time adds up over routes of one kind and is reported when the kind changes', async () => {
  running = start();
  const { open, reports } = running;
  jest.setSystemTime(new Date(2024, 2, 5, 12));
  open('TikuChapterall');
  await wait(8.5);
  open('ExamPaper');
  await wait(8.5);
  expect(reports()).toEqual([]);
  open('VideoPlayer', { lessonId: 12, courseType: '常规课程' });
  const common = { user_id: 7, subject_id: 30, report_date: '2024-03-05' };
  expect(reports()).toEqual([{ ...common, stay_time: 17, report_type: 1 }]);
  await wait(3);
  open('Livelist');
  expect(reports()[1]).toEqual({ ...common, stay_time: 3, report_type: 2, lesson_id: 12 });
  await wait(1000);
  expect(reports()).toHaveLength(2);
});

test('a long stay is reported every 300 s and saved every 5 s; a visitor without a subject has stand-ins', async () => {
  running = start({});
  const { open, reports } = running;
  open('TikuChapterall');
  await wait(6);
  expect(JSON.parse((await local.get('routeTimetikuguestdefault')) ?? '')).toMatchObject({
    time: 5,
    routeType: 'tiku',
  });
  await wait(600);
  expect(reports()).toMatchObject([{ user_id: 'guest', subject_id: 'default', stay_time: 300 }, { stay_time: 300 }]);
  open('Livelist');
  await wait(0);
  expect(await local.get('routeTimetikuguestdefault')).toBeNull();
});

test('a phone whose clock is put right meanwhile changes the date alone', async () => {
  running = start();
  const { open, reports } = running;
  jest.setSystemTime(new Date(2024, 2, 5, 12));
  open('TikuChapterall');
  await wait(4);
  jest.setSystemTime(new Date(2024, 2, 6, 12));
  await wait(4);
  open('Livelist');
  expect(reports()).toMatchObject([{ stay_time: 8, report_date: '2024-03-06' }]);
});

test('each report of a long lesson names it', async () => {
  running = start();
  const { open, reports, states } = running;
  open('Livelist');
  open('VideoPlayer', { lessonId: 12, courseType: '常规课程' });
  await wait(301);
  states('background');
  expect(reports()).toMatchObject([{ lesson_id: 12 }, { lesson_id: 12 }]);
});

test('Android reports when it goes to the background, and counts from the return', async () => {
  running = start();
  const { open, reports, states } = running;
  open('TikuChapterall');
  await wait(10);
  states('background');
  expect(reports()).toMatchObject([{ stay_time: 10 }]);
  await wait(600);
  states('active');
  await wait(4);
  open('Livelist');
  expect(reports()).toMatchObject([{ stay_time: 10 }, { stay_time: 4 }]);
});

test.each([[['active']], [['inactive', 'active']]])(
  'an iPhone goes on recording, but time away never counts (back through %s)',
  async (wayBack) => {
    running = start();
    const { open, reports, states } = running;
    open('TikuChapterall');
    await wait(10);
    states('inactive', 'background');
    await wait(200);
    states(...wayBack);
    await wait(4);
    open('Livelist');
    expect(reports()).toMatchObject([{ stay_time: 14 }]);
  },
);

test('what a run that ended while recording has left is dropped, not reported', async () => {
  await local.set('routeTimetiku730', { time: 99, routeType: 'tiku', date: '2024-03-04', timestamp: 1 });
  running = start();
  const { open, reports } = running;
  open('TikuChapterall');
  await wait(0);
  expect(await local.get('routeTimetiku730')).toBeNull();
  open('Livelist');
  expect(reports()).toMatchObject([{ stay_time: 0 }]);
});

test('a refused report is not called a success', async () => {
  running = start();
  running.report.mockResolvedValueOnce({ ret: 500 });
  running.open('TikuChapterall');
  running.open('Livelist');
  await wait(0);
  expect(log).toHaveBeenLastCalledWith('统计失败', { ret: 500 });
});

test('what was studied when the school ended the sign-in waits for its student', async () => {
  const app = { ...student, refresh_token: 'old' as string | null };
  running = start(app);
  const { open, report, reports } = running;
  open('TikuChapterall');
  report.mockResolvedValueOnce({ ret: 415 });
  await wait(300);
  await wait(10);
  app.refresh_token = null;
  open('Livelist');
  Object.assign(app, { refresh_token: 'of a visitor', user: { id: 8 } });
  open('TikuChapterall');
  open('Livelist');
  await wait(0);
  expect(reports()).toMatchObject([{ stay_time: 300 }, { user_id: 8, stay_time: 0 }]);
  Object.assign(app, { refresh_token: 'new', user: { id: '7' } });
  open('TikuChapterall');
  open('Livelist');
  await wait(0);
  const own = { user_id: 7, report_type: 1 };
  expect(reports().slice(2)).toMatchObject([{ ...own, stay_time: 300 }, { ...own, stay_time: 10 }, { stay_time: 0 }]);
});
