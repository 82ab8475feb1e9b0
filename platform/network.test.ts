import { addNetworkStateListener, getNetworkStateAsync, NetworkStateType } from 'expo-network';
import { network } from './network';

jest.mock('expo-network', () => ({
  ...jest.requireActual('expo-network/build/Network.types'),
  addNetworkStateListener: jest.fn(),
  getNetworkStateAsync: jest.fn(),
}));

const phone = getNetworkStateAsync as jest.Mock;

test('a connection that comes back is told once, also when there was none at first', async () => {
  phone.mockResolvedValue({ isConnected: false });
  expect(network.isOnline()).toBe(true);
  const heard = jest.fn();
  const stop = network.onReturn(heard);
  await Promise.resolve();
  expect(network.isOnline()).toBe(false);

  const [tell] = (addNetworkStateListener as jest.Mock).mock.calls[0];
  for (const isConnected of [true, true, false, false, true]) tell({ isConnected });
  expect(heard).toHaveBeenCalledTimes(2);
  stop();
  for (const isConnected of [false, true]) tell({ isConnected });
  expect(heard).toHaveBeenCalledTimes(2);
  expect(addNetworkStateListener).toHaveBeenCalledTimes(1);
});

test.each([
  [NetworkStateType.WIFI, 'wifi'],
  [NetworkStateType.CELLULAR, 'cellular'],
  [NetworkStateType.UNKNOWN, 'cellular'],
  [NetworkStateType.NONE, 'none'],
])('%s counts as %s', async (type, kind) => {
  phone.mockResolvedValue({ type });
  expect(await network.kind()).toBe(kind);
});
