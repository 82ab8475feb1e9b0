import { File } from 'expo-file-system';
import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { saveToAlbum } from './album';
import { AlbumRefusal } from './albumRefusal';

jest.mock('expo-file-system', () => ({
  Paths: {},
  File: class {
    static downloadFileAsync = jest.fn(async () => ({ uri: 'file:///copy.png' }));
    uri: string;
    constructor(uri: string) {
      this.uri = uri;
    }
  },
}));
jest.mock('expo-media-library', () => ({ Asset: { create: jest.fn() }, requestPermissionsAsync: jest.fn() }));

const permit = (granted: boolean) => jest.mocked(requestPermissionsAsync).mockResolvedValue({ granted } as never);

test('a picture of the school is fetched first, one of the phone is saved as it is', async () => {
  permit(true);
  await saveToAlbum('https://example.com/a.png');
  expect(Asset.create).toHaveBeenLastCalledWith('file:///copy.png');
  await saveToAlbum('file:///card.png');
  expect(Asset.create).toHaveBeenLastCalledWith('file:///card.png');
  expect(File.downloadFileAsync).toHaveBeenCalledTimes(1);
});

test('a refused permission matters only where the phone insists on it', async () => {
  permit(false);
  await saveToAlbum('file:///card.png');
  jest.mocked(Asset.create).mockRejectedValue(new Error('closed'));
  await expect(saveToAlbum('file:///card.png')).rejects.toBeInstanceOf(AlbumRefusal);
  permit(true);
  await expect(saveToAlbum('file:///card.png')).rejects.toThrow('closed');
});
