/** Hands a picture, a file of the phone, to the phone's own share sheet. Rejects where that can't be opened. */
export async function sharePicture(file: string) {
  const { shareAsync } = await import('expo-sharing');
  await shareAsync(file, { mimeType: 'image/png', UTI: 'public.png' });
}
