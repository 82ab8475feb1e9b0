// The phone's storage has no native part here; the library brings a stand-in that keeps texts in memory.
jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('expo-secure-store', () => {
  const secrets = new Map<string, string>();
  return {
    getItemAsync: async (entry: string) => secrets.get(entry) ?? null,
    setItemAsync: async (entry: string, secret: string) => void secrets.set(entry, secret),
    deleteItemAsync: async (entry: string) => void secrets.delete(entry),
  };
});
// These ask for their native parts as soon as they are loaded.
jest.mock('react-native-pdf-renderer', () => jest.requireActual('react-native-pdf-renderer/dist/mock'));
jest.mock('react-native-compressor', () => ({ Video: { compress: jest.fn() } }));
// A test that resets its mocks would take from the phone's own stand-ins what they answer, and how to stop listening.
jest.mock('../platform/appState', () => ({
  __esModule: true,
  currentAppState: () => 'active',
  onAppState: () => () => {},
}));
jest.mock('../platform/screenReader', () => ({ __esModule: true, useScreenReader: () => false }));
