import { File } from 'expo-file-system';
import { Asset } from 'expo-media-library';
import { saveToAlbum } from './album';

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

test('a picture of the school is fetched first, one of the phone is saved as it is', async () => {
  await saveToAlbum('https://example.com/a.png');
  expect(Asset.create).toHaveBeenLastCalledWith('file:///copy.png');
  await saveToAlbum('file:///card.png');
  expect(Asset.create).toHaveBeenLastCalledWith('file:///card.png');
  expect(File.downloadFileAsync).toHaveBeenCalledTimes(1);
});
