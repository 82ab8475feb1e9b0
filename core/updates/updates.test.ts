import { showAlert } from '../../platform/alert';
import { buildNumber } from '../../platform/device';
import { canOpenLink, openLink } from '../../platform/links';
import { packageInstaller } from '../../platform/packageInstaller';
import { type SyncStatus, updates } from '../../platform/updates';
import { appConfig } from '../settings';
import { getState, registerModel } from '../store';
import { appVersionCtrl, connectUpdates } from '.';

jest.mock('../../platform/os', () => ({ os: 'android' }));
jest.mock('../../platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('../../platform/links', () => ({ canOpenLink: jest.fn(), openLink: jest.fn() }));
jest.mock('../../platform/device', () => ({ buildNumber: jest.fn(), versionName: () => '2.1.0' }));
jest.mock('../../platform/packageInstaller', () => ({ packageInstaller: { downloading: jest.fn() } }));
jest.mock('../../platform/updates', () => ({ updates: { check: jest.fn(), sync: jest.fn() } }));

const log = jest.spyOn(console, 'log').mockImplementation(() => {});
const setOs = (os: string) => {
  (jest.requireMock('../../platform/os') as { os: string }).os = os;
};
registerModel({ name: 'app', initialState: { isHotUpdatePending: true }, effects: {} } as never);

beforeEach(() => {
  jest.clearAllMocks();
  setOs('android');
});

describe('a new package of the client', () => {
  const newest = '已是最新版本 V2.1.0';
  test.each<[string, 0 | 1, Response | Error, 'popup' | string | undefined]>([
    ['a newer one, its number as text', 0, Response.json({ versionCode: '105' }), 'popup'],
    ['a newer one', 1, Response.json({ versionCode: 100 }), 'popup'],
    ['the same, asked silently', 0, Response.json({ versionCode: 99 }), undefined],
    ['the same', 1, Response.json({ versionCode: 99 }), newest],
    ['a notice without a number', 1, Response.json({}), newest],
    ['an error page', 1, Response.json({}, { status: 404 }), undefined],
    ['no network', 1, new Error('lost'), undefined],
  ])('%s (mode %i)', async (_, mode, answer, shown) => {
    const showUpgrade = jest.fn();
    connectUpdates({ showUpgrade });
    (buildNumber as jest.Mock).mockReturnValue('99');
    globalThis.fetch = jest.fn(async () => {
      if (answer instanceof Error) throw answer;
      return answer;
    });
    await appVersionCtrl.isUpdateApkVersion(mode);
    expect(jest.mocked(fetch).mock.lastCall?.[0]).toBe(appConfig.adVesCtr);
    expect(showUpgrade).toHaveBeenCalledTimes(shown === 'popup' ? 1 : 0);
    if (shown === newest) expect(showAlert).toHaveBeenCalledWith('提示', newest, [{ text: '退出' }]);
    else expect(showAlert).not.toHaveBeenCalled();
  });

  test('is installed on Android and fetched from the store on an iPhone', async () => {
    await appVersionCtrl.downloadFile('https://files/new.apk');
    expect(packageInstaller.downloading).toHaveBeenCalledWith('https://files/new.apk', 'tvlAppNew.apk');
    setOs('ios');
    for (const opens of [false, true]) {
      (canOpenLink as jest.Mock).mockResolvedValue(opens);
      await appVersionCtrl.downloadFile('https://files/new.apk');
      expect((openLink as jest.Mock).mock.calls).toEqual(opens ? [[appConfig.appStoreUrl]] : []);
    }
  });
});

test('the mark of a pending script package goes once there is none, or it is installed; no key is logged', async () => {
  const { check, sync } = updates as jest.Mocked<typeof updates>;
  const pending = () => getState().app.isHotUpdatePending;
  check.mockRejectedValueOnce(new Error(appConfig.deploymentKey));
  await appVersionCtrl.backgroundUpdate();
  expect(pending()).toBe(true);

  const statuses: SyncStatus[] = ['downloading', 'installed'];
  const seen: boolean[] = [];
  check.mockResolvedValueOnce(true);
  sync.mockImplementationOnce(async (_, { onStatus, onProgress }) => {
    onProgress(1, 2);
    for (const status of statuses) {
      onStatus(status);
      seen.push(pending());
    }
  });
  await appVersionCtrl.backgroundUpdate();
  expect(seen).toEqual([true, false]);
  expect(check).toHaveBeenLastCalledWith(appConfig.deploymentKey);
  expect(JSON.stringify(log.mock.calls)).not.toContain(appConfig.deploymentKey);
});
