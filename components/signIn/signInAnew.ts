import { routerNavigate } from '../../core/pages';
import { signOut } from './signOut';

/** After a new password the user's sign-in has ended, and there is no way back to his pages. */
export function signInAnew() {
  void signOut();
  routerNavigate('phoneLogin', { pageType: 'setPassword', pageName: '修改密码' }, '登录');
}
