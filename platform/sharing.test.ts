import { shareAsync } from 'expo-sharing';
import { pickerWindow } from './pickerWindows';
import { shareFile } from './sharing';

jest.mock('expo-sharing', () => ({ shareAsync: jest.fn() }));

test('windows make room for the share sheet as long as it is open, also where it fails', async () => {
  const seen: boolean[] = [];
  jest.mocked(shareAsync).mockImplementation(async () => {
    seen.push(pickerWindow.isOpen());
    throw new Error('closed');
  });
  await expect(shareFile('file:///card.png', 'png')).rejects.toThrow('closed');
  expect([seen, pickerWindow.isOpen()]).toEqual([[true], false]);
});
