import { getMediaLibraryPermissionsAsync, launchImageLibraryAsync } from 'expo-image-picker';
import { checkGalleryPermission } from './permissions';
import { pickImageByGalleryMany } from './pickers';

jest.mock('expo-image-picker', () => ({
  ...jest.requireActual('expo-image-picker'),
  getMediaLibraryPermissionsAsync: jest.fn(),
  launchImageLibraryAsync: jest.fn(),
}));

test('picked pictures come with their kind and content; picking none rejects', async () => {
  const asset = { uri: 'file://1.jpg', mimeType: 'image/jpeg', base64: 'AA==', width: 1, height: 1 };
  jest.mocked(launchImageLibraryAsync).mockResolvedValueOnce({ canceled: false, assets: [asset] });
  expect(await pickImageByGalleryMany()).toEqual([{ path: 'file://1.jpg', mime: 'image/jpeg', data: 'AA==' }]);
  expect(launchImageLibraryAsync).toHaveBeenCalledWith(expect.objectContaining({ selectionLimit: 4, base64: true }));
  jest.mocked(launchImageLibraryAsync).mockResolvedValueOnce({ canceled: true, assets: null });
  await expect(pickImageByGalleryMany()).rejects.toThrow();
});

test.each([
  [{ granted: true, accessPrivileges: 'all' }, true],
  [{ granted: true, accessPrivileges: 'limited' }, false],
  [{ granted: false }, false],
])('the album is open to us with %j: %p', async (permission, isOpen) => {
  jest.mocked(getMediaLibraryPermissionsAsync).mockResolvedValueOnce(permission as never);
  expect(await checkGalleryPermission()).toBe(isOpen);
});

test('a permission that cannot be read counts as missing', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.mocked(getMediaLibraryPermissionsAsync).mockRejectedValueOnce(new Error('x'));
  expect(await checkGalleryPermission()).toBe(false);
  expect(log).toHaveBeenCalledWith('相册权限检查错误:', expect.any(Error));
});
