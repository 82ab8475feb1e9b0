import { readValue } from '../../core/storage';
import { dispatch, getState } from '../../core/store';
import { laterReply, settled, startAnew } from '../../models/testStore';
import { appAutoLogin, visitorLoginAction } from '../../services/signIn';
import { signOut } from './signOut';

jest.mock('../../services/signIn');

const tokens = { access_token: 'a', refresh_token: 'r' };

test('who signs out is out at once with all that is his, and a renewal that was on its way doesn’t bring him back', async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  startAnew();
  await dispatch({ type: 'app/signIn', payload: { tokens, user: { id: 7 } } });
  const renewal = laterReply<Awaited<ReturnType<typeof appAutoLogin>>>();
  jest.mocked(appAutoLogin).mockReturnValue(renewal.reply);
  jest.mocked(visitorLoginAction).mockReturnValue(new Promise(() => {}));
  void dispatch({ type: 'app/autoLogin', payload: { tokens, majorId: 3 } });
  await settled();
  dispatch({ type: 'app/updateState', payload: { unReadNum: { allUnreadMsgCt: 15 } } });
  void signOut();
  expect(getState().app).toMatchObject({ access_token: null, user: {}, unReadNum: 0 });
  renewal.answer({ ret: 200, status: 200, data: { tokens, user: { id: 7 } } } as never);
  await settled();
  expect(getState().app).toMatchObject({ access_token: null, user: {} });
  await expect(readValue('token')).resolves.toBeNull();
});
