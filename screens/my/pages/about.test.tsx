import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { TestPage, tapSlowly } from '../../../components/testPage';
import { navigate, registerRoutes } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import { appVersionCtrl } from '../../../core/updates';
import { startAnew } from '../../../models/testStore';
import { AboutUs } from './AboutUs';

jest.mock('../../../core/updates');
registerRoutes(['AboutUs']);

test('a newer version is looked for once at a time', async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  tapSlowly();
  startAnew();
  jest.mocked(appVersionCtrl.isUpdateApkVersion).mockReturnValue(new Promise(() => {}));
  dispatch(navigate('AboutUs'));
  await render(<AboutUs />, { wrapper: TestPage });
  for (const _tap of [1, 2]) await act(async () => void fireEvent.press(screen.getByText('检查更新')));
  expect(appVersionCtrl.isUpdateApkVersion).toHaveBeenCalledTimes(1);
});
