import { act, render, screen } from '@testing-library/react-native';
import { TestPage } from '../../../components/testPage';
import { push, registerRoutes, reset } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import { settled, startAnew } from '../../../models/testStore';
import { GetAccountInfo } from '../../../services/articles';
import { UserDetail } from './UserDetail';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0, bottom: 0 }) }));
jest.mock('../../../services/articles');
registerRoutes(['UserDetail']);

test('an account without articles has its head all the same', async () => {
  startAnew();
  dispatch(reset('HomeNavigator'));
  dispatch(push('UserDetail', { accountId: 14 }));
  const account = { id: 14, account_name: '备考小站', fans: 0, forward: 0, follow: 0 };
  jest.mocked(GetAccountInfo).mockResolvedValue({ ret: 200, data: { code: 0, data: { account, info: [] } } } as never);
  await render(<UserDetail />, { wrapper: TestPage });
  await act(settled);
  expect(screen.queryByText('备考小站')).not.toBeNull();
  expect(screen.queryByText('当前账户没有发布文章')).not.toBeNull();
});
