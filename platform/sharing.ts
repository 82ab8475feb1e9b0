import { openOver } from './pickerWindows';

const types = {
  png: { mimeType: 'image/png', UTI: 'public.png' },
  pdf: { mimeType: 'application/pdf', UTI: 'com.adobe.pdf' },
};
export type SharedType = keyof typeof types;

/** Hands a file of the phone, by its address, to the phone's own share sheet. Rejects where that can't be opened. */
export async function shareFile(address: string, type: SharedType) {
  const { shareAsync } = await import('expo-sharing');
  await openOver(() => shareAsync(address, types[type]));
}
