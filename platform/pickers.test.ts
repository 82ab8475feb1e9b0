import { getMediaLibraryPermissionsAsync, launchImageLibraryAsync } from 'expo-image-picker';
import { checkGalleryPermission } from './permissions';
import { pickImageByGallery, pickImageByGalleryMany } from './pickers';

jest.mock('expo-image-picker', () => ({
  ...jest.requireActual('expo-image-picker'),
  getMediaLibraryPermissionsAsync: jest.fn(),
  launchImageLibraryAsync: jest.fn(),
}));

const mockWork = {
  crop: jest.fn().mockReturnThis(),
  resize: jest.fn().mockReturnThis(),
  renderAsync: async () => ({
    saveAsync: async () => ({ uri: 'file://small.jpg', width: 120, height: 120, base64: 'AA==' }),
  }),
};
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: { JPEG: 'jpeg' },
  ImageManipulator: { manipulate: () => mockWork },
}));

test('picked pictures come with their kind, size and content; picking none rejects', async () => {
  const asset = { uri: 'file://1.jpg', mimeType: 'image/jpeg', base64: 'AA==', width: 1, height: 1 };
  jest.mocked(launchImageLibraryAsync).mockResolvedValueOnce({ canceled: false, assets: [asset] });
  expect(await pickImageByGalleryMany()).toEqual([
    { path: 'file://1.jpg', mime: 'image/jpeg', size: 1, width: 1, height: 1, data: 'AA==' },
  ]);
  expect(launchImageLibraryAsync).toHaveBeenCalledWith(expect.objectContaining({ selectionLimit: 4, base64: true }));
  jest.mocked(launchImageLibraryAsync).mockResolvedValueOnce({ canceled: true, assets: null });
  await expect(pickImageByGalleryMany()).rejects.toThrow();
});

test.each([
  ['file://1.jpeg', 'image/heic', 'image/jpeg'],
  ['file://1.PNG', 'image/png', 'image/png'],
  ['file://1.gif', 'image/gif', 'image/gif'],
  ['data:image/jpeg;base64,AA==', 'image/jpeg', 'image/jpeg'],
])('%s, of the type %s in the album, counts as %s', async (uri, mimeType, mime) => {
  const asset = { uri, mimeType, base64: 'AA==', width: 1, height: 1 };
  jest.mocked(launchImageLibraryAsync).mockResolvedValueOnce({ canceled: false, assets: [asset] });
  expect(await pickImageByGalleryMany()).toMatchObject([{ mime }]);
});

test('a single picture is cut to its middle and made small', async () => {
  const asset = { uri: 'file://1.jpg', mimeType: 'image/png', base64: 'AAAA', width: 400, height: 300 };
  jest.mocked(launchImageLibraryAsync).mockResolvedValueOnce({ canceled: false, assets: [asset] });
  const picture = { path: 'file://small.jpg', mime: 'image/jpeg', size: 1, width: 120, height: 120, data: 'AA==' };
  expect(await pickImageByGallery()).toEqual(picture);
  expect(mockWork.crop).toHaveBeenCalledWith({ originX: 50, originY: 0, width: 300, height: 300 });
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
