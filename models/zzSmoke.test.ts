/** @jest-environment node */
import { connectRequests } from '../core/requests';
import { dispatch, getState } from '../core/store';
import { refreshToken } from '../services/signIn';
import { route, settled } from './testStore';

test('smoke', async () => {
  connectRequests({
    tokens: { get: () => getState().app, set: (access_token) => dispatch({ type: 'app/updateState', payload: { access_token } }) },
    refresh: refreshToken,
    relogin() {},
  });
  const user = await dispatch({ type: 'app/visitorLogin' });
  await new Promise((r) => setTimeout(r, 500));
  const all = getState().app.AllMajorInfo;
  const id = all[0]?.majors?.[0]?.id ?? 2;
  const ok = await dispatch({ type: 'app/getSubjectsByMajor', payload: { majorId: id } });
  const { access_token, refresh_token, currentMajor } = getState().app;
  const again = await dispatch({ type: 'app/autoLogin', payload: { tokens: { access_token: access_token!, refresh_token: refresh_token! }, majorId: id } });
  await new Promise((r) => setTimeout(r, 500));
  await settled();
  const loads = [];
  for (const type of ['tiku/getChapterlist', 'app/getUnreadNum', 'tiku/getTestCount', 'courseList/getCourseIndexGetIndexStat'] as const) loads.push(await dispatch({ type } as never));
  process.stdout.write(JSON.stringify({ user, n: all.length, id, ok, currentMajor, again, route: route().name, login: getState().app.login, loads }, null, 1).slice(0, 3000));
});
