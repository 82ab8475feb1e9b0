import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

/** Secrets in the phone's key store. Entry names hold letters, digits, ".", "-" and "_". */
export const secureStorage = {
  load: (entry: string): Promise<string | null> => getItemAsync(entry),
  save: (entry: string, secret: string): Promise<void> => setItemAsync(entry, secret),
  remove: (entry: string): Promise<void> => deleteItemAsync(entry),
};
