import { File } from 'expo-file-system';
import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { saveToAlbum } from './album';
import { AlbumRefusal } from './albumRefusal';

jest.mock('expo-file-system', () => ({
  Paths: {},
  File: class {
    static downloadFileAsync = jest.fn(async (_address: string, copy: { uri: string }) => copy);
    uri: string;
    constructor(...parts: unknown[]) {
      this.uri = String(parts.at(-1));
    }
  },
}));
jest.mock('expo-media-library', () => ({ Asset: { create: jest.fn() }, requestPermissionsAsync: jest.fn() }));

const permit = (granted: boolean) => jest.mocked(requestPermissionsAsync).mockResolvedValue({ granted } as never);

test('a picture of the school is fetched first, one of the phone is saved as it is', async () => {
  permit(true);
  for (const [address, ending] of [
    ['https://example.com/a.png', /^\d+\.png$/],
    ['https://example.com/a.b/photo.JPG?w=100.gif', /^\d+\.JPG$/],
    ['https://example.com/code?scene=1', /^\d+\.png$/],
  ] as const) {
    await saveToAlbum(address);
    expect(Asset.create).toHaveBeenLastCalledWith(expect.stringMatching(ending));
  }
  await saveToAlbum('file:///card.png');
  expect(Asset.create).toHaveBeenLastCalledWith('file:///card.png');
  expect(File.downloadFileAsync).toHaveBeenCalledTimes(3);
});

test('a refused permission matters only where the phone insists on it', async () => {
  permit(false);
  await saveToAlbum('file:///card.png');
  jest.mocked(Asset.create).mockRejectedValue(new Error('closed'));
  await expect(saveToAlbum('file:///card.png')).rejects.toBeInstanceOf(AlbumRefusal);
  permit(true);
  await expect(saveToAlbum('file:///card.png')).rejects.toThrow('closed');
});
