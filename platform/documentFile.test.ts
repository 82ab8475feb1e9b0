import { File } from 'expo-file-system';
import { documentFile, forgetDocument } from './documentFile';

jest.mock('expo-file-system', () => ({
  Paths: { cache: '/cache', document: { uri: 'file:///documents/' } },
  File: Object.assign(
    jest.fn((folder: string, name: string) => ({ uri: `file://${folder}/${name}` })),
    { downloadFileAsync: jest.fn(async (_address: string, to: object) => to) },
  ),
}));
const fetched = jest.mocked(File.downloadFileAsync);

test('a document is fetched once, and anew after a failure or when it could not be read', async () => {
  const address = 'https://example.com/handout.pdf';
  fetched.mockRejectedValueOnce(new Error('HTTP 503'));
  await expect(documentFile(address)).rejects.toThrow('HTTP 503');
  const [first, again] = await Promise.all([documentFile(address), documentFile(address)]);
  expect([again, fetched.mock.calls.length]).toEqual([first, 2]);
  forgetDocument(address);
  expect(await documentFile(address)).not.toBe(first);
  expect(await documentFile('file:///50% #1.pdf')).toBe('file:///50%25%20%231.pdf');
  expect(fetched).toHaveBeenCalledTimes(3);
});
